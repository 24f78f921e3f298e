/*
 * Leaves the appending to the page, which gets the name first, then the text.
 */
import { call } from './page';

export const appendToFile = (name: string, text: string): Promise<void> =>
  call('Files', 'append', name, text);
