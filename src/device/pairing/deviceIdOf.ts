import type { DeviceInformation } from '@/app/store/types/local';
import { checkDeviceType } from '@/app/utils/models/modelNames';

/** What a watch without a serial number says in its place. */
export const NO_SERIAL_NUMBER = '000000000000';

const isSerialNumber = (text = ''): boolean => /^\d{12}$/.test(text) && text !== NO_SERIAL_NUMBER;

/** The id by which the pairing service knows a device of the product. */
export function deviceIdOf(
  { deviceId, serialNumber, macAddress }: DeviceInformation,
  productId?: string,
): string | undefined {
  if (checkDeviceType(productId)) return deviceId;
  return isSerialNumber(serialNumber) ? serialNumber : macAddress;
}
