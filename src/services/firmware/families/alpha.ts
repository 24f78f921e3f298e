import { getProductNameByType } from '@/app/utils/models/modelNames';
import type { ConnectedDevice, InstalledFirmware } from './InstalledFirmware';
import { isLater } from './isLater';

/** Dashel2, Corvik and Tamsa: a text such as "CK4_V1.10.0_R1". */
export function alpha({ productId, firmware }: ConnectedDevice): InstalledFirmware {
  const installed = firmware.split('_')[1]?.slice(1);
  if (!installed) throw new Error(`There is no version in ${firmware}`);
  return {
    items: { MTK: installed },
    product: getProductNameByType(productId),
    judge({ firmwares: [latest] }) {
      if (!latest?.version) return undefined;
      if (!isLater(latest.version, installed)) return {};
      return { versionTxt: `V${latest.version.split('.').map(Number).join('.')}` };
    },
  };
}
