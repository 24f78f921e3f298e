import { act, render } from '@testing-library/react';
import { AppDatabase } from '@/app/db/AppDatabase';
import { readLaterScreens } from '@/app/navigation/laterScreen';
import { credentials } from '@/app/store/credentials';
import { keyValue } from '@/platform/storage/keyValue';
import { prepareDatabase } from '@/platform/storage/sqlite';
import { atRest } from '../../../sim/testing/atRest';
import { start } from '../start';
import { found, settled } from './fingers';

// Every page draws at once, however long this machine takes to read its code.
await readLaterScreens();

/** Starts the whole app on the test's phone, and waits until it shows that and has done what it does at its start. */
export async function startApp(shows: string | RegExp = 'SETTINGS'): Promise<void> {
  credentials.forgetCopies();
  keyValue.forgetCopies();
  await prepareDatabase();
  AppDatabase.open();
  // Android's start brings timers of its own, with which Node's fetch can't work.
  const timers = { setTimeout, setInterval, clearTimeout, clearInterval };
  const App = start();
  Object.assign(globalThis, timers);
  render(<App />);
  await atRest(1, act);
  await found(shows);
  await settled();
}
