import type { DeviceProduct } from '@/app/store/types/WearableDevice';

/** What the pages of a pairing hand on to one another. */
export interface PairingParams {
  type: DeviceProduct;
  /** The pairing began in the settings, and leads back there. */
  isSetting: boolean;
}
