import { EARBUDS, EBROLT, IOT_DEVICES } from '@/app/config/categories';
import { resetAction } from '@/app/navigation/navigationActions';
import { verdictOfAll, verdictOfList, type Verdict } from '@/app/net/verdict';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import { madeGood } from '@/app/store/lacks';
import type { RootState, StoreOperation } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { getPairedDevices } from '@/device/pairing/pairingService';
import {
  asWearableDevice,
  devicesIn,
  registeredDevices,
  type RegisteredDevice,
} from '@/device/pairing/registeredDevices';
import { getPairedTarvels } from '@/scale/services/client';
import { reachForLast } from './reachForLast';

type Scales = Record<string, unknown>[];

/** The scale's part of the app is read only for those who own one. */
const loadScale =
  (scales: Scales): StoreOperation<Promise<void>> =>
  async (dispatch) =>
    dispatch((await import('@/scale/services/state/currentScale')).loadScaleAction(scales));

/** Lists the devices that the app can use, and reaches for the one that this phone used last, unless one is in use. */
const takeIn =
  (registered: RegisteredDevice[]): StoreOperation =>
  (dispatch, getState) => {
    const bottles = registered.filter(({ product }) => product === 'Ebrolt');
    if (bottles.length > 0)
      dispatch(AppActions.ebroltDeviceInfo.add(bottles.map((bottle) => ({ ...bottle }))));

    const { device, deviceCategory, deviceStorage, deviceTypeList } = getState().local;
    const supported = deviceTypeList.map((type) => type.toLowerCase());
    const usable = registered
      .map(asWearableDevice)
      .filter(({ type }) => supported.includes(type.toLowerCase()));
    // The phone knows more of its own: an iPhone's identifier, and which was used last.
    const isListed = ({ id }: WearableDevice) => deviceStorage.some((listed) => listed.id === id);
    dispatch(AppActions.deviceStorage.add(usable.filter((each) => !isListed(each))));

    // Later attempts at what the sign-in couldn't read ask for nothing.
    const asks = getState().account.lacks.includes('firstPage');
    if (deviceCategory !== IOT_DEVICES && !device.name)
      dispatch(reachForLast(asks)).catch(() => {});
  };

function firstScreen({ local, iot }: RootState, hasDevice: boolean, hasScale: boolean) {
  const earbuds = local.deviceCategory === EARBUDS;
  if (local.deviceCategory === IOT_DEVICES) {
    if (iot.product === EBROLT) return 'Ebrolt';
    return hasScale && !iot.tarvel.userInfo.isInvitedUser ? 'IoTMain' : 'SetupByRole';
  }
  if (hasDevice) return earbuds ? 'OryneOTAMain' : 'Main';
  return earbuds ? 'SelectEarPhone' : 'SelectDevice';
}

/**
 * Loads what the signed-in account owns. After a sign-in it also opens the first screen: that of the products in use,
 * unless the person is known to own none.
 */
export const storageServerDeviceAction = (): StoreOperation<Promise<Verdict | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { account_id } = getState().account;
    const [scaleAnswer, deviceAnswer] = await Promise.all([
      getPairedTarvels(account_id),
      getPairedDevices(account_id, false),
    ]);
    const told = [scaleAnswer, deviceAnswer].map(verdictOfList);
    const [isScaleKnown, isDeviceKnown] = told.map((verdict) => verdict === 'done');
    const scales = devicesIn(scaleAnswer);
    const registered = registeredDevices(deviceAnswer);
    if (scales.length > 0) dispatch(loadScale(scales)).catch(() => {});
    if (registered.length > 0) dispatch(takeIn(registered));
    const { lacks } = getState().account;
    if (lacks.includes('firstPage')) {
      const hasDevice = registered.length > 0 || !isDeviceKnown;
      const hasScale = scales.length > 0 || !isScaleKnown;
      dispatch(madeGood('firstPage'));
      dispatch(resetAction(firstScreen(getState(), hasDevice, hasScale)));
    }
    // Only devices of products that are known are listed.
    return lacks.includes('products') ? undefined : verdictOfAll(told);
  });
