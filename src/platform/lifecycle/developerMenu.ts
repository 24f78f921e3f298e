import { DevSettings } from 'react-native';

/** Adds an entry to the menu that a phone shows to developers; released apps have none. */
export function onDeveloperMenu(title: string, listener: () => void): () => void {
  DevSettings.addMenuItem(title, listener);
  return () => DevSettings.addMenuItem(title, () => {});
}
