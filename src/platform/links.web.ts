/*
 * Gets links from the page and hands them to it.
 */
import { call, listen } from './page';

export const startLink = (): Promise<string | null> => call('App', 'startLink');

export const onLink = (listener: (link: string) => void) => listen('App', 'link', listener);

/**
 * What the page answers doesn't matter, only whether the call succeeds: any failure becomes false.
 */
export const openOutside = (link: string): Promise<boolean> =>
  call('Links', 'open', link).then(
    () => true,
    () => false,
  );
