import { Linking } from 'react-native';

/** Hears the links that open the app, the one that started it included; answers the way to stop. */
export function onLink(listener: (link: string) => void): () => void {
  Linking.getInitialURL()
    .then((link) => {
      if (link) listener(link);
    })
    .catch(() => {});
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Hands a link to the browser or the app that it belongs to; answers whether there is one. */
export const openOutside = (link: string): Promise<boolean> =>
  Linking.openURL(link).then(
    () => true,
    () => false,
  );
