/*
 * Asks the page about the network and hears its changes; a question that fails counts as
 * connected.
 */
import { call, listen } from './page';

export const hasNetwork = (): Promise<boolean> =>
  call<boolean>('Network', 'isConnected').catch(() => true);

export const onNetwork = (listener: (isThere: boolean) => void): (() => void) =>
  listen('Network', 'change', listener);
