import { PackageManifest } from '@/app/config/PackageManifest';
import { credentials } from '@/app/store/credentials';
import { buildSettings } from '@/platform/buildSettings';
import { hostInfo } from '@/platform/host';
import { register, registration, serverSet } from './registration';
import { logFetch } from './logFetch';
import { refreshIsNeeded, refreshToken } from './renewal';
import type { RequestOptions, RequestResult } from './RequestOptions';
import { transfer, type Transfer } from './transfer';

export { NO_CACHE, RELY_CACHE, type RequestOptions, type RequestResult } from './RequestOptions';

const TIMEOUT = 30_000;

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

let userAgent: string | undefined;

function agent(): string {
  const { brand, systemName, systemVersion, model } = hostInfo();
  const phone = `${brand}; ${systemName} ${systemVersion}; ${model}`;
  return (userAgent ??= `Rivanta/${PackageManifest.version} (${phone})`);
}

async function headersOf({ headers = {}, needToken }: RequestOptions): Promise<Headers> {
  const all = new Headers({
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'User-Agent': agent(),
    'cache-control': 'no-store',
  });
  for (const [name, value] of Object.entries(headers)) all.set(name, value);
  if (needToken) {
    const held = credentials.get('accessToken');
    if (held) all.set('Authorization', `Bearer ${held}`);
    if (refreshIsNeeded()) {
      await refreshToken();
      all.set('Authorization', `Bearer ${credentials.get('accessToken')}`);
    }
  }
  return all;
}

const queryOf = (body: object) =>
  Object.entries(body)
    .map((pair) => pair.map((part) => encodeURIComponent(String(part))).join('='))
    .join('&');

/** Where a request goes: a complete address stays as it is, a path belongs to the selected service. */
function addressed(url: string): Pick<Transfer, 'address' | 'service'> {
  if (/^https?:\/\//.test(url)) return { address: url };
  const service = buildSettings().apiHost[serverSet()];
  return { service, address: `${service}${url.startsWith('/') ? '' : '/'}${url}` };
}

function contentOf(body: object, headers: Headers): string | FormData {
  // The client names the boundary of a form, which a type set by hand lacks.
  if (body instanceof FormData) headers.delete('Content-Type');
  return headers.get('Content-Type') === 'application/json'
    ? JSON.stringify(body)
    : (body as FormData);
}

async function answer(
  method: Method,
  url: string,
  options: RequestOptions,
): Promise<RequestResult> {
  const { body, timeout = TIMEOUT } = options;
  const headers = await headersOf(options);
  const { address, service } = addressed(url);
  const request: Transfer = { method, address, service, headers };
  if (body && (method === 'GET' || method === 'DELETE')) request.address += `?${queryOf(body)}`;
  else if (body) request.body = contentOf(body, headers);
  return transfer(request, timeout);
}

const operation =
  (method: Method) =>
  async (url: string, options: RequestOptions = {}): Promise<RequestResult> => {
    const { loading, cancel } = options;
    const { dispatch } = registration();
    if (loading) dispatch(loading(1));
    const result = await answer(method, url, options).catch(({ message }: Error) => ({
      code: 599,
      message,
    }));
    if (loading) dispatch(loading(-1));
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
