/*
 * Plays two of Baidu's map lookups from the simulator's own list of cities: the city at a
 * position, and suggestions for typed text. Both hand their result to `answer`, which checks the
 * key and wraps the result.
 */
import type { Context } from 'hono';
import { cities, cityAt } from '../../cities';
import { outsideKeys } from '../../phone/settings';
import type { Site } from '../Site';

/** Baidu sends JSON as plain text, and refuses with a 200. */
function answer(context: Context, result: unknown) {
  const isKnown = context.req.query('ak') === outsideKeys.baiduKey;
  const body = isKnown ? { status: 0, result } : { status: 200, message: 'APP不存在，AK有误' };
  return context.text(JSON.stringify(body));
}

/** Baidu's names of positions and its suggestions, among which are districts. It knows China only. */
export const area = ({ paths }: Site): void => {
  paths.get('/baidu/geocoder/v2/', (context) => {
    // Where no Chinese city is found, both names are empty and the status is still 0.
    const { name = '', province = '' } = cityAt(context.req.query('location'))?.chinese ?? {};
    return answer(context, { addressComponent: { city: name, province } });
  });

  paths.get('/baidu/place/v2/suggestion', (context) => {
    const typed = context.req.query('query')?.toLowerCase() ?? '';
    const suggestions = cities.flatMap(({ name, chinese, latitude: lat, longitude: lng }) => {
      if (!chinese || ![name.toLowerCase(), chinese.name].some((text) => text.startsWith(typed)))
        return [];
      const place = { city: chinese.name, province: chinese.province, location: { lat, lng } };
      // A match gives two suggestions at the same location, the city and then its district.
      return [chinese.name, chinese.district].map((each) => ({ ...place, name: each }));
    });
    return answer(context, suggestions);
  });
};
