import type { ProductId } from '@/app/config/productIds';

/** What the pages of a pairing hand on to one another. */
export interface PairingParams {
  type: ProductId;
  /** The pairing began in the settings, and leads back there. */
  isSetting: boolean;
}
