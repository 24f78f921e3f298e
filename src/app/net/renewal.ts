import { FileLogger } from '@/app/log/FileLogger';
import { needs } from '@/app/needs';
import { AppActions } from '@/app/store/actions/AppActions';
import { credentials } from '@/app/store/credentials';
import { buildSettings } from '@/platform/buildSettings';
import { hostOS } from '@/platform/host';
import { fieldsOf } from './fieldsOf';
import { registration, serverSet } from './registration';
import { within } from './within';

const THREE_HOURS = 10_800_000;
/** So long requests wait for a renewal. */
const PATIENCE = 30_000;
/** So long its answer still counts: the service has replaced the token that was sent, whenever it says so. */
const LATEST = 600_000;

/** Whether the access token ends soon, or its end isn't known. */
export const refreshIsNeeded = (): boolean =>
  registration().getState().account.expiresTime - Date.now() <= THREE_HOURS;

interface Renewal {
  sent: string;
  done: Promise<void>;
}

let running: Renewal | undefined;

/**
 * Renews the token set; never fails. Whoever asks while a renewal runs waits for that one: the service replaces a
 * refresh token when it is used, and a second use would end the session.
 */
export function refreshToken(): Promise<void> {
  const held = credentials.read('refreshToken');
  // A keychain that can't be read now may hold a good token.
  if (held === undefined) return Promise.resolve();
  // Without a token the session has just ended, maybe by the running renewal itself.
  if (running && (held === running.sent || !held)) return running.done;
  const renewed = renew(held).finally(() => running === mine && (running = undefined));
  const mine: Renewal = { sent: held, done: within(PATIENCE, renewed, undefined) };
  running = mine;
  return mine.done;
}

async function renew(sent: string): Promise<void> {
  const { dispatch, unauthorizedAction } = registration();
  try {
    if (!sent) {
      await dispatch(unauthorizedAction());
      return;
    }
    const grant = {
      client_id: buildSettings().clientId[hostOS()][serverSet()],
      grant_type: 'refresh_token',
      refresh_token: sent,
    } as const;
    const { code, body } = await needs.generateAuthToken(grant, null, LATEST);
    // The session ended, or another began, while the service was asked.
    if (credentials.get('refreshToken') !== sent) return;

    const { access_token, refresh_token, expires_in } = fieldsOf(body);
    if (code === 401) {
      FileLogger.log('Refresh token is expired --- Logout');
      await dispatch(unauthorizedAction());
    } else if (
      code === 200 &&
      typeof access_token === 'string' &&
      typeof refresh_token === 'string' &&
      typeof expires_in === 'number'
    ) {
      const expiresTime = Date.now() + 1000 * expires_in;
      FileLogger.log('token is refreshed- will expires at ', String(expiresTime));
      credentials.set('refreshToken', refresh_token);
      credentials.set('accessToken', access_token);
      // Whose session is renewed has an account.
      dispatch(AppActions.account({ status: 'authorized', expiresTime, mayBeDeleted: false }));
    } else FileLogger.log('Refresh token failed');
  } catch (failure) {
    FileLogger.log(`error: ${(failure as Error).message}`);
  }
}
