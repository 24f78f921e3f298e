import { PackageManifest } from '@/app/config/PackageManifest';
import { credentials } from '@/app/store/credentials';
import { SessionOver, signedInId } from '@/app/store/signedIn';
import { buildSettings } from '@/platform/buildSettings';
import { hostInfo } from '@/platform/host';
import { serverSet } from './registration';
import { refreshIsNeeded, refreshToken } from './renewal';
import type { Account, RequestOptions } from './RequestOptions';
import type { Transfer } from './transfer';

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

let userAgent: string | undefined;

function agent(): string {
  if (!userAgent) {
    const { brand, systemName, systemVersion, model } = hostInfo();
    const phone = `${brand}; ${systemName} ${systemVersion}; ${model}`;
    // Some phones have a Chinese name, and a header that holds more than ASCII fails the request.
    userAgent = `Rivanta/${PackageManifest.version} (${phone.replace(/[^ -~]/g, '?')})`;
  }
  return userAgent;
}

/** Fails when the session has ended for which it is needed: what was meant for one account isn't sent as another. */
async function tokenOf(account: Account): Promise<string> {
  const { session } = credentials;
  if (refreshIsNeeded()) await refreshToken();
  const isTheirs = account === true || account === signedInId();
  if (!isTheirs || session !== credentials.session) throw new SessionOver('The session is over');
  return credentials.get('accessToken');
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
    const token = await tokenOf(needToken);
    if (token) all.set('Authorization', `Bearer ${token}`);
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

/** Everything that a request sends, with a token that lives long enough. */
export async function compose(
  method: Method,
  url: string,
  options: RequestOptions,
): Promise<Transfer> {
  const { body } = options;
  const headers = await headersOf(options);
  const { address, service } = addressed(url);
  const request = { method, address, service, headers };
  if (!body) return request;
  if (method === 'GET' || method === 'DELETE')
    return { ...request, address: `${address}?${queryOf(body)}` };
  return { ...request, body: contentOf(body, headers) };
}
