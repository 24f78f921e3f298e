import type { DeviceInformation } from '@/app/store/types/local';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { deviceIdOf } from '@/device/pairing/deviceIdOf';
import { isOryne } from '@/device/products';

/** The id under which the service knows the device. Earbuds go by what the phone calls them. */
export const registeredId = (
  { type = '', uuid }: Partial<WearableDevice>,
  information: DeviceInformation,
): string | undefined => (isOryne(type) ? (uuid ?? undefined) : deviceIdOf(information, type));
