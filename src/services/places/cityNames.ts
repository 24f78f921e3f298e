/*
 * Turns a position into the name of its city, by asking Baidu or Google. Both functions give
 * NO_CITY when the answer fails or holds no name, so callers get a string that isn't empty.
 */
import { FileLogger } from '@/app/log/FileLogger';
import { fieldsOf } from '@/app/net/fieldsOf';
import { addressPart, askBaidu, askGoogle, entriesOf, textOf } from './mapServices';

/** The name of a place that nobody could name. */
export const NO_CITY = ' ';

const LIMIT_MS = 5000;

export async function getCityByBaidu(latitude: number, longitude: number): Promise<string> {
  const location = `${latitude},${longitude}`;
  const { result } = await askBaidu('/geocoder/v2/', { location }, LIMIT_MS);
  const city = textOf(fieldsOf(fieldsOf(result).addressComponent).city) || NO_CITY;
  FileLogger.log('weatherAction[getCityByBaidu]', city);
  return city;
}

/** Outside any town, the name of the region. */
export async function getCityByGoogle(
  latitude: number,
  longitude: number,
  language = 'en',
): Promise<string> {
  const query = { latlng: `${latitude}, ${longitude}`, language };
  const { status, results } = await askGoogle('/maps/api/geocode/json', query, LIMIT_MS);
  // Over the limit there is no place to read, and both lookups below come out empty.
  const [place] = status === 'OVER_QUERY_LIMIT' ? [] : entriesOf(results);
  // addressPart gives an empty string for a missing part, so `||` is needed where `??` would stop
  // at it.
  const city =
    addressPart(place, 'locality') || addressPart(place, 'administrative_area_level_1') || NO_CITY;
  FileLogger.log('weatherAction[getCityByGoogle]', city);
  return city;
}
