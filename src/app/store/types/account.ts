export interface AccountState {
  status: 'Unauthorized' | 'authorized';
  /** When the access token ends, in ms since the epoch; -1 while unset. */
  expiresTime: number;
  isThirdParty: boolean;
  account_id: string;
  /** The settings kept for this account are back in the store; only then may a sign-out keep them again. */
  settingsRestored: boolean;
  authorities?: unknown;
  authentication?: string;
  email?: string;
  facebook?: unknown;
  google?: unknown;
  twitter?: unknown;
}
