import { request } from '@/app/net/request';
import type { RequestResult } from '@/app/net/RequestOptions';

/** The account's scales. */
export const getPairedTarvels = (accountId: string): Promise<RequestResult> =>
  request.get(`/v2/tarvel/${encodeURIComponent(accountId)}/devices`, { needToken: true });
