import { EBROLT, IOT_DEVICES } from '@/app/config/categories';
import { resetAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import type { RootState, StoreOperation } from '@/app/store/types/RootState';
import { bleLink } from '../bleLink';
import { needs } from '../needs';
import { getPairedDevices } from './pairingService';
import {
  asWearableDevice,
  devicesIn,
  registeredDevices,
  type RegisteredDevice,
} from './registeredDevices';

type Scales = Record<string, unknown>[];

/** Brings the scale's record up to date: that of the stored scale, if it is still one of the account's. */
const loadScale =
  (scales: Scales): StoreOperation<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { serialNumber } = getState().iot.tarvel.deviceInfo;
    const isPaired = scales.slice(0, 2).some((scale) => scale.serialNumber === serialNumber);
    const load =
      serialNumber !== undefined && isPaired
        ? needs.getStoredDeviceDetailsAction
        : needs.getCurrentDeviceAction;
    return dispatch(load());
  };

/** Lists the devices that the app can use, and reaches for the one that this phone used last. */
const takeIn =
  (registered: RegisteredDevice[]): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    const stored = (await AppStorage.getStorage())?.device;
    const bottles = registered.filter(({ product }) => product === 'Ebrolt');
    if (bottles.length > 0)
      dispatch(AppActions.ebroltDeviceInfo.add(bottles.map((bottle) => ({ ...bottle }))));

    const { deviceCategory, deviceTypeList } = getState().local;
    const supported = deviceTypeList.map((type) => type.toLowerCase());
    const usable = registered
      .map(asWearableDevice)
      .filter(({ type }) => supported.includes(type.toLowerCase()));
    dispatch(AppActions.deviceStorage.add(usable));

    if (deviceCategory === IOT_DEVICES || !stored) return;
    if (usable.some(({ name }) => name === stored.name))
      bleLink.connect({ device: stored, reconnect: true, log: '重新登录连接' }).catch(() => {});
  };

function firstScreen(
  { local, iot }: RootState,
  earbuds: boolean,
  hasDevice: boolean,
  hasScale: boolean,
) {
  if (local.deviceCategory === IOT_DEVICES) {
    if (iot.product === EBROLT) return 'Ebrolt';
    return hasScale && !iot.tarvel.userInfo.isInvitedUser ? 'IoTMain' : 'SetupByRole';
  }
  if (hasDevice) return earbuds ? 'OryneOTAMain' : 'Main';
  return earbuds ? 'SelectEarPhone' : 'SelectDevice';
}

/** Loads what the signed-in account owns, and opens the first screen for it. */
export const storageServerDeviceAction =
  (earbuds: boolean): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    const { account_id } = getState().account;
    const [scaleAnswer, deviceAnswer] = await Promise.all([
      needs.getPairedTarvels(account_id),
      getPairedDevices(account_id),
    ]);
    const scales = devicesIn(scaleAnswer);
    const registered = registeredDevices(deviceAnswer);
    if (scales.length > 0) dispatch(loadScale(scales)).catch(() => {});
    if (registered.length > 0) await dispatch(takeIn(registered));
    const screen = firstScreen(getState(), earbuds, registered.length > 0, scales.length > 0);
    dispatch(resetAction(screen));
  };
