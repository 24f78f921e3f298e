import { getProductNameByType } from '@/app/utils/models/modelNames';
import type { ConnectedDevice, InstalledFirmware } from './InstalledFirmware';
import { isLater } from './isLater';

/** Version 104.0.0 is sold as 1.2.04. */
function textOf(version: string): string {
  const [first = ''] = version.split('.');
  return `v1.${Number(first.charAt(0)) + 1}.${first.slice(1)}`;
}

/** Virell: a text such as "104.0.0", which all its files share. */
export const virell = ({ productId, firmware }: ConnectedDevice): InstalledFirmware => ({
  items: { bin: firmware, dat: firmware, manifest: firmware },
  product: getProductNameByType(productId),
  judge({ firmwares: [latest] }) {
    if (!latest?.version) return undefined;
    return isLater(latest.version, firmware) ? { versionTxt: textOf(latest.version) } : {};
  },
});
