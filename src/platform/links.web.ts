import { call, listen } from './page';

export function onLink(listener: (link: string) => void): () => void {
  call<string | null>('App', 'initialLink')
    .then((link) => link && listener(link))
    .catch(() => {});
  return listen('App', 'link', listener);
}

export const openOutside = (link: string): Promise<boolean> =>
  call('Links', 'open', link).then(
    () => true,
    () => false,
  );
