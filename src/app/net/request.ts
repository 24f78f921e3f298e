import { SessionOver } from '@/app/store/signedIn';
import { whileLoading } from '@/app/store/whileLoading';
import { throughCache } from './answerCache';
import { compose, type Method } from './compose';
import { logFetch } from './logFetch';
import { register } from './registration';
import { refreshIsNeeded, refreshToken } from './renewal';
import { NO_CACHE, type RequestOptions, type RequestResult } from './RequestOptions';
import { transfer } from './transfer';

export { NO_CACHE, RELY_CACHE, type RequestOptions, type RequestResult } from './RequestOptions';

const TIMEOUT = 30_000;

async function answer(
  method: Method,
  url: string,
  options: RequestOptions,
): Promise<RequestResult> {
  const { timeout = TIMEOUT, cache = NO_CACHE } = options;
  const composed = await compose(method, url, options);
  const send = () => transfer(composed, timeout);
  const mayBeKept = method === 'GET' && cache !== NO_CACHE;
  return mayBeKept ? throughCache(composed.address, { ...options, cache }, send) : send();
}

const operation =
  (method: Method) =>
  async (url: string, options: RequestOptions = {}): Promise<RequestResult> => {
    const { loading, cancel } = options;
    const send = () =>
      answer(method, url, options).catch((failure: Error) => ({
        code: failure instanceof SessionOver ? 401 : 599,
        message: failure.message,
      }));
    const result = await (loading ? whileLoading(send, { counter: loading }) : send());
    if (cancel?.status) throw new Error('cancel the request.');
    return result;
  };

/**
 * The way to the maker's services, and to others by their complete address. Every call completes with a result,
 * whatever the network or the service does; it fails only when its caller cancelled it.
 */
export const request = {
  /** Hands over the store; once, before the first request. */
  register,
  get: logFetch('get', operation('GET')),
  post: logFetch('post', operation('POST')),
  put: logFetch('put', operation('PUT')),
  del: logFetch('del', operation('DELETE')),
  refreshIsNeeded,
  refreshToken,
};
