import { fieldsOf } from '@/app/net/fieldsOf';
import { AppActions } from '@/app/store/actions/AppActions';
import { credentials } from '@/app/store/credentials';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { getAccountData, getAuthTokenData } from '../client/accountRequests';

const asText = (value: unknown) => (typeof value === 'string' ? value : '');

/** Asks whose session this is; answers whether the service said so. */
export const fetchAccountIdentityAction = (): StoreOperation<Promise<boolean | undefined>> =>
  inSession(async (dispatch) => {
    const { code, body } = await getAuthTokenData();
    const { accountId, authorities, authentication } = fieldsOf(body);
    if (code !== 200 || typeof accountId !== 'string' || !accountId) return false;
    credentials.set('accountId', accountId);
    const identity = { account_id: accountId, authorities };
    dispatch(AppActions.account({ ...identity, authentication: asText(authentication) }));
    return true;
  });

/** Reads the account's address and which sign-in services it is linked to. */
export const fetchAccountDataAction = (): StoreOperation<Promise<boolean | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { code, body } = await getAccountData(getState().account.account_id);
    if (code !== 200) return false;
    const { email, facebook, google, twitter } = fieldsOf(body);
    dispatch(AppActions.account({ email: asText(email), facebook, google, twitter }));
    return true;
  });
