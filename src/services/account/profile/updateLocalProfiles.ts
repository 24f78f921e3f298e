import { METRIC } from '@/app/config/measurement';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import { nowLacks } from '@/app/store/lacks';
import type { SignUpProfile } from '@/app/store/types/cache';
import type { LocalProfile } from '@/app/store/types/local';
import type { StoreOperation } from '@/app/store/types/RootState';
import { getAllProfiles, updateProfiles } from '../client/profileRequests';
import { asAccountProfile } from './asAccountProfile';
import { asLocalProfile } from './asLocalProfile';
import { ofPerson } from './handOver';
import { updateProfileUnit } from './measures';

/** Of what a sign-up entered, all that the service knows nothing of. */
const unknownOf = (entered: Partial<SignUpProfile>, known: Partial<LocalProfile>) =>
  Object.fromEntries(
    Object.entries(ofPerson(entered)).filter(([name]) => !(name in known)),
  ) as Partial<SignUpProfile>;

/**
 * Reads the account's profile back, and sends what a sign-up entered and the service never got; answers whether phone
 * and service agree. An account without any profile is one whose sign-up was never finished.
 */
export const updateLocalProfiles = (): StoreOperation<Promise<boolean | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { account_id: id } = getState().account;
    const { code, body } = await getAllProfiles(id, false);
    if (code !== 200 && code !== 204) return false;
    const { entered } = getState().account;
    const known = code === 200 ? asLocalProfile(body) : {};
    if (!entered) {
      dispatch(AppActions.localProfile(known));
      dispatch(AppActions.localUnit(known.heightUnit ?? METRIC));
      if (code === 204) dispatch(nowLacks('signUp'));
      return true;
    }

    const unsent = unknownOf(entered, known);
    dispatch(AppActions.localProfile({ ...known, ...unsent }));
    if (Object.keys(unsent).length > 0) {
      const answer = await updateProfiles(id, asAccountProfile(unsent));
      if (answer.code !== 204) return false;
    }
    dispatch(AppActions.account({ entered: undefined }));
    // The app's unit may be another since.
    await dispatch(updateProfileUnit(getState().local.unit, false));
    return true;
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
