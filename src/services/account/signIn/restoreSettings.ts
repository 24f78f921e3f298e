import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import type { Verdict } from '@/app/net/verdict';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage, type AppStorageRecord } from '@/app/store/AppStorage';
import { equalizerAction } from '@/app/store/equalizerAction';
import { inSession } from '@/app/store/inSession';
import { madeGood, nowLacks } from '@/app/store/lacks';
import type { Untold } from '@/app/store/types/account';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { KeptScale } from '@/app/store/types/tarvel';
import { untoldBy } from '@/app/store/untold';
import { noteOutcome } from '@/device/pairing/unsettled';
import { chooseGoals } from '@/device/protocols/goals/actions';
import { hostOS } from '@/platform/host';
import { mayUseGoogleFit } from '@/sync/healthPlatforms/links';
import { HomeActData } from '@/sync/today/HomeActData';
import { keepCategory } from '../../pairing/selectCategory';

const showTodaysTotals = () =>
  inSession(async (dispatch, getState) => {
    const totals = await HomeActData.init(getState().account.account_id);
    dispatch(AppActions.activityHome(totals));
  });

/** What the service has yet to be told. What the person did since the sign-in is newer. */
const restoreUntold =
  (record: AppStorageRecord | null): StoreOperation =>
  (dispatch, getState) => {
    const { account, iot } = getState();
    const left: Untold = untoldBy(account.account_id) ?? {
      entered: record?.entered ?? undefined,
      pairings: record?.pairings,
    };
    const { entered, picture, unit, goals, pairings, scaleProfile } = left;
    if (entered && !account.entered) {
      dispatch(AppActions.account({ entered }));
      if (entered.heightUnit) dispatch(AppActions.localUnit(entered.heightUnit));
    }
    if (unit) {
      dispatch(AppActions.localUnit(unit));
      dispatch(nowLacks('unit'));
    }
    if (picture && !account.picture) {
      dispatch(AppActions.account({ picture }));
      dispatch(nowLacks('picture'));
    }
    if (scaleProfile && !iot.tarvel.extraProfile.pseudonym) {
      dispatch(AppActions.tarvelExtraProfile(scaleProfile));
      dispatch(nowLacks('scaleProfile'));
    }
    dispatch(chooseGoals({ ...goals, ...account.goals }));
    for (const [name, outcome] of Object.entries({ ...pairings, ...account.pairings }))
      dispatch(noteOutcome(name, outcome));
  };

/** The scale that was current at the last sign-out, with its choice for Google Fit unless another has that link. */
const restoreScale =
  (appId: string): StoreOperation =>
  (dispatch) => {
    const stored = GlobalStatusCacheORM.GSCFindMore(appId, ['SCALE_IN_HAND']).first;
    if (!stored) return;
    const left = JSON.parse(stored.valueStr) as KeptScale;
    dispatch(AppActions.tarvelDeviceInfo(left.deviceInfo));
    if (mayUseGoogleFit()) dispatch(AppActions.googleFitStatus(left.googleFitStatus));
  };

/** Makes the phone's record that of this account, and brings back the settings that it left at its last sign-out. */
export const restoreSettings = (): StoreOperation<Promise<Verdict | undefined>> =>
  inSession<Verdict>(async (dispatch, getState) => {
    const { account } = getState();
    await dispatch(showTodaysTotals()).catch(() => {});
    await dispatch(keepCategory());
    const { account_id, email = '', authentication } = account;
    await AppStorage.setID(account_id);
    const address = authentication === 'password' ? email : '';
    AppStorage.setStorage({ email: address }).catch(() => {});
    const kept = await AppStorage.getStorage();
    // They are shown until the service has told the latest.
    if (kept?.goals) dispatch(AppActions.goals(kept.goals));
    try {
      dispatch(restoreUntold(kept));
      dispatch(restoreScale(account_id));
    } catch {
      // Without the database the service tells of the scale, and the person is asked again.
    }
    // Once only: what is changed from now on counts.
    dispatch(madeGood('settings'));
    if (kept?.secondTimeZone)
      dispatch(AppActions.localSecondeTime({ timezone: undefined, ...kept.secondTimeZone }));
    if (kept?.weatherConfig) dispatch(AppActions.weatherConfig(kept.weatherConfig));
    if (kept?.firmwareInformation)
      dispatch(AppActions.firmwareInformation(kept.firmwareInformation));
    if (kept?.equalizer && hostOS() === 'android') dispatch(equalizerAction(kept.equalizer));
    return 'done';
  });
