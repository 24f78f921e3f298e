import type { RequestResult } from './RequestOptions';
import { within } from './within';

const TIMEOUT = 30_000;
const FAILED: RequestResult = { code: 514, message: 'Timeout.' };
const headers = {
  Accept: 'application/json',
  'Content-Type': 'application/json',
  'cache-control': 'no-store',
};

async function read(url: string, expected: number): Promise<RequestResult> {
  try {
    const response = await fetch(url, { headers });
    const code = response.status;
    return code === expected ? { code, body: await response.json() } : { code };
  } catch {
    return FAILED;
  }
}

/** Asks other people's services, who learn nothing of the app and its account. Any failure is a 514. */
export const ICustomRequest = {
  get: (url: string, expected: number): Promise<RequestResult> =>
    within(TIMEOUT, read(url, expected), FAILED),
};
