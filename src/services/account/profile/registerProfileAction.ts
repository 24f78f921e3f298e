import { EARBUDS, IOT_DEVICES, TARVEL } from '@/app/config/categories';
import { navigateAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import {
  changeProfileLocale,
  changeProfileTimezone,
  updateProfiles,
} from '../client/profileRequests';
import { asAccountProfile } from './asAccountProfile';
import { sendScaleProfile } from './sendScaleProfile';
import { forgetKeptProfile, keepProfile } from './unsentProfile';
import { uploadPicture } from './uploadPicture';

/**
 * Ends a sign-up: sends the profile that was entered, makes it this phone's and goes on to the device. For a scale the
 * caller goes on, once `done` says whether the scale's service has everything.
 */
export const registerProfileAction = (
  done: (isSaved: boolean) => void = () => {},
): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { cache, account } = getState();
    const { account_id: id } = account;
    const { isThirdParty, tz, locale, ...profile } = cache.profile;
    // Until the service has said that it has it.
    keepProfile(profile).catch(() => {});
    const [{ code }] = await Promise.all([
      updateProfiles(id, asAccountProfile(profile)),
      changeProfileTimezone(id, { timezone: tz }),
      changeProfileLocale(id, { locale }),
    ]);
    const avatar = await uploadPicture(id, cache.avatar);

    dispatch(AppActions.localProfile({ ...profile, avatar }));
    dispatch(AppActions.cacheAvatar(null));
    dispatch(AppActions.localUnit(cache.unit));
    if (code === 204) forgetKeptProfile().catch(() => {});

    const { local, iot } = getState();
    if (local.deviceCategory === EARBUDS) dispatch(navigateAction('SelectEarPhone'));
    else if (local.deviceCategory !== IOT_DEVICES) dispatch(navigateAction('SelectDevice'));
    else if (iot.product === TARVEL) done(await sendScaleProfile(id, iot.tarvel.extraProfile));
  });
