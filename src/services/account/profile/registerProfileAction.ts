import { EARBUDS, IOT_DEVICES, TARVEL } from '@/app/config/categories';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { Route } from '@/app/navigation/routes';
import { inSession } from '@/app/store/inSession';
import { nowLacks } from '@/app/store/lacks';
import type { StoreOperation } from '@/app/store/types/RootState';
import { changeProfileLocale, changeProfileTimezone } from '../client/profileRequests';
import { completeAccount } from '../completeAccount';
import { handOverProfile } from './handOverProfile';

/**
 * Ends a sign-up: hands over the profile that was entered and goes on to the device. For a scale the caller goes on, once
 * `done` says whether the scale's service has everything.
 */
export const registerProfileAction = (
  done: (isSaved: boolean) => void = () => {},
  /** The page that asked may have been left by then. */
  goOn?: (page: Route) => void,
): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { account, cache, local, iot } = getState();
    const { tz, locale } = cache.profile;
    const open = goOn ?? ((page: Route) => dispatch(navigateAction(page)));
    const isForScale = local.deviceCategory === IOT_DEVICES && iot.product === TARVEL;
    dispatch(handOverProfile(cache.profile));
    if (isForScale) dispatch(nowLacks('scaleProfile'));
    await Promise.all([
      dispatch(completeAccount()),
      changeProfileTimezone(account.account_id, { timezone: tz }),
      changeProfileLocale(account.account_id, { locale }),
    ]);
    if (isForScale) done(!getState().account.lacks.includes('scaleProfile'));
    else if (local.deviceCategory === EARBUDS) open('SelectEarPhone');
    else if (local.deviceCategory !== IOT_DEVICES) open('SelectDevice');
  });
