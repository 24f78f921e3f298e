import { getProductNameByType } from '@/app/utils/models/modelNames';
import { iString } from '@/app/utils/text/iString';
import { VIRELLPLUS_CODE } from '@/device/constants';
import { getDeviceCode } from '../getDeviceCode';
import type { ConnectedDevice, InstalledFirmware } from './InstalledFirmware';

/** Virell Plus: a number. There are two kinds of the watch, and neither may get the other's firmware. */
export async function virellPlus({
  productId,
  firmware,
}: ConnectedDevice): Promise<InstalledFirmware> {
  const code = await getDeviceCode();
  if (!code) throw new Error('The watch does not tell which Virell Plus it is');
  const installed = iString.formatAbsoluteBits(Number(firmware) + 100, 'x.x.x', 10);
  return {
    items: { bin: installed, dat: installed, manifest: installed },
    product: code === VIRELLPLUS_CODE.TYPE_15 ? getProductNameByType(productId) : 'VirellPlus4100',
    judge({ firmwares: [latest] }) {
      if (!latest?.version) return undefined;
      const isLater = iString.compareWithNum(latest.version, 'x.x', firmware) > 0;
      return isLater ? { versionTxt: `V${latest.version}` } : {};
    },
  };
}
