import { fieldsOf } from '@/app/net/fieldsOf';
import { request, type RequestResult } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { accountPath, createAccount } from '../client/accountRequests';
import { generateAuthToken } from '../generateAuthToken';
import { asTokenSet } from '../tokenSet';
import { sendGrant, type Proof } from './sendGrant';

/** The answer to a read of the account's profile, with a token that no session holds yet. */
async function profileBehind(accessToken: string): Promise<RequestResult> {
  const options = {
    headers: { Authorization: `Bearer ${accessToken}` },
    loading: AppActions.loading,
  };
  const identity = await request.get(accountPath('whoami'), options);
  if (identity.code !== 200) return identity;
  return request.get(accountPath(String(fieldsOf(identity.body).accountId), '/profile'), options);
}

/**
 * Asks for a new account. Where one exists since a sign-up that was never finished, its owner enters it with the same
 * proof. One that has a profile is older, and the rest of the sign-up would write over that.
 */
export async function askForAccount(proof: Proof): Promise<RequestResult | undefined> {
  const answer = await sendGrant(createAccount, proof);
  if (answer?.code !== 409) return answer;
  const entry = await sendGrant(generateAuthToken, proof);
  const tokens = entry?.code === 200 && asTokenSet(entry.body);
  if (!tokens) return entry && entry.code >= 500 ? entry : answer;
  const profile = await profileBehind(tokens.access_token);
  if (profile.code === 204) return entry;
  return profile.code >= 500 ? profile : answer;
}
