import { listen } from './page';

export const onLink = (listener: (link: string) => void): (() => void) =>
  listen('App', 'link', listener);
