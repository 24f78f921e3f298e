import { IOT_DEVICES } from '@/app/config/categories';
import type { RequestResult } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { credentials } from '@/app/store/credentials';
import type { StoreOperation } from '@/app/store/types/RootState';
import {
  accountMigrationRemoveMigrationInfo,
  accountMigrationSetFacebookLogin,
} from '../migration/migrationInfo';
import { asTokenSet, storeTokens } from '../tokenSet';

export type SocialService = 'google' | 'twitter' | 'facebook' | 'apple';

/** How someone proved who they are. */
export type SignedInBy = { email: string; password: string } | { service: SocialService };

/** What is left of someone whose tokens were lost isn't the next person's, but what a sign-up has just entered is. */
const dropFormerAccount = (): StoreOperation => (dispatch, getState) => {
  const { cache, iot, control } = getState();
  dispatch(AppActions.logout());
  if (!control.isNewUser) return;
  dispatch(AppActions.isNewUser(true));
  dispatch(AppActions.cacheProfile(cache.profile));
  dispatch(AppActions.cacheUnit(cache.unit));
  dispatch(AppActions.cacheAvatar(cache.avatar));
  const { pseudonym } = iot.tarvel.extraProfile;
  if (getState().local.deviceCategory === IOT_DEVICES)
    dispatch(AppActions.tarvelExtraProfile({ pseudonym }));
};

/** Begins the session whose token set the service answered; answers false when it is no such answer. */
export const openSession =
  (answer: RequestResult, by: SignedInBy): StoreOperation<Promise<boolean>> =>
  async (dispatch, getState) => {
    const tokens = answer.code === 200 && asTokenSet(answer.body);
    if (!tokens) return false;
    const typed = 'email' in by ? by : { email: '', password: '' };
    await accountMigrationRemoveMigrationInfo().catch(() => {});
    if ('service' in by && by.service === 'facebook')
      await accountMigrationSetFacebookLogin(answer).catch(() => {});

    if (getState().account.account_id) dispatch(dropFormerAccount());
    else credentials.clearSession();
    credentials.set('password', typed.password);
    dispatch(
      AppActions.account({
        status: 'authorized',
        ...storeTokens(tokens),
        isThirdParty: 'service' in by,
        email: typed.email,
        settingsRestored: false,
      }),
    );
    return true;
  };
