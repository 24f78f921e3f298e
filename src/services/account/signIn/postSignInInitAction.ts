import { EARBUDS, EBROLT, IOT_DEVICES, QUENDO, WATCH } from '@/app/config/categories';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import { AppStorage } from '@/app/store/AppStorage';
import { equalizerAction } from '@/app/store/equalizerAction';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { getDeviceTypeList } from '@/device/pairing/getDeviceTypeList';
import { storageServerDeviceAction } from '@/device/pairing/storageServerDeviceAction';
import { setGoalsAction } from '@/device/protocols/goals/actions';
import { hostOS } from '@/platform/host';
import { HomeActData } from '@/sync/today/HomeActData';

/** Makes the phone's record that of this account, and brings back the settings that it left at its last sign-out. */
const restoreSettings = () =>
  inSession(async (dispatch, getState) => {
    const { account_id, email = '', authentication } = getState().account;
    const owned = AppStorage.setID(account_id);
    const noted = AppStorage.setStorage({ email: authentication === 'password' ? email : '' });
    await owned;
    await noted;
    const kept = await AppStorage.getStorage();
    if (kept?.goals) dispatch(setGoalsAction(kept.goals));
    if (kept?.secondTimeZone)
      dispatch(AppActions.localSecondeTime({ timezone: undefined, ...kept.secondTimeZone }));
    if (kept?.weatherConfig) dispatch(AppActions.weatherConfig(kept.weatherConfig));
    if (kept?.firmwareInformation)
      dispatch(AppActions.firmwareInformation(kept.firmwareInformation));
    if (kept?.equalizer && hostOS() === 'android') dispatch(equalizerAction(kept.equalizer));
    dispatch(AppActions.account({ settingsRestored: true }));
  });

const showTodaysTotals = () =>
  inSession(async (dispatch, getState) => {
    const totals = await HomeActData.init(getState().account.account_id);
    dispatch(AppActions.activityHome(totals));
  });

/** Has the app open with this category at its next start. */
async function storeCategory(category: string, product: string): Promise<void> {
  if (category === WATCH) await AppConfig.SwitchToWatch();
  else if (category === EARBUDS) await AppConfig.SwitchToEarbuds();
  else if (category === IOT_DEVICES && product === EBROLT) await AppConfig.switchToEbrolt();
  else if (category === IOT_DEVICES && product === QUENDO) await AppConfig.switchToQuendo();
  else if (category === IOT_DEVICES) await AppConfig.SwtichToIoTDevices();
}

/** What follows once it is known whose session began. After a sign-in it ends with the first screen. */
export const postSignInInitAction = (isSignUp: boolean): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    if (isSignUp) dispatch(inSession(getDeviceTypeList())).catch(() => {});
    await dispatch(showTodaysTotals()).catch(() => {});
    await dispatch(restoreSettings()).catch(() => {});
    if (isSignUp) return;
    const { deviceCategory } = getState().local;
    await storeCategory(deviceCategory, getState().iot.product);
    dispatch(inSession(storageServerDeviceAction(deviceCategory === EARBUDS))).catch(() => {});
  });
