import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';
import { generateAuthToken } from '../generateAuthToken';
import { entryFault } from './entryFault';
import { sendGrant } from './sendGrant';
import { signInSuccessAction } from './signInSuccessAction';

const faults = {
  nothing: 'bothFieldEmptyAlert',
  noEmail: 'emptyEmailAlert',
  noPassword: 'emptyPasswordAlert',
  tooShort: 'errorPasswordAlert',
  tooLong: 'errorPasswordAlert',
} as const;

/** Signs in by e-mail. */
export const emailAuthAction =
  (email: string, password: string): StoreOperation<Promise<void>> =>
  async (dispatch) => {
    const fault = await entryFault(email, password, faults);
    if (fault) {
      Toast.show(i18n.t(fault));
      return;
    }
    const proof = { grant_type: 'password', username: email, password } as const;
    const answer = await sendGrant(generateAuthToken, proof);
    if (answer) await dispatch(signInSuccessAction(answer, { email, password }));
  };
