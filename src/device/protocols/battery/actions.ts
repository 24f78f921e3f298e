import { notBuilt } from '../../notBuilt';

export const getBattery = notBuilt<() => Promise<number | undefined>>('getBattery');
export const batteryMonitor = notBuilt<() => Promise<void>>('batteryMonitor');
