import { devices } from '@/app/config/devices';
import type { CurrentDevice } from '@/app/store/types/WearableDevice';
import { otaProductNameHelper } from '@/app/utils/models/modelNames';

/** The offered update as the banner names it, such as "Halvo version 1.9(12)"; empty without one. */
export const offerText = ({ fota, type, versionTxt }: CurrentDevice): string =>
  fota && type ? `${devices[type]?.productionName ?? ''} ${versionTxt ?? ''}` : '';

/** A watch shows its product in its Bluetooth name. An offer for another product than that is none for it. */
export function isOfferFor({ fota, name }: CurrentDevice): boolean {
  const product = fota?.firmwares[0]?.product;
  if (!product || !name) return false;
  return name.toLowerCase().includes(otaProductNameHelper(product.toLowerCase()));
}
