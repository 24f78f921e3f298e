/*
 * Passes the whole dialog to the page and answers the number it sends back.
 */
import { call } from './page';
import type { SystemDialog } from './phonePort';

export const systemDialog = (dialog: SystemDialog): Promise<number> =>
  call('SystemDialog', 'show', dialog);
