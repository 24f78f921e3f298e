import { SCALE_IN_HAND } from '@/app/config/storageKeys';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import { equalizerAction } from '@/app/store/equalizerAction';
import { inSession } from '@/app/store/inSession';
import { madeGood } from '@/app/store/lacks';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { ScaleInHand } from '@/app/store/types/tarvel';
import { noteOutcome } from '@/device/pairing/unsettled';
import { setGoalsAction } from '@/device/protocols/goals/actions';
import { hostOS } from '@/platform/host';
import { mayUseGoogleFit } from '@/sync/healthPlatforms/links';
import { HomeActData } from '@/sync/today/HomeActData';
import { keepCategory } from '../../pairing/selectCategory';

const showTodaysTotals = () =>
  inSession(async (dispatch, getState) => {
    const totals = await HomeActData.init(getState().account.account_id);
    dispatch(AppActions.activityHome(totals));
  });

/** The scale that the account had in hand, with its choice for Google Fit unless somebody else has taken over the link. */
const restoreScale =
  (appId: string): StoreOperation =>
  (dispatch) => {
    const stored = GlobalStatusCacheORM.GSCFindMore(appId, [SCALE_IN_HAND]).first;
    if (!stored) return;
    const { deviceInfo, googleFitStatus } = JSON.parse(stored.valueStr) as ScaleInHand;
    dispatch(AppActions.tarvelDeviceInfo(deviceInfo));
    if (mayUseGoogleFit()) dispatch(AppActions.googleFitStatus(googleFitStatus));
  };

/** Makes the phone's record that of this account, and brings back the settings that it left at its last sign-out. */
export const restoreSettings = (): StoreOperation<Promise<boolean | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { account } = getState();
    await dispatch(showTodaysTotals()).catch(() => {});
    await dispatch(keepCategory());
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
    try {
      dispatch(restoreScale(account_id));
    } catch {
      // Without the database the service tells of the scale, and the person is asked again.
    }
    return true;
  });
