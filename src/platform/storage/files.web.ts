/*
 * Both operations go to the page's "Files" module, with names and paths unchanged.
 */
import { call } from '../page';

export const appendToFile = (name: string, text: string): Promise<void> =>
  call('Files', 'append', name, text);

export const deleteFile = (path: string): Promise<void> => call('Files', 'delete', path);
