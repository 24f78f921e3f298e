import type { DeviceNeeds } from '@/device/needs';
import { checkFotaVersion } from './checkFotaVersion';
import { getCurrentDeviceFirmwareVersion } from './getCurrentDeviceFirmwareVersion';
import { getDeviceCode } from './getDeviceCode';
import { checkHalvoVersion, isSeniorVersion } from './handAdjustment';

/** What the firmware services do for the device layer. */
export const forDevice = {
  checkFotaVersion,
  checkHalvoVersion,
  isSeniorVersion,
  getCurrentDeviceFirmwareVersion,
  getDeviceCode,
} satisfies Partial<DeviceNeeds>;
