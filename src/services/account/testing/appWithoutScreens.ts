import type { ReactElement } from 'react';
import { AppDatabase } from '@/app/db/AppDatabase';
import { NavigationHelper, type RouteEntry } from '@/app/navigation/NavigationHelper';
import { needs } from '@/app/needs';
import { request } from '@/app/net/request';
import { createAppStore } from '@/app/store/createAppStore';
import { credentials } from '@/app/store/credentials';
import { ble } from '@/device/ble';
import { prepareDatabase } from '@/platform/storage/sqlite';
import { toasts } from '@/ui/overlays/layers';
import { generateAuthToken } from '../generateAuthToken';
import { unauthorizedAction } from '../signOut';

const pages =
  'Register Login Logon DeviceCategorySelection SelectGoals SelectDevice DeviceSelect SelectEarPhone Main OryneOTAMain IoTMain SetupByRole';

await prepareDatabase();

/** The app as far as store operations see it: a store, pages by name, and what it said. */
export function appWithoutScreens() {
  // What the app of the test before still waits for isn't this one's.
  credentials.session += 1;
  credentials.forgetCopies();
  AppDatabase.open();
  needs.generateAuthToken = generateAuthToken;
  const { store, persistor } = createAppStore();
  let routes: RouteEntry[] = [{ name: 'Launch', key: 'Launch' }];
  const opened: string[] = [];
  NavigationHelper.registerStackNavigator(
    'App',
    Object.fromEntries(pages.split(' ').map((name) => [name, true])),
    {
      getRootState: () => ({ routes }) as never,
      resetRoot: (state) => {
        routes = state.routes as RouteEntry[];
        opened.push(routes.at(-1)?.name ?? '');
      },
    },
  );
  request.register({ ...store, unauthorizedAction });
  ble.register(store);

  const said: string[] = [];
  let newest = toasts.shown().at(-1)?.key ?? 0;
  const stopListening = toasts.watch(() => {
    const latest = toasts.shown().at(-1);
    if (!latest || latest.key <= newest) return;
    newest = latest.key;
    said.push((latest.element as ReactElement<{ text: string }>).props.text);
  });
  return {
    ...store,
    persistor,
    /** The pages that were opened, the latest last. */
    opened,
    /** The pages that the back key leads through, the one on top last. */
    stack: () => routes.map(({ name }) => name),
    route: () => routes.at(-1),
    /** The short messages, the latest last. */
    said,
    end: stopListening,
  };
}
