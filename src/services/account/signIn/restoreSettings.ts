import { EARBUDS, EBROLT, IOT_DEVICES, QUENDO, WATCH } from '@/app/config/categories';
import { GOOGLE_FIT_CHOICE } from '@/app/config/storageKeys';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import { AppStorage } from '@/app/store/AppStorage';
import { equalizerAction } from '@/app/store/equalizerAction';
import { inSession } from '@/app/store/inSession';
import { madeGood } from '@/app/store/lacks';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { ScaleGoogleFitStatus } from '@/app/store/types/tarvel';
import { noteOutcome } from '@/device/pairing/unsettled';
import { setGoalsAction } from '@/device/protocols/goals/actions';
import { hostOS } from '@/platform/host';
import { mayUseGoogleFit } from '@/sync/healthPlatforms/links';
import { HomeActData } from '@/sync/today/HomeActData';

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

/** What the account last chose to hand to Google Fit, unless somebody else has taken over the link. */
function googleFitChoice(appId: string): ScaleGoogleFitStatus | undefined {
  try {
    const stored = GlobalStatusCacheORM.GSCFindMore(appId, [GOOGLE_FIT_CHOICE]).first;
    return stored && mayUseGoogleFit()
      ? (JSON.parse(stored.valueStr) as ScaleGoogleFitStatus)
      : undefined;
  } catch {
    // Then the person is asked again.
    return undefined;
  }
}

/** Makes the phone's record that of this account, and brings back the settings that it left at its last sign-out. */
export const restoreSettings = (): StoreOperation<Promise<boolean | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { account, local, iot } = getState();
    await dispatch(showTodaysTotals()).catch(() => {});
    await storeCategory(local.deviceCategory, iot.product);
    const { account_id, email = '', authentication } = account;
    // On a full disk the record stays somebody else's, and there is nothing to bring back.
    await AppStorage.setID(account_id).catch(() => {});
    const address = authentication === 'password' ? email : '';
    AppStorage.setStorage({ email: address }).catch(() => {});
    const record = await AppStorage.getStorage();
    const kept = record?.id === account_id ? record : undefined;
    // Once only: what is changed from now on counts.
    dispatch(madeGood('settings'));
    if (kept?.entered && !account.entered) {
      dispatch(AppActions.account({ entered: kept.entered }));
      if (kept.entered.heightUnit) dispatch(AppActions.localUnit(kept.entered.heightUnit));
    }
    for (const [name, outcome] of Object.entries(kept?.pairings ?? {}))
      dispatch(noteOutcome(name, outcome));
    if (kept?.goals) {
      dispatch(setGoalsAction(kept.goals));
      dispatch(madeGood('goals'));
    }
    if (kept?.secondTimeZone)
      dispatch(AppActions.localSecondeTime({ timezone: undefined, ...kept.secondTimeZone }));
    if (kept?.weatherConfig) dispatch(AppActions.weatherConfig(kept.weatherConfig));
    if (kept?.firmwareInformation)
      dispatch(AppActions.firmwareInformation(kept.firmwareInformation));
    if (kept?.equalizer && hostOS() === 'android') dispatch(equalizerAction(kept.equalizer));
    const choice = googleFitChoice(account_id);
    if (choice) dispatch(AppActions.googleFitStatus(choice));
    return true;
  });
