/*
 * Answers from the shared list of cities: it names a position, suggests cities for typed text and
 * gives the details of a suggestion. One check of the key stands before these routes. The place id
 * ties the last two together, as it is worked out anew from the city's name each time and nothing
 * is stored between requests.
 */
import { cities, cityAt, type City } from '../../cities';
import { outsideKeys } from '../../phone/settings';
import type { Site } from '../Site';

const MAPS = '/google/maps/api';

/**
 * Splits accented letters and drops the marks, so "Zürich" and "zurich" compare as equal.
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
const idOf = ({ name }: City) => `place-${plain(name).replaceAll(' ', '-')}`;

const addressOf = ({ name, region, country }: City) => ({
  address_components: [
    { long_name: name, types: ['locality', 'political'] },
    { long_name: region, types: ['administrative_area_level_1', 'political'] },
    { long_name: country, types: ['country', 'political'] },
  ],
});

const found = (list: string, entries: object[]) => ({
  status: entries.length > 0 ? 'OK' : 'ZERO_RESULTS',
  [list]: entries,
});

/** Google's names of positions and its search for cities. It refuses with a 200 too, which is all the region probe asks. */
export const area = ({ paths }: Site): void => {
  // Has to be registered before the routes below, since Hono runs handlers in that order.
  paths.use(`${MAPS}/*`, async (context, next) => {
    if (context.req.query('key') === outsideKeys.googleKey) return next();
    return context.json({ status: 'REQUEST_DENIED', results: [], predictions: [] });
  });

  paths.get(`${MAPS}/geocode/json`, (context) => {
    const city = cityAt(context.req.query('latlng'));
    return context.json(found('results', city ? [addressOf(city)] : []));
  });

  paths.get(`${MAPS}/place/autocomplete/json`, (context) => {
    const typed = plain(context.req.query('input') ?? '').trim();
    // The space before both texts ties the match to the start of a word: "york" finds "New York",
    // "ork" doesn't. Empty input fits every city, so the first five come back.
    const predictions = cities
      .filter(({ name }) => ` ${plain(name)}`.includes(` ${typed}`))
      .slice(0, 5)
      .map((city) => ({
        place_id: idOf(city),
        structured_formatting: { main_text: city.name, secondary_text: city.country },
      }));
    return context.json(found('predictions', predictions));
  });

  paths.get(`${MAPS}/place/details/json`, (context) => {
    const city = cities.find((each) => idOf(each) === context.req.query('placeid'));
    if (!city) return context.json({ status: 'NOT_FOUND' });
    const geometry = { location: { lat: city.latitude, lng: city.longitude } };
    return context.json({ status: 'OK', result: { ...addressOf(city), geometry } });
  });

  // With which the app names a search.
  paths.get('/uuid/api/version4', (context) => context.text(`${crypto.randomUUID()}\r\n`));
};
