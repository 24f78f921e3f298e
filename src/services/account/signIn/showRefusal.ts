import { i18n } from '@/i18n/i18n';
import { IToast } from '@/ui/overlays/IToast';
import { Toast } from '@/ui/overlays/Toast';

type Say = () => void;

interface Refusals {
  /** In ms: what covers the screen while the service is asked has to go first. */
  delay: number;
  [code: number]: Say;
  otherwise?: Say;
}

const noAnswer = () => Toast.show(i18n.t('outLineAlert'));
const unauthorized = () => Toast.show('unauthorized request');

const refusals = {
  signIn: { delay: 500, otherwise: () => Toast.show(i18n.t('Invalid user or password')) },
  emailSignUp: { delay: 100, 401: unauthorized, 409: () => IToast.show(i18n.t('emailExists')) },
  socialSignUp: {
    delay: 1000,
    400: () => Toast.show(i18n.t('UnknownUserAlert')),
    401: unauthorized,
    409: () => IToast.show(i18n.t('thirdPartyExistWarning')),
  },
} satisfies Record<string, Refusals>;

/** Says why there is no session. What never got a proper answer isn't blamed on what was typed. */
export function showRefusal(of: keyof typeof refusals, code: number): void {
  const { delay, otherwise, ...byCode }: Refusals = refusals[of];
  const say = code === 200 || code >= 500 ? noAnswer : (byCode[code] ?? otherwise);
  if (say) setTimeout(say, delay);
}
