import { METRIC } from '@/app/config/measurement';
import { verdictOf, type Verdict } from '@/app/net/verdict';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import { nowLacks } from '@/app/store/lacks';
import type { StoreOperation } from '@/app/store/types/RootState';
import { getAllProfiles, updateProfiles } from '../client/profileRequests';
import { asAccountProfile } from './asAccountProfile';
import { isEntered, profileIn } from './asLocalProfile';
import { ofPerson } from './handOverProfile';
import { updateProfileUnit } from './measures';

/**
 * Reads the account's profile back, and sends as a whole what a sign-up entered and the service never got. Where nobody
 * has entered one, the sign-up was never finished.
 */
export const updateLocalProfiles = (): StoreOperation<Promise<Verdict | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { account_id: id } = getState().account;
    const told = await getAllProfiles(id, false);
    const known = profileIn(told);
    if (!known) return told.code === 200 ? 'later' : verdictOf(told, 200);
    const { entered, lacks } = getState().account;
    const isKnown = isEntered(known);
    if (!entered || (!entered.isHandedOver && (isKnown || !entered.dateOfBirth))) {
      dispatch(AppActions.localProfile(known));
      if (!lacks.includes('unit')) dispatch(AppActions.localUnit(known.heightUnit ?? METRIC));
      if (isKnown) dispatch(AppActions.account({ entered: undefined }));
      else dispatch(nowLacks('signUp'));
      return 'done';
    }

    dispatch(AppActions.localProfile({ ...known, ...ofPerson(entered) }));
    const verdict = verdictOf(await updateProfiles(id, asAccountProfile(entered)));
    // It was corrected while it was on its way.
    if (entered !== getState().account.entered) return 'later';
    if (verdict !== 'done') return verdict;
    dispatch(AppActions.account({ entered: undefined }));
    // The app's unit may be another since.
    await dispatch(updateProfileUnit(getState().local.unit, false));
    return getState().account.entered ? 'later' : 'done';
  });

/**
 * Shows the service's copy of a picture that is still shown from the phone's caches: the phone clears those, and on iOS
 * an update of the app moves them.
 */
export const takeUploadedPicture = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { avatar } = getState().local.profile;
    if (!avatar?.startsWith('file:')) return;
    const uploaded = profileIn(await getAllProfiles(getState().account.account_id, false))?.avatar;
    if (uploaded && getState().local.profile.avatar === avatar)
      dispatch(AppActions.localProfile({ avatar: uploaded }));
  });
