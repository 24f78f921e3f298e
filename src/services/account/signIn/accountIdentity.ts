import { fieldsOf } from '@/app/net/fieldsOf';
import { verdictOf, type Verdict } from '@/app/net/verdict';
import { AppActions } from '@/app/store/actions/AppActions';
import { credentials } from '@/app/store/credentials';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { getAccountData, getAuthTokenData } from '../client/accountRequests';

const asText = (value: unknown) => (typeof value === 'string' ? value : '');

/** Asks whose session this is. Without an answer there is no going on, whatever the service says. */
export const fetchAccountIdentityAction = (): StoreOperation<Promise<Verdict | undefined>> =>
  inSession(async (dispatch) => {
    const { code, body } = await getAuthTokenData();
    const { accountId, authorities, authentication } = fieldsOf(body);
    if (code !== 200 || typeof accountId !== 'string' || !accountId) return 'later';
    credentials.set('accountId', accountId);
    const identity = { account_id: accountId, authorities };
    dispatch(AppActions.account({ ...identity, authentication: asText(authentication) }));
    return 'done';
  });

/** Reads the account's address and which sign-in services it is linked to. */
export const fetchAccountDataAction = (): StoreOperation<Promise<Verdict | undefined>> =>
  inSession(async (dispatch, getState) => {
    const answer = await getAccountData(getState().account.account_id);
    if (answer.code !== 200) return verdictOf(answer, 200);
    const { email, facebook, google, twitter } = fieldsOf(answer.body);
    dispatch(AppActions.account({ email: asText(email), facebook, google, twitter }));
    return 'done';
  });
