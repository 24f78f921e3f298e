/*
 * Asks the connected watch for its firmware version and device information, lets the family of its
 * product work out what is installed, and compares that with what the service has. `judge`, which
 * comes with the installed firmware, decides whether the latest one counts as an offer, and
 * `offer` then takes the result. Each step needs the one before it, so the check ends early
 * wherever one has nothing to give.
 */
import { ORYNE } from '@/app/config/productIds';
import { products, type Product } from '@/app/config/products';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { LatestFirmwares } from '@/app/store/types/WearableDevice';
import { canActive } from '@/device/canActive';
import { updateCurrentInstalledFirmwares } from '@/device/pairing/pairingService';
import { getDeviceId } from '@/device/protocols/deviceInfo/actions';
import { DeviceInfoProtocol } from '@/device/protocols/deviceInfo/DeviceInfoProtocol';
import { alpha } from './families/alpha';
import type { ConnectedDevice, InstalledFirmware } from './families/InstalledFirmware';
import { lettered } from './families/lettered';
import { oryne } from './families/oryne';
import { virell } from './families/virell';
import { virellPlus } from './families/virellPlus';
import { getLatestFirmwares, offerIn } from './firmwareService';
import { readFirmwareVersion } from './getCurrentDeviceFirmwareVersion';
import { offerTaker } from './offerTaker';

type Installed = InstalledFirmware | undefined;

const families: Record<
  Product['firmware'],
  (device: ConnectedDevice) => Installed | Promise<Installed>
> = { lettered, alpha, virell, virellPlus, oryne };

/**
 * Finds out whether newer firmware is there for the connected device. The offer is kept on the device's record, for the
 * pages that show it. Of some products it is the answer too; false stands for a device that the service has no id for.
 */
export const checkFotaVersion = canActive(
  async (
    productId: string,
  ): Promise<{ type: string; fota?: LatestFirmwares } | false | undefined> => {
    const { dispatch, getState } = stateStore;
    const accountId = getState().account.account_id;
    const offer = offerTaker();
    const firmware = await readFirmwareVersion();
    const info = await DeviceInfoProtocol.getDeviceInfo();
    dispatch(AppActions.deviceInformation(info));
    // A failed lookup becomes false and ends the check. Any other empty id lets it go on and
    // merely skips the report of installed versions below.
    const deviceId = await getDeviceId(info).catch(() => false as const);
    if (deviceId === false) return false;

    const form = products[productId]?.firmware;
    const installed = form && (await families[form]({ productId, firmware, info }));
    if (!installed) return undefined;
    const { items, product, judge } = installed;
    // Not awaited, and its failure is dropped: the report must neither delay the search for an
    // update nor stop it.
    if (deviceId && productId !== ORYNE)
      updateCurrentInstalledFirmwares(accountId, deviceId, items).catch(() => {});

    const latest = offerIn(await getLatestFirmwares(product, items));
    const judgement = latest && judge(latest);
    if (!judgement) return undefined;
    const { versionTxt, version } = judgement;
    // A judgement without `versionTxt` is still handed on, but with no firmware to install.
    const fota = versionTxt === undefined ? undefined : latest;
    if (!offer({ fota, versionTxt, ...(version && { version }) })) return undefined;
    return form === 'alpha' ? { type: productId, fota } : undefined;
  },
  'IFotaProtocol',
);
