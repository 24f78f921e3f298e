import type { RequestResult } from './RequestOptions';
import { serviceAway } from './serviceAway';
import { within } from './within';

const NETWORK_FAILED: RequestResult = { code: 512, message: 'Network request failed' };
const TIMED_OUT: RequestResult = { code: 514, message: 'Network request timeout' };

/** The request of one transfer, ready to be sent. */
export interface Transfer {
  method: string;
  address: string;
  headers: Headers;
  body?: string | FormData;
  /** The address under which the selected service answers; absent for other people's services. */
  service?: string;
}

/** Sends a request. Whatever happens is a result; after the time limit a late answer is ignored. */
export async function transfer(request: Transfer, timeout: number): Promise<RequestResult> {
  const result = await within(timeout, exchange(request), TIMED_OUT);
  if (request.service) serviceAway.set(result === NETWORK_FAILED || result === TIMED_OUT);
  return result;
}

async function exchange({ address, service, ...init }: Transfer): Promise<RequestResult> {
  // An unreachable host is another kind of error on each platform.
  const response = await fetch(address, init).catch(() => undefined);
  if (!response) return NETWORK_FAILED;
  try {
    const type = response.headers.get('Content-Type') ?? '';
    if (service && type.startsWith('text/html') && isElsewhere(response.url, service))
      return NETWORK_FAILED;
    const isJson = type.startsWith('application/json');
    const body: unknown = isJson ? await response.json() : await response.text();
    return { code: response.status, body };
  } catch (failure) {
    return { code: 599, message: (failure as Error).message };
  }
}

/** A public network that wants a sign-in first sends the phone to a page of its own. */
const isElsewhere = (answered: string, service: string) =>
  answered !== '' && !answered.startsWith(service);
