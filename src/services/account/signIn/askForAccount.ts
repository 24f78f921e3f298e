import { fieldsOf } from '@/app/net/fieldsOf';
import { request, type RequestResult } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { accountPath, createAccount } from '../client/accountRequests';
import { generateAuthToken } from '../generateAuthToken';
import { isEntered, profileIn } from '../profile/asLocalProfile';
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
 * proof. One whose profile was entered is older, and the rest of the sign-up would write over that.
 */
export async function askForAccount(proof: Proof): Promise<RequestResult | undefined> {
  const answer = await sendGrant(createAccount, proof);
  if (answer?.code !== 409) return answer;
  const entry = await sendGrant(generateAuthToken, proof);
  const tokens = entry?.code === 200 && asTokenSet(entry.body);
  if (!tokens) return entry && entry.code >= 500 ? entry : answer;
  const told = await profileBehind(tokens.access_token);
  const profile = profileIn(told);
  if (profile && !isEntered(profile)) return entry;
  return told.code >= 500 ? told : answer;
}
