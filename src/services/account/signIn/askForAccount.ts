import type { RequestResult } from '@/app/net/request';
import { createAccount } from '../client/accountRequests';
import { generateAuthToken } from '../generateAuthToken';
import { sendGrant, type Proof } from './sendGrant';

/** Whose sign-up never got an answer. The service may have made the account all the same. */
let unanswered: string | undefined;

const applicant = (proof: Proof) =>
  proof.grant_type === 'password' ? proof.username : proof.grant_type;

/** Asks for a new account. Where one exists since a sign-up that got no answer, its owner enters it with the same proof. */
export async function askForAccount(proof: Proof): Promise<RequestResult | undefined> {
  const answer = await sendGrant(createAccount, proof);
  if (answer?.code === 409 && unanswered === applicant(proof)) {
    const entry = await sendGrant(generateAuthToken, proof);
    return entry?.code === 401 ? answer : entry;
  }
  if (answer) unanswered = answer.code >= 500 ? applicant(proof) : undefined;
  return answer;
}
