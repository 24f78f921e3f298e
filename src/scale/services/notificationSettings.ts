import { request, type RequestResult } from '@/app/net/request';

const path = (accountId: string) => `/v2/tarvel/${encodeURIComponent(accountId)}/notifications`;

/** Which notifications the scale's service sends. */
export const getNotificationSettings = (accountId: string): Promise<RequestResult> =>
  request.get(path(accountId), { needToken: true });

export const saveNotificationSettings = (
  accountId: string,
  switches: Record<string, boolean>,
): Promise<RequestResult> => request.put(path(accountId), { body: switches, needToken: true });
