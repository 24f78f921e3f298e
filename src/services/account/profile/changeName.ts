import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { iosDelayDecorator } from '@/app/utils/wrappers/iosDelayDecorator';
import { i18n } from '@/i18n/i18n';
import { updateTarvelPseudonym } from '@/scale/services/client';
import { acceptedByService } from '@/scale/services/state/profile';
import { Toast } from '@/ui/overlays/Toast';
import { changeFirstName, changeLastName } from '../client/profileRequests';
import { localProfileAction } from './profileActions';
import { updateProfile } from './updateProfile';

/** One of them. */
export interface NameChange {
  firstName?: string;
  lastName?: string;
  /** The name on the scale. */
  pseudonym?: string;
}

const LONGEST = 32;

function faultOf({ firstName, lastName, pseudonym }: NameChange) {
  if (firstName === '') return 'emptyNameToast';
  if (lastName === '') return 'emptySureNameToast';
  if ((firstName ?? lastName ?? '').length > LONGEST) return 'charactersLimitAlert';
  if (pseudonym !== undefined && !/^[A-Z]{2,5}$/.test(pseudonym)) return 'pseudoFormatErrorToast';
  return undefined;
}

function send(id: string, { firstName, lastName, pseudonym }: NameChange) {
  if (firstName) return changeFirstName(id, { firstname: firstName });
  if (lastName) return changeLastName(id, { lastname: lastName });
  return pseudonym ? updateTarvelPseudonym(id, { pseudonym }, true) : undefined;
}

/** Changes a name at the service, then on this phone, or says what is wrong with it. The nickname follows the first name. */
export const changeName = (change: NameChange): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const fault = faultOf(change);
    if (fault) {
      iosDelayDecorator(Toast.show)(i18n.t(fault));
      return;
    }
    const answer = await send(getState().account.account_id, change);
    if (answer?.code !== 204) return;
    dispatch(AppActions.lastSyncProfileTime(Date.now()));
    const { pseudonym, ...names } = change;
    if (pseudonym) {
      await dispatch(acceptedByService({ pseudonym }));
      return;
    }
    dispatch(localProfileAction(names));
    if (names.firstName) await dispatch(updateProfile({ nickname: names.firstName }));
  });
