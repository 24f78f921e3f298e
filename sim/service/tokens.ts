export type ServerSetName = 'preproduction' | 'production';

type Kind = 'access' | 'refresh';

export interface TokenSet {
  access_token: string;
  refresh_token: string;
  /** Seconds. */
  expires_in: number;
}

const WEEK = 7 * 86_400;

/** What a token says. It says all, so that a phone stays signed in when the simulator is started again. */
export interface Claim {
  set: string;
  kind: Kind;
  account: string;
  /** In ms; 0 for a refresh token, which has no end of its own. */
  ends: number;
}

const write = ({ set, kind, account, ends }: Claim, mark: string) =>
  [set, kind, account, ends, mark].join('.');

export function readToken(token: string): Claim | undefined {
  const [set, kind, account, ends, mark] = token.split('.');
  if (!set || !account || !mark || (kind !== 'access' && kind !== 'refresh')) return undefined;
  return { set, kind, account, ends: Number(ends) };
}

/** A token set as the service gives it out at a sign-in. No two may have the same mark. */
export const tokenSet = (
  set: ServerSetName,
  account: string,
  now: number,
  mark: string,
): TokenSet => ({
  access_token: write({ set, kind: 'access', account, ends: now + WEEK * 1000 }, mark),
  refresh_token: write({ set, kind: 'refresh', account, ends: 0 }, mark),
  expires_in: WEEK,
});
