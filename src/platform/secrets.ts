import * as SecureStore from 'expo-secure-store';

/** Texts that only this app may read, kept in the phone's keychain. */
export const secrets = {
  read: (name: string): string | null => SecureStore.getItem(name),
  write: (name: string, text: string): void => SecureStore.setItem(name, text),
  remove: (name: string): Promise<void> => SecureStore.deleteItemAsync(name),
};
