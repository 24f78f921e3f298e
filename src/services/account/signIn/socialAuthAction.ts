import type { RequestResult } from '@/app/net/request';
import { credentials } from '@/app/store/credentials';
import type { SignUpProfile } from '@/app/store/types/cache';
import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';
import { generateAuthToken } from '../generateAuthToken';
import { askForAccount } from './askForAccount';
import { enterAccount } from './enterAccount';
import { loginType, type LoginType } from './loginType';
import { openSession, type SocialService } from './openSession';
import { sendGrant, type Proof } from './sendGrant';
import { showRefusal } from './showRefusal';
import { signInLog } from './signInLog';
import { signInSuccessAction } from './signInSuccessAction';

/** What a sign-in service says of someone. */
interface Introduction {
  proof: Proof;
  /** Only Apple tells it, and only once. */
  name?: Pick<SignUpProfile, 'firstName' | 'lastName'>;
  /** The account service doesn't let in whoever this is. */
  onRefused?: () => void;
}

const socialSignUpResultAction =
  (
    answer: RequestResult,
    type: LoginType,
    service: SocialService,
    name: Introduction['name'],
  ): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    const entered = type === loginType.register ? { ...name } : getState().cache.profile;
    if (await dispatch(openSession(answer, { service }, entered))) await dispatch(enterAccount());
    else showRefusal('socialSignUp', answer.code);
  };

/** Signs in or up with a sign-in service, whose own pages `introduce` shows. */
export const socialAuthAction =
  (
    service: SocialService,
    type: LoginType,
    introduce: () => Promise<Introduction | undefined>,
  ): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    const { session } = credentials;
    let introduction: Introduction | undefined;
    try {
      introduction = await introduce();
    } catch (failure) {
      signInLog.failed(service, failure as Error);
      if ((failure as Error).message === 'jump to login') Toast.show(i18n.t('UnknownUserAlert'));
      return;
    }
    signInLog.ended(service, introduction?.proof, getState().local.env);
    // The pages may stay open for long: by now the person may have signed in another way.
    if (!introduction || session !== credentials.session) return;

    const { proof, name, onRefused } = introduction;
    const isSignIn = type === loginType.login;
    const answer = await (isSignIn ? sendGrant(generateAuthToken, proof) : askForAccount(proof));
    if (!answer) return;
    signInLog.answered(service, answer);
    if (answer.code >= 400 && answer.code < 500) onRefused?.();
    if (isSignIn) await dispatch(signInSuccessAction(answer, { service }));
    else await dispatch(socialSignUpResultAction(answer, type, service, name));
  };
