import type { DeviceInfo } from '../../contract/device';
import { notBuilt } from '../../notBuilt';

export const getHardwareInfo = notBuilt<() => Promise<object | undefined>>('getHardwareInfo');
export const getDeviceInfo =
  notBuilt<() => Promise<Partial<DeviceInfo> | undefined>>('getDeviceInfo');
export const getDeviceId = notBuilt<(info?: Partial<DeviceInfo>) => Promise<string>>('getDeviceId');
