/*
 * Passes on the page's state events just as they come, with no filter on their names.
 */
import { listen } from '../page';
import type { AppStateName } from '../phonePort';

export const onAppState = (listener: (state: AppStateName) => void): (() => void) =>
  listen('App', 'state', listener);
