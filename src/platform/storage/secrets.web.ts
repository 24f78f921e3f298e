/*
 * Reading and writing use `ask`, which answers at once, as callers get no promise; removal uses
 * `call`.
 */
import { ask, call } from '../page';

export const secrets = {
  read: (name: string): string | null => ask('Keychain', 'read', name),
  write: (name: string, text: string): void => ask('Keychain', 'write', name, text),
  remove: (name: string): Promise<void> => call('Keychain', 'remove', name),
};
