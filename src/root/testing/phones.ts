import { act, cleanup } from '@testing-library/react';
import { AppDatabase } from '@/app/db/AppDatabase';
import { ble } from '@/device/ble';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { settled } from './fingers';

/** Ends the app as the system does. The phone keeps what was stored by then, and `startApp` starts it again. */
export async function endApp(): Promise<void> {
  await settled();
  await act(() => ble.unPair('the app ends', false));
  cleanup();
  // A database that is opened anew is written first.
  AppDatabase.open();
  thePhone().appEnded();
}

/**
 * Another phone, onto which everything of the one before was copied, its keychain only if it `keepsSecrets`: a backup goes
 * without. The devices around stay as they are.
 */
export function moveToNewPhone(state: Parameters<typeof newPhone>[0] = {}, keepsSecrets = true) {
  const { disk, serviceAddress, state: before } = thePhone();
  const phone = newPhone({}, serviceAddress);
  for (const [name, text] of disk.texts) phone.disk.texts.set(name, text);
  for (const [name, file] of disk.files) phone.disk.files.set(name, file);
  if (keepsSecrets) for (const [name, text] of disk.secrets) phone.disk.secrets.set(name, text);
  phone.set({ ...before, names: crypto.randomUUID().slice(0, 8), ...state });
  return phone;
}
