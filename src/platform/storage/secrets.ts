import * as SecureStore from 'expo-secure-store';

/** The app also works for a watch while the phone is locked. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** Texts that only this app may read, kept in the phone's keychain. */
export const secrets = {
  read: (name: string): string | null => SecureStore.getItem(name),
  write: (name: string, text: string): void => SecureStore.setItem(name, text, options),
  remove: (name: string): Promise<void> => SecureStore.deleteItemAsync(name),
};
