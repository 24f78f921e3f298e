/*
 * Keeps texts in the page's "KeyValue" module. `keyValue` relies on a refused change rejecting
 * here.
 */
import { call } from '../page';

export const texts = {
  getItem: (key: string): Promise<string | null> => call('KeyValue', 'getItem', key),
  setItem: (key: string, text: string): Promise<void> => call('KeyValue', 'setItem', key, text),
  removeItem: (key: string): Promise<void> => call('KeyValue', 'removeItem', key),
};
