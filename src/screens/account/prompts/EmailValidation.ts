import { emailTestReg } from '@/app/config/emailTestReg';
import { fieldsOf } from '@/app/net/fieldsOf';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import { credentials } from '@/app/store/credentials';
import { stateStore } from '@/app/store/stateStore';
import { equalDays } from '@/app/utils/dates/comparing';
import { i18n } from '@/i18n/i18n';
import { systemDialog } from '@/platform/dialog';
import {
  changeAccountEmail,
  checkEmailConfirmation,
  emailConfirmationRequest,
} from '@/services/account/client/accountRequests';
import { localProfileAction } from '@/services/account/profile/profileActions';
import { askText } from '@/ui/alerts/askText';
import { Toast } from '@/ui/overlays/Toast';
import { AppRating } from './AppRating';

/** Asks or does one thing; answers what comes next. The end says whether there is good news. */
type Step = () => Promise<Next>;
type Next = Step | 'good' | 'bad';

const texts = () => i18n.t('emailValidation');

/** Answers whether the second of two buttons was pressed. */
async function isSecond(message: string, ...buttons: string[]): Promise<boolean> {
  return (await systemDialog({ title: texts().title, message, buttons, mustAnswer: true })) === 1;
}

/** A step of its own, so that nobody is told what became of a request of the person before. */
const tell =
  (next: Next, message: string, title?: string): Step =>
  async () => {
    await systemDialog({ title, message, buttons: [texts().ok], mustAnswer: true });
    return next;
  };

const sentTo = (email: string) => texts().sent.join(` ${email} `);

/** The ways to a confirmed address, for whoever got no mail at the one they gave. */
function steps(email: string, accountId: string) {
  const { no, yes, validationEmail, changeEmail, cancel, ok } = texts();

  const ask: Step = async () =>
    (await isSecond(`${texts().receive} ${email}?`, no, yes)) ? send : askForChange;

  const askForChange: Step = async () =>
    (await isSecond(texts().change, no, yes)) ? enter : askHowToGoOn;

  const askHowToGoOn: Step = async () =>
    (await isSecond(texts().continue, changeEmail, validationEmail)) ? send : enter;

  const send: Step = async () => {
    const { code } = await emailConfirmationRequest({ email });
    return code === 204 ? tell('good', sentTo(email)) : tell('bad', texts().errorReceive);
  };

  const enter: Step = async () => {
    const field = { keyboardType: 'email-address', autoCapitalize: 'none' } as const;
    const question = { title: changeEmail, message: texts().enter, cancel, ok, field };
    const typed = await askText(question);
    if (typed === undefined) return askHowToGoOn;
    if (emailTestReg.test(typed)) return change(typed);
    Toast.show(i18n.t('emailError'));
    return enter;
  };

  const change =
    (next: string): Step =>
    async () => {
      const { code } = await changeAccountEmail(accountId, { email: next });
      if (code === 204) return keep(next);
      return tell(enter, code === 409 ? i18n.t('thirdPartyExistWarning') : texts().errorChange);
    };

  const keep =
    (next: string): Step =>
    async () => {
      stateStore.dispatch(localProfileAction({ email: next }));
      stateStore.dispatch(AppActions.account({ email: next }));
      await AppStorage.setStorage({ email: next });
      return tell('good', sentTo(next), changeEmail);
    };

  return ask;
}

let isOpen = false;

/** Asks step by step, for as long as the same person is signed in. */
async function follow(first: Step, session: number): Promise<boolean> {
  let next: Next = first;
  isOpen = true;
  try {
    while (typeof next === 'function' && session === credentials.session) next = await next();
  } finally {
    isOpen = false;
  }
  return next === 'good';
}

/** Once a day, makes sure that mails reach the account's owner. */
export async function EmailValidation(email: string, accountId: string): Promise<void> {
  const { session } = credentials;
  const last = (await AppStorage.getStorage())?.lastCheckEmailTime;
  if (last && equalDays(new Date(last)) === 0) return;
  const { code, body } = await checkEmailConfirmation(email);
  if (session !== credentials.session) return;
  await AppStorage.setStorage({ lastCheckEmailTime: Date.now() });
  if (code >= 500) return;
  const isConfirmed = fieldsOf(body).confirmed === true;
  if (isConfirmed || (!isOpen && (await follow(steps(email, accountId), session))))
    await AppRating();
}
