import { notBuilt } from '../../notBuilt';

export const setTime = notBuilt<() => Promise<void>>('setTime');
