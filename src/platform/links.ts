import { Linking } from 'react-native';

/** The link with which the phone began the app, if it did so with one. */
export const startLink = (): Promise<string | null> => Linking.getInitialURL();

/** Hears the links that are opened while the app runs; answers the way to stop. */
export function onLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Hands a link to the browser or the app that it belongs to; answers whether there is one. */
export const openOutside = (link: string): Promise<boolean> =>
  Linking.openURL(link).then(
    () => true,
    () => false,
  );
