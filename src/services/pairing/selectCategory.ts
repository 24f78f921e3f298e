import {
  EARBUDS,
  EBROLT,
  IOT_DEVICES,
  QUENDO,
  TARVEL,
  WATCH,
  type DeviceCategory,
} from '@/app/config/categories';
import { resetAction } from '@/app/navigation/navigationActions';
import type { ParamsOf } from '@/app/navigation/routes';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { isOryne } from '@/device/products';

// What the app is about: watches, earbuds or the scale. The state has it, and the phone keeps it for the next start. It
// changes when a device was set up or its home is chosen. Who only looks at another product comes back to this home.

export const homes = {
  [WATCH]: 'Main',
  [EARBUDS]: 'OryneOTAMain',
  [IOT_DEVICES]: 'IoTMain',
} as const;

/** For now only: what somebody wants to sign in for is kept when the sign-in is done. */
export const selectDeviceCategory =
  (category: DeviceCategory): StoreOperation =>
  (dispatch) => {
    dispatch(AppActions.deviceCategory(category));
    if (category === IOT_DEVICES) dispatch(AppActions.selectIotProduct(TARVEL));
  };

const keepAs: Record<string, () => Promise<void>> = {
  [WATCH]: AppConfig.SwitchToWatch,
  [EARBUDS]: AppConfig.SwitchToEarbuds,
  [IOT_DEVICES]: AppConfig.SwtichToIoTDevices,
  [EBROLT]: AppConfig.switchToEbrolt,
  [QUENDO]: AppConfig.switchToQuendo,
};

/** Has the app open with what it is about now. */
export const keepCategory = (): StoreOperation<Promise<void>> => async (_, getState) => {
  const { deviceCategory } = getState().local;
  const { product } = getState().iot;
  const standsForItself = deviceCategory === IOT_DEVICES && product in keepAs;
  await keepAs[standsForItself ? product : deviceCategory]?.();
};

/** From now on, also at the next starts. */
export const switchCategory =
  (category: DeviceCategory): StoreOperation =>
  (dispatch) => {
    dispatch(selectDeviceCategory(category));
    dispatch(keepCategory()).catch(() => {});
  };

export const categoryOf = (type: string): DeviceCategory => (isOryne(type) ? EARBUDS : WATCH);

type HomeParams = ParamsOf<(typeof homes)[DeviceCategory]>;

/** Closes every page above the home of what the app is about. */
export const showHome =
  (params?: HomeParams): StoreOperation =>
  (dispatch, getState) => {
    const category = getState().local.deviceCategory as DeviceCategory;
    dispatch(resetAction(homes[category] ?? homes[WATCH], undefined, params));
  };

export const switchHome =
  (category: DeviceCategory, params?: HomeParams): StoreOperation =>
  (dispatch) => {
    dispatch(switchCategory(category));
    dispatch(showHome(params));
  };

/** Makes the app about the products that it was last used with. Unless they are others, they are watches. */
export const takeKeptCategory = () =>
  inSession(async (dispatch) => {
    const kept = await AppConfig.GetSelectedCategory();
    const category = kept === EARBUDS || kept === IOT_DEVICES ? kept : WATCH;
    dispatch(selectDeviceCategory(category));
    return category;
  });
