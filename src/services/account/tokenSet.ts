import { fieldsOf } from '@/app/net/fieldsOf';
import { credentials } from '@/app/store/credentials';

/** What the service gives out at a sign-in. */
export interface TokenSet {
  access_token: string;
  refresh_token: string;
  /** Seconds from the answer. */
  expires_in: number;
}

/** The token set that an answer holds, if it is one. */
export function asTokenSet(answer: unknown): TokenSet | undefined {
  const { access_token, refresh_token, expires_in } = fieldsOf(answer);
  return typeof access_token === 'string' &&
    typeof refresh_token === 'string' &&
    typeof expires_in === 'number'
    ? { access_token, refresh_token, expires_in }
    : undefined;
}

/** Locks the tokens away; answers what the store may know of them. */
export function storeTokens({ access_token, refresh_token, expires_in }: TokenSet) {
  credentials.set('refreshToken', refresh_token);
  credentials.set('accessToken', access_token);
  return { expiresTime: Date.now() + 1000 * expires_in };
}
