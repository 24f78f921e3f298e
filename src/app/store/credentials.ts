import { FileLogger } from '@/app/log/FileLogger';
import { secrets } from '@/platform/storage/secrets';

export type Credential =
  /** Whose session it is, for when the stored state is lost. */
  | 'accountId'
  | 'accessToken'
  | 'refreshToken'
  | 'password'
  | 'scaleWifiPassword'
  | 'stationWifiPassword'
  | 'scaleKeys'
  /** Whose sign-in the phone holds there. */
  | 'LINK_strava'
  | 'LINK_googleFit'
  /** Whose weigh-ins went there last and what they chose, or 'yes' where it isn't known whose. */
  | 'appleHealth';

const ofTheSession = [
  'accountId',
  'accessToken',
  'refreshToken',
  'password',
  'scaleWifiPassword',
  'stationWifiPassword',
] as const;

const held = new Map<Credential, string>();

function write(name: Credential, text: string): boolean {
  try {
    secrets.write(name, text);
    return true;
  } catch (failure) {
    // As on a full disk. The service has replaced the old tokens: the session goes on with the copies.
    FileLogger.log(`The keychain refused ${name}`, failure);
    return false;
  }
}

/** A keychain that takes nothing more still gives things up. */
async function remove(name: Credential): Promise<void> {
  await secrets.remove(name);
  const newer = held.get(name);
  if (newer) write(name, newer);
}

/** Tokens, passwords and keys: in the phone's keychain, with a copy in memory that answers at once. */
export const credentials = {
  /** Another number for each signed-in person: work that began for one can tell that it is too late. */
  session: 0,

  /** The empty text when there is none, or none to be had now. */
  get: (name: Credential): string => credentials.read(name) ?? '',

  /** The empty text when there is none; nothing when the keychain can't be read. */
  read(name: Credential): string | undefined {
    const copy = held.get(name);
    if (copy !== undefined) return copy;
    try {
      const text = secrets.read(name) ?? '';
      held.set(name, text);
      return text;
    } catch {
      // Until the phone was unlocked once, its keychain is closed: the next question may be answered.
      return undefined;
    }
  },

  /**
   * Whether the session may be that account's. The name beside it is empty until the service has said whose it is; an app
   * that noted none had a session and a state of one account.
   */
  belongTo(accountId: string): boolean {
    try {
      const noted = secrets.read('accountId');
      if (noted === null) credentials.set('accountId', accountId);
      return noted === null || noted === accountId;
    } catch {
      return true;
    }
  },

  set(name: Credential, text: string): void {
    held.set(name, text);
    // To forget is to write the empty text: a removal takes its time, and would hit what is written next.
    if (!write(name, text) && !text) remove(name).catch(() => {});
  },

  /** Forgets what belongs to the signed-in person. */
  clearSession(): void {
    credentials.session += 1;
    for (const name of ofTheSession) credentials.set(name, '');
  },

  /** Reads everything anew at the next use, as after a start of the app. */
  forgetCopies(): void {
    held.clear();
  },
};
