/*
 * Starts the app's database, store and connections in the order they need, signs an account in and
 * answers the store along with signIn, with which a test can change the account later. The store's
 * kept state is awaited before the device and the account are dispatched, so both are set on top
 * of what was restored.
 */
import { setupQueue } from '@/app/calls/queue';
import type { ProductId } from '@/app/config/productIds';
import { AppDatabase } from '@/app/db/AppDatabase';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore, restored } from '@/app/store/createAppStore';
import { credentials } from '@/app/store/credentials';
import { ble } from '@/device/ble';
import { needs } from '@/device/needs';
import { prepareDatabase } from '@/platform/storage/sqlite';
import { forDevice } from '../forDevice';

/** The app without screens, as it is after its start on a phone where someone is signed in. */
export async function openApp(
  accountId: string,
  accessToken: string,
  productId: ProductId | '' = '',
) {
  await prepareDatabase();
  AppDatabase.open();
  Object.assign(needs, forDevice);
  setupQueue(true, true, 0);
  const { store, persistor } = createAppStore();
  await restored(persistor);
  ble.register(store);
  request.register({ ...store, unauthorizedAction: () => () => undefined });
  store.dispatch(AppActions.device.fill({ type: productId }));
  signIn(accountId, accessToken);

  function signIn(account: string, token: string): void {
    // The old session is cleared before the new token is set; the other way round the clearing
    // could take the new token too.
    credentials.clearSession();
    credentials.set('accessToken', token);
    // The session lasts 24 hours from Date.now(), which follows a test's faked clock.
    const expiresTime = Date.now() + 86_400_000;
    const signedIn = { account_id: account, status: 'authorized' as const, lacks: [] };
    store.dispatch(AppActions.account({ ...signedIn, expiresTime }));
  }
  return { ...store, signIn };
}
