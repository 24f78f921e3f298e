import { noop } from '@/app/utils/wrappers/noop';
import { canActive } from '../../canActive';
import { NativeLogProtocol } from './NativeLogProtocol';

// Named for others: unused here.
export const setNativeLog = canActive((flag: unknown): void => {
  NativeLogProtocol.setNativeLog(flag).catch(noop);
}, 'INativeLogProtocol');
