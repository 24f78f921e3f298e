import { call, listen } from './page';

export const onLink = (listener: (link: string) => void): (() => void) =>
  listen('App', 'link', listener);

export const openOutside = (link: string): Promise<boolean> =>
  call('Links', 'open', link).then(
    () => true,
    () => false,
  );
