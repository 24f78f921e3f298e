import { fieldsOf } from '@/app/net/fieldsOf';
import { request } from '@/app/net/request';
import { buildSettings } from '@/platform/buildSettings';
import type { Coordinates } from '@/platform/phonePort';
import { addressPart, askBaidu, askGoogle, entriesOf, textOf } from './mapServices';

export interface FoundCity {
  city: string;
  region: string;
  /** From Baidu: its latitude and longitude, as the forecast takes them. */
  query?: string;
  /** From Google, which tells more of it when asked. */
  placeId?: string;
}

export type ChosenCity = Omit<FoundCity, 'region'> & { sessionToken: string };

/** Google counts the keystrokes of one search and its choice as one by this token. Empty after a failure. */
export async function newSessionToken(): Promise<string> {
  const { code, body } = await request.get(`${buildSettings().uuidHost}/api/version4`);
  return code === 200 ? textOf(body).trim() : '';
}

/** Nothing after a failure. Districts and streets are left out: a city's name ends in 市. */
export async function searchBaidu(text: string): Promise<FoundCity[] | undefined> {
  const { result } = await askBaidu('/place/v2/suggestion', { query: text, region: '全国' });
  if (!Array.isArray(result)) return undefined;
  return entriesOf(result)
    .filter(({ name, location }) => textOf(name).endsWith('市') && location)
    .map(({ city, province, location }) => {
      const { lat, lng } = fieldsOf(location);
      return { city: textOf(city), region: textOf(province), query: `${lat},${lng}` };
    });
}

/** Nothing after a failure. */
export async function searchGoogle(
  input: string,
  sessiontoken: string,
): Promise<FoundCity[] | undefined> {
  const query = { input, types: '(cities)', language: 'en', sessiontoken };
  const { predictions } = await askGoogle('/maps/api/place/autocomplete/json', query);
  if (!Array.isArray(predictions)) return undefined;
  return entriesOf(predictions).map((prediction) => {
    const texts = fieldsOf(prediction.structured_formatting);
    return {
      city: textOf(texts.main_text),
      region: textOf(texts.secondary_text),
      placeId: textOf(prediction.place_id),
    };
  });
}

/** Where one of Google's places is. Nothing after a failure. */
export async function positionOfPlace(placeid: string): Promise<Coordinates | undefined> {
  const { result } = await askGoogle('/maps/api/place/details/json', { placeid });
  const { lat, lng } = fieldsOf(fieldsOf(fieldsOf(result).geometry).location);
  return typeof lat === 'number' && typeof lng === 'number'
    ? { latitude: lat, longitude: lng }
    : undefined;
}

/** One of Google's places as the forecast takes it: "New+York,United+States". Nothing after a failure. */
export async function queryOfPlace(
  placeid: string,
  sessiontoken: string,
): Promise<string | undefined> {
  const query = { placeid, language: 'en', fields: 'address_component', sessiontoken };
  const { result } = await askGoogle('/maps/api/place/details/json', query);
  const names = [addressPart(result, 'locality'), addressPart(result, 'country')];
  return names.every(Boolean) ? names.join(',').replaceAll(' ', '+') : undefined;
}
