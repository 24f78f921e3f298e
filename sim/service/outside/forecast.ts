/*
 * Answers a weather request with the present conditions and a run of days, all worked out from one
 * base warmth and the list of sky codes of the city asked for. The place is tried as a position
 * first, then as an exact name and country.
 */
import { cities, cityAt } from '../../cities';
import { outsideKeys } from '../../phone/settings';
import type { Site } from '../Site';

const DAY_MS = 86_400_000;

/** How much warmer than today each day is. */
const turns = [0, 2, -1, 3, 1];

/** In both scales, as texts. */
const degrees = (field: string, celsius: number) => ({
  [`${field}C`]: String(celsius),
  [`${field}F`]: String(Math.round(celsius * 1.8 + 32)),
});

const failure = (msg: string) => ({ data: { error: [{ msg }] } });

/** The forecast for a position or for "City,Country". An unknown place is an error inside a 200. */
export const area = ({ paths, now }: Site): void => {
  paths.get('/weather/premium/v1/weather.ashx', (context) => {
    const { key, q, num_of_days: days } = context.req.query();
    if (key !== outsideKeys.weatherKey) return context.json(failure('API key is invalid'), 401);
    const city = cityAt(q) ?? cities.find(({ name, country }) => `${name},${country}` === q);
    if (!city) return context.json(failure('Unable to find any matching weather location'));

    // The skies limit the answer: more days than they hold are not made up, and without
    // num_of_days the NaN cuts the list to nothing. With a warmth of 20, day 1 has 22, so 17 to
    // 25.
    const weather = city.skies.slice(0, Number(days)).map((code, day) => {
      const warmth = city.warmth + (turns[day] ?? 0);
      return {
        date: new Date(now() + day * DAY_MS).toISOString().slice(0, 10),
        ...degrees('mintemp', warmth - 5),
        ...degrees('maxtemp', warmth + 3),
        hourly: [{ weatherCode: String(code) }],
      };
    });
    const current = { ...degrees('temp_', city.warmth), weatherCode: String(city.skies[0]) };
    return context.json({ data: { current_condition: [current], weather } });
  });
};
