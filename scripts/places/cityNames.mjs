import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);

/** What the world's locale data calls a language. */
export const tagOf = (language) => (language === 'zhTw' ? 'zh-Hant' : language);

export const withoutAccents = (name) => name.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

/** The rows of a table beside this file, each a record by the words of its first line. */
export function table(file) {
  const [head, ...rows] = readFileSync(new URL(file, import.meta.url), 'utf8')
    .trim()
    .split('\n')
    .map((line) => line.split('|'));
  return rows.map((row) => Object.fromEntries(head.map((column, at) => [column, row[at]])));
}

const latin = table('latin.txt');
const otherScripts = table('otherScripts.txt');

/** The locale data knows a zone by its oldest name, as Node's own does. */
const oldestName = (timeZone) =>
  new Intl.DateTimeFormat('en', { timeZone }).resolvedOptions().timeZone;

function cityOfZone(language, id) {
  const tag = tagOf(language);
  const { zone } = require(`cldr-dates-full/main/${tag}/timeZoneNames.json`).main[tag].dates
    .timeZoneNames;
  const found = id.split('/').reduce((within, step) => within?.[step], zone);
  // Some names say where they may be broken, which nobody types.
  return found?.exemplarCity?.replaceAll('\u00ad', '');
}

const letters = (name = '') =>
  withoutAccents(name)
    .replace(/[^a-z]/gi, '')
    .toLowerCase();

/** A city's name: ours where we wrote one, else that of the zone that is called after it. */
export function cityName(language, city, timezone) {
  const isLatin = language in latin[0];
  const written = (isLatin ? latin : otherScripts).find(({ en }) => en === city);
  if (written?.[language]) return written[language];
  const zone = oldestName(timezone);
  const called = [cityOfZone('en', zone), zone.split('/').at(-1)].map(letters);
  const known = called.includes(letters(city)) ? cityOfZone(language, zone) : undefined;
  if (!known && !isLatin) throw new Error(`${city} has no name in ${language}`);
  return known ?? city;
}
