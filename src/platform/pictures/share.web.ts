/*
 * Passes the options to the page and answers with its result.
 */
import { call } from '../page';
import type { ShareOptions, ShareResult } from '../phonePort';

export const openShareSheet = (options: ShareOptions): Promise<ShareResult> =>
  call('Share', 'open', options);
