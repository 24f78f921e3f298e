export type SocialService = 'google' | 'twitter' | 'facebook' | 'apple';

export interface SocialAccount {
  firstName: string;
  lastName: string;
  email: string;
}

/** Whose accounts at the sign-in services this phone knows. */
export const socialAccounts: SocialAccount[] = [
  { firstName: 'Lea', lastName: 'Favre', email: 'lea@example.com' },
  { firstName: 'Sam', lastName: 'Keller', email: 'sam@example.com' },
];

const MARK = 'proof-of-';

/** With this a sign-in service vouches for someone. */
export const socialToken = (service: SocialService, { email }: SocialAccount): string =>
  MARK + btoa(JSON.stringify([service, email]));

/** Whom a token of the service vouches for. */
export function vouchedFor(service: string, token: string): SocialAccount | undefined {
  return socialAccounts.find((account) => token === socialToken(service as SocialService, account));
}
