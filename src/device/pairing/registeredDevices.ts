import { fieldsOf } from '@/app/net/fieldsOf';
import type { RequestResult } from '@/app/net/RequestOptions';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { getTypeByModel } from '@/app/utils/models/modelNames';
import { hostOS } from '@/platform/host';

/** A device or a bottle as the pairing service lists it. */
export interface RegisteredDevice {
  serialNumber: string;
  product: string;
  deviceName: string;
  macAddress: string;
}

/** The list in a service's answer; empty when it didn't give one. */
export function devicesIn({ code, body }: RequestResult): Record<string, unknown>[] {
  const { devices } = fieldsOf(body);
  return code === 200 && Array.isArray(devices) ? devices.map(fieldsOf) : [];
}

const text = (value: unknown): string => (typeof value === 'string' ? value : '');

export const registeredDevices = (answer: RequestResult): RegisteredDevice[] =>
  devicesIn(answer).map(({ serialNumber, product, deviceName, macAddress }) => ({
    serialNumber: text(serialNumber),
    product: text(product),
    deviceName: text(deviceName),
    macAddress: text(macAddress),
  }));

/** The device as the app keeps it. An iPhone has its own identifier for it, which a scan tells. */
export const asWearableDevice = (device: RegisteredDevice): WearableDevice => ({
  id: device.serialNumber,
  type: getTypeByModel(device.product),
  name: device.deviceName,
  mac: device.macAddress,
  uuid: hostOS() === 'android' ? device.macAddress : null,
});
