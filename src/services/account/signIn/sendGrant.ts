import { AppConstants } from '@/app/config/AppConstants';
import { serverSet } from '@/app/net/registration';
import type { RequestResult } from '@/app/net/request';
import type { Grant } from '../generateAuthToken';

type Proof = Grant extends infer Each
  ? Each extends Grant
    ? Omit<Each, 'client_id'>
    : never
  : never;

let sending = false;

/** Asks for a session with what proves who someone is. One at a time: a second press while one waits is answered nothing. */
export async function sendGrant(
  ask: (grant: Grant) => Promise<RequestResult>,
  proof: Proof,
): Promise<RequestResult | undefined> {
  if (sending) return undefined;
  sending = true;
  try {
    return await ask({ client_id: AppConstants.client_id[serverSet()], ...proof } as Grant);
  } finally {
    sending = false;
  }
}

export type { Proof };
