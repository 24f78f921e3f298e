/*
 * Starts the app's database and store on what the phone already holds, without signing anybody in,
 * and answers the store once its kept state has been restored.
 */
import { AppDatabase } from '@/app/db/AppDatabase';
import { request } from '@/app/net/request';
import { createAppStore, type AppStore } from '@/app/store/createAppStore';
import { credentials } from '@/app/store/credentials';
import { stateStore } from '@/app/store/stateStore';
import { prepareDatabase } from '@/platform/sqlite';

/** An app without screens, started on the phone as the test left it. */
export async function startedApp(): Promise<AppStore> {
  credentials.session += 1;
  credentials.forgetCopies();
  await prepareDatabase();
  AppDatabase.open();
  const { store, persistor } = createAppStore();
  stateStore.register(store);
  request.register({ ...store, unauthorizedAction: () => () => {} });
  await new Promise<void>((resolve) => {
    const look = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(look);
    // Restoring may have ended before the subscription, and then no further change would call
    // look. Resolving twice does no harm.
    look();
  });
  return store;
}
