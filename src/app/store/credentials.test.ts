import { expect, test } from 'vitest';
import { thePhone } from '../../../sim/testing/phone';
import type { Phone } from '../../../sim/phone/Phone';
import { credentials } from './credentials';

const signOut = () => credentials.clearSession();
const signIn = () => credentials.set('refreshToken', 'new');
const fillDisk = (isFull: boolean) => (phone: Phone) => (phone.disk.isFull = isFull);
const breakRemoval = (phone: Phone) =>
  Object.assign(phone.module('Keychain'), { remove: () => Promise.reject(new Error('Busy')) });

test.each<[string, ((phone: Phone) => unknown)[], string]>([
  ['a sign-in right after a sign-out', [signOut, signIn], 'new'],
  ['a sign-out while removals fail', [breakRemoval, signOut], ''],
  ['a sign-out on a full disk', [fillDisk(true), signOut], ''],
  [
    'a sign-in that overtakes its removal',
    [fillDisk(true), signOut, fillDisk(false), signIn],
    'new',
  ],
])('what the next start finds after %s', async (_, steps, token) => {
  credentials.set('refreshToken', 'old');
  for (const step of steps) step(thePhone());
  await new Promise((resolve) => setTimeout(resolve));
  credentials.forgetCopies();
  expect(credentials.get('refreshToken')).toBe(token);
});
