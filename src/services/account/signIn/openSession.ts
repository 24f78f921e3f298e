import { IOT_DEVICES } from '@/app/config/categories';
import type { RequestResult } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { credentials } from '@/app/store/credentials';
import { accountStart } from '@/app/store/slices/account';
import type { Lack } from '@/app/store/types/account';
import type { SignUpProfile } from '@/app/store/types/cache';
import type { StoreOperation } from '@/app/store/types/RootState';
import {
  accountMigrationRemoveMigrationInfo,
  accountMigrationSetFacebookLogin,
} from '../migration/migrationInfo';
import { asTokenSet, storeTokens } from '../tokenSet';

export type SocialService = 'google' | 'twitter' | 'facebook' | 'apple';

/** How someone proved who they are. */
export type SignedInBy = { email: string; password: string } | { service: SocialService };

/** What is left of someone whose tokens were lost isn't the next person's, but the alias that a sign-up entered is. */
const dropFormerAccount =
  (isSignUp: boolean): StoreOperation =>
  (dispatch, getState) => {
    const { pseudonym } = getState().iot.tarvel.extraProfile;
    dispatch(AppActions.logout());
    if (isSignUp && getState().local.deviceCategory === IOT_DEVICES)
      dispatch(AppActions.tarvelExtraProfile({ pseudonym }));
  };

/** The profile is what is entered now. The account may be an old one all the same, which owns devices and has goals. */
const lacksOfNew: Lack[] = [...accountStart().lacks.filter((lack) => lack !== 'profile'), 'signUp'];

/**
 * Begins the session whose token set the service answered, of a sign-up with what was entered before; answers false when
 * it is no such answer.
 */
export const openSession =
  (
    answer: RequestResult,
    by: SignedInBy,
    entered?: Partial<SignUpProfile>,
  ): StoreOperation<Promise<boolean>> =>
  async (dispatch, getState) => {
    const tokens = answer.code === 200 && asTokenSet(answer.body);
    if (!tokens) return false;
    const typed = 'email' in by ? by : { email: '', password: '' };
    await accountMigrationRemoveMigrationInfo().catch(() => {});
    if ('service' in by && by.service === 'facebook')
      await accountMigrationSetFacebookLogin(answer).catch(() => {});

    const { account, cache } = getState();
    // An account that the service couldn't name yet is signed in to: its sign-up goes on.
    const isLeft = !account.account_id && !!typed.email && account.email === typed.email;
    const signUp = entered ?? (isLeft ? account.entered : undefined);
    if (account.account_id) dispatch(dropFormerAccount(!!entered));
    else credentials.clearSession();
    credentials.set('password', typed.password);
    dispatch(
      AppActions.account({
        status: 'authorized',
        ...storeTokens(tokens),
        isThirdParty: 'service' in by,
        email: typed.email,
        lacks: signUp ? lacksOfNew : accountStart().lacks,
        entered: signUp,
        picture: signUp && (cache.avatar ?? (isLeft ? account.picture : null)),
      }),
    );
    return true;
  };
