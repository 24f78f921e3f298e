import type { MeasurementSystem } from '@/app/config/measurement';
import type { PickedPicture, SignUpProfile } from './cache';
import type { Goals } from './local';
import type { TarvelState } from './tarvel';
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
  | 'unit'
  | 'signUp';

/** What the service has yet to be told of someone. */
export interface Untold {
  /** What a sign-up entered, from when the account exists until the service has it. */
  entered?: Partial<SignUpProfile>;
  picture?: PickedPicture | null;
  /** The system in which height and weight are to be. */
  unit?: MeasurementSystem;
  /** As they were set, here or on the watch. Where the account's are lacking, these count. */
  goals?: Partial<Goals>;
  /**
   * How pairings ended, until the service agrees: it has to be told of the device, or to forget it. By name, since a watch
   * that is gone tells its id no more.
   */
  pairings?: Record<string, PairingBody | 'dropped'>;
  /** What a sign-up entered for the scale. */
  scaleProfile?: TarvelState['extraProfile'];
}

export interface AccountState extends Omit<Untold, 'scaleProfile' | 'unit'> {
  status: 'Unauthorized' | 'authorized';
  /** When the access token ends, in ms since the epoch; -1 while unset. */
  expiresTime: number;
  /** The service was asked to delete it, and the answer didn't come. */
  mayBeDeleted?: boolean;
  isThirdParty: boolean;
  account_id: string;
  lacks: Lack[];
  authorities?: unknown;
  authentication?: string;
  email?: string;
  facebook?: unknown;
  google?: unknown;
  twitter?: unknown;
}
