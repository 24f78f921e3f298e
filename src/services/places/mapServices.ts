import { AppConstants } from '@/app/config/AppConstants';
import { fieldsOf } from '@/app/net/fieldsOf';
import { request } from '@/app/net/request';
import { buildSettings } from '@/platform/buildSettings';

type Query = Record<string, string>;
type Fields = Record<string, unknown>;

/** Baidu sends its JSON as plain text. */
function parsed(body: unknown): Fields {
  try {
    return fieldsOf(typeof body === 'string' ? JSON.parse(body) : body);
  } catch {
    return {};
  }
}

/** The query goes into the address, where the request log masks the keys. No fields after a failure. */
async function ask(address: string, query: Query, timeout?: number): Promise<Fields> {
  const pairs = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  const { code, body } = await request.get(`${address}?${pairs.join('&')}`, { timeout });
  return code === 200 ? parsed(body) : {};
}

export const askGoogle = (path: string, query: Query, timeout?: number): Promise<Fields> =>
  ask(buildSettings().googleMapsHost + path, { ...query, key: AppConstants.GOOGLEAK }, timeout);

export const askBaidu = (path: string, query: Query, timeout?: number): Promise<Fields> =>
  ask(
    buildSettings().baiduMapsHost + path,
    { ...query, output: 'json', ak: AppConstants.BAIDUAK },
    timeout,
  );

/** The entries of what should be a list. */
export const entriesOf = (list: unknown): Fields[] =>
  Array.isArray(list) ? list.map(fieldsOf) : [];

export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/** What Google calls the part of an address that is of this type; empty without one. */
export const addressPart = (place: unknown, type: string): string =>
  textOf(
    entriesOf(fieldsOf(place).address_components).find(
      ({ types }) => Array.isArray(types) && types.includes(type),
    )?.long_name,
  );
