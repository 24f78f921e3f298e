import { notBuilt } from '../../notBuilt';

export const setNativeLog = notBuilt<(flag: unknown) => Promise<void>>('setNativeLog');
