import { noop } from '@/app/utils/wrappers/noop';
import { canActive } from '../../canActive';
import { NativeLogProtocol } from './NativeLogProtocol';

// An agreed name without a caller here.
export const setNativeLog = canActive((flag: unknown): void => {
  NativeLogProtocol.setNativeLog(flag).catch(noop);
}, 'INativeLogProtocol');
