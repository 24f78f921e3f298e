import { fieldsOf } from '@/app/net/fieldsOf';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';
import { getAccountData, getAuthTokenData } from '../client/accountRequests';
import { unauthorizedAction } from '../signOut';

const asText = (value: unknown) => (typeof value === 'string' ? value : '');

/** A connection that broke off is worth a second try: without an identity the sign-in was for nothing. */
async function readIdentity() {
  const answer = await getAuthTokenData();
  return answer.code === 512 ? getAuthTokenData() : answer;
}

/** Asks whose session this is. A session that belongs to nobody ends here. */
export const fetchAccountIdentityAction = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch) => {
    const { code, body } = await readIdentity();
    const { accountId, authorities, authentication } = fieldsOf(body);
    if (code === 200 && typeof accountId === 'string' && accountId) {
      const identity = { account_id: accountId, authorities };
      dispatch(AppActions.account({ ...identity, authentication: asText(authentication) }));
      return;
    }
    await dispatch(unauthorizedAction());
    if (code >= 500) Toast.show(i18n.t('outLineAlert'));
  });

/** Reads the account's address and which sign-in services it is linked to. */
export const fetchAccountDataAction = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { code, body } = await getAccountData(getState().account.account_id);
    if (code !== 200) return;
    const { email, facebook, google, twitter } = fieldsOf(body);
    dispatch(AppActions.account({ email: asText(email), facebook, google, twitter }));
  });
