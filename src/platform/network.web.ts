import { call, listen } from './page';

export const hasNetwork = (): Promise<boolean> => call('Network', 'isConnected');

export const onNetwork = (listener: (isThere: boolean) => void): (() => void) =>
  listen('Network', 'change', listener);
