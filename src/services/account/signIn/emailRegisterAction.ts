import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';
import { askForAccount } from './askForAccount';
import { enterAccount } from './enterAccount';
import { entryFault } from './entryFault';
import { openSession } from './openSession';
import { showRefusal } from './showRefusal';

const faults = {
  nothing: 'bothFieldEmptyAlert',
  noEmail: 'noEmailAlert',
  noPassword: 'noPasswordAlert',
  tooShort: 'passwordLengthShortError',
  tooLong: 'passwordLengthLongError',
} as const;

/** Signs up by e-mail, once the profile has been entered. */
export const emailRegisterAction =
  (email: string, password: string): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    const fault = await entryFault(email, password, faults);
    if (fault) {
      Toast.show(i18n.t(fault));
      return;
    }
    const answer = await askForAccount({ grant_type: 'password', username: email, password });
    if (!answer) return;
    const { profile } = getState().cache;
    if (await dispatch(openSession(answer, { email, password }, profile)))
      await dispatch(enterAccount());
    else showRefusal('emailSignUp', answer.code);
  };
