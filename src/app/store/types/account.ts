import type { PickedPicture, SignUpProfile } from './cache';
import type { Goals } from './local';
import type { PairingBody } from './WearableDevice';

/**
 * What the phone doesn't have of the account yet, or the service of what a sign-up entered. Only the person can make good
 * the profile that an unfinished sign-up still asks for.
 */
export type Lack =
  | 'identity'
  | 'settings'
  | 'links'
  | 'profile'
  | 'products'
  | 'devices'
  | 'goals'
  | 'firstPage'
  | 'picture'
  | 'scaleProfile'
  | 'registrations'
  | 'signUp';

export interface AccountState {
  status: 'Unauthorized' | 'authorized';
  /** When the access token ends, in ms since the epoch; -1 while unset. */
  expiresTime: number;
  /** The service was asked to delete it, and the answer didn't come. */
  mayBeDeleted?: boolean;
  isThirdParty: boolean;
  account_id: string;
  lacks: Lack[];
  /** What a sign-up entered, from when the account exists until the service has it. */
  entered?: Partial<SignUpProfile>;
  picture?: PickedPicture | null;
  /** What was set while the account's goals are lacking. Those count. */
  goals?: Partial<Goals>;
  /**
   * How pairings ended, until the service agrees: it has to be told of the device, or to forget it. By name, since a watch
   * that is gone tells its id no more.
   */
  pairings?: Record<string, PairingBody | 'dropped'>;
  authorities?: unknown;
  authentication?: string;
  email?: string;
  facebook?: unknown;
  google?: unknown;
  twitter?: unknown;
}
