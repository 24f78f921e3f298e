/*
 * Puts a device's details and those of the app and phone into one nested object.
 */
import { AppConstants } from '@/app/config/AppConstants';

export interface DeviceDescription {
  deviceId?: string | number | null;
  name?: string;
  model?: string;
  macAddress?: string;
  firmwareVersion?: string;
}

/** What the services are told about a device and the app beside it. */
export function formatHardwareInfo(device: DeviceDescription) {
  const { deviceId, name, model, macAddress, firmwareVersion } = device;
  const { appName, appVersion, model: phone, osVersion } = AppConstants;
  // A missing id, an empty text, 0 and "0" all count as 0 and give way to the name; a text with
  // letters becomes NaN, which is not 0, and is kept.
  return {
    device: {
      id: Number(deviceId ?? 0) === 0 ? name : deviceId,
      model,
      sim: macAddress,
      firmwareName: name,
      firmwareVersion,
    },
    app: { appName, appVersion, model: phone, osVersion },
  };
}
