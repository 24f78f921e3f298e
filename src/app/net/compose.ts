import { PackageManifest } from '@/app/config/PackageManifest';
import { credentials } from '@/app/store/credentials';
import { buildSettings } from '@/platform/buildSettings';
import { hostInfo } from '@/platform/host';
import { serverSet } from './registration';
import { refreshIsNeeded, refreshToken } from './renewal';
import type { RequestOptions } from './RequestOptions';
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
      const { session } = credentials;
      await refreshToken();
      // What was meant for one account isn't sent with the token of the next.
      const mine = session === credentials.session ? credentials.get('accessToken') : '';
      all.set('Authorization', `Bearer ${mine}`);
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
