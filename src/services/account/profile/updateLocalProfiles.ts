import { METRIC } from '@/app/config/measurement';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { SignUpProfile } from '@/app/store/types/cache';
import type { LocalProfile } from '@/app/store/types/local';
import type { StoreOperation } from '@/app/store/types/RootState';
import { getAllProfiles, updateProfiles } from '../client/profileRequests';
import { asAccountProfile } from './asAccountProfile';
import { asLocalProfile } from './asLocalProfile';
import { updateProfileUnit } from './measures';
import { forgetKeptProfile, keptProfile } from './unsentProfile';

/** Of what a sign-up entered, all that the service knows nothing of. */
const unknownOf = (entered: Partial<SignUpProfile>, known: Partial<LocalProfile>) =>
  Object.fromEntries(
    Object.entries(entered).filter(([name]) => !(name in known)),
  ) as Partial<SignUpProfile>;

/** Reads the account's profile back, and sends what a sign-up entered and the service never got. */
export const updateLocalProfiles = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { account_id: id } = getState().account;
    const { code, body } = await getAllProfiles(id);
    const kept = await keptProfile(id);
    // 204 is an account without a profile.
    if (code !== 200 && !(code === 204 && kept)) return;

    const known = code === 200 ? asLocalProfile(body) : {};
    const unsent = unknownOf(kept ?? {}, known);
    const profile = { ...known, ...unsent };
    dispatch(AppActions.localProfile(profile));
    dispatch(AppActions.localUnit(profile.heightUnit ?? METRIC));
    if (!kept) return;

    const missing = Object.keys(unsent).length > 0;
    const isTaken = !missing || (await updateProfiles(id, asAccountProfile(unsent))).code === 204;
    if (isTaken && (await keptProfile(id))) await forgetKeptProfile();
  });

/** Tries again to send what a sign-up entered, if the service still lacks it. The app's unit may be another since. */
export const sendKeptProfile = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    if (!(await keptProfile(getState().account.account_id))) return;
    const { unit } = getState().local;
    await dispatch(updateLocalProfiles());
    if (unit === getState().local.unit) return;
    dispatch(AppActions.localUnit(unit));
    await dispatch(updateProfileUnit(unit, false));
  });

/**
 * Shows the service's copy of a picture that is still shown from the phone's caches: the phone clears those, and on iOS
 * an update of the app moves them.
 */
export const takeUploadedPicture = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { avatar } = getState().local.profile;
    if (!avatar?.startsWith('file:')) return;
    const { code, body } = await getAllProfiles(getState().account.account_id, false);
    const uploaded = code === 200 ? asLocalProfile(body).avatar : undefined;
    if (uploaded && getState().local.profile.avatar === avatar)
      dispatch(AppActions.localProfile({ avatar: uploaded }));
  });
