import type { RangeConfig } from '../../capabilities/DeviceSpecify';
import { notBuilt } from '../../notBuilt';

export const getSnooze = notBuilt<() => Promise<void>>('getSnooze');
export const setSnooze = notBuilt<(seconds: number) => Promise<void>>('setSnooze');
export const getSnoozeRange = notBuilt<() => Promise<RangeConfig | undefined>>('getSnoozeRange');
