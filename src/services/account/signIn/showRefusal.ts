import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';

type Text = () => string;

interface Refusals {
  /** In ms: what covers the screen while the service is asked has to go first. */
  delay: number;
  [code: number]: Text;
  otherwise: Text;
}

const noAnswer = () => i18n.t('outLineAlert');
const unknownUser = () => i18n.t('UnknownUserAlert');
const unauthorized = () => 'unauthorized request';

const refusals = {
  emailSignIn: { delay: 500, otherwise: () => i18n.t('Invalid user or password') },
  socialSignIn: { delay: 500, otherwise: unknownUser },
  emailSignUp: {
    delay: 100,
    401: unauthorized,
    409: () => i18n.t('emailExists'),
    otherwise: noAnswer,
  },
  socialSignUp: {
    delay: 1000,
    400: unknownUser,
    401: unauthorized,
    409: () => i18n.t('thirdPartyExistWarning'),
    otherwise: noAnswer,
  },
} satisfies Record<string, Refusals>;

/** Says why there is no session. What never got a proper answer isn't blamed on what was typed. */
export function showRefusal(of: keyof typeof refusals, code: number): void {
  const { delay, otherwise, ...texts }: Refusals = refusals[of];
  const text = code === 200 || code >= 500 ? noAnswer : (texts[code] ?? otherwise);
  setTimeout(() => Toast.show(text()), delay);
}
