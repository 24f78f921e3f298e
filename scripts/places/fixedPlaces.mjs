import { withoutAccents } from './cityNames.mjs';

export const ROWS = 563;

/**
 * In the Italian, Spanish and Korean tables some cities have ids that phones may hold already. These are those ids,
 * less 10000, by the English name; of the two Kingstons the first is meant.
 */
const first = { Abidjan: 0, 'Abu Dhabi': 1, Acapulco: 2, Accra: 3 };
const fixed = {
  it: { ...first, Ankara: 22, Belém: 43, Belgrade: 44, Genoa: 167, Geneva: 173, Kingston: 228 },
  es: {
    ...first,
    Ankara: 21,
    Kwajalein: 24,
    Athens: 25,
    Belém: 42,
    Belgrade: 43,
    "Dumont-d'Urville Station": 167,
    'Vostok Station': 173,
    Geneva: 196,
    Kingston: 253,
  },
  ko: { ...first, Geneva: 166, Genoa: 167, 'Green Bay': 173, Kingston: 226 },
};

export const hasFixedPlaces = (language) => language in fixed;

/** Where there is too little room these go, the first first. */
const dispensable =
  `Aberdeen, Abuja, Burnt Pine, Arawa, Alicante, Agra, Atyrau, Aktobe, Aktau, Barnaul, Astrakhan,
  Antalya, Ahmedabad, Austin, Anadyr, Adak, Alofi, Avarua, Antwerp, Basel, Alexandria, Bangui, Banjul, Basseterre,
  Bandar Seri Begawan, Astana, Bamako, Asmara, Apia, Ashgabat, Antananarivo, Troll Station, Rothera Station, Grytviken, Goose Bay, Grand Turk,
  Gold Coast, Goa, Granada, Graz, Ghent, Gaza, Gaborone, Funchal, Flying Fish Cove, Fakaofo, Famagusta, Eucla,
  Danmarkshavn, Dawson Creek, Dawson City, Büsingen, Cambridge Bay, Brades, Broken Hill, Boa Vista, Campo Grande,
  Cuiabá, Chita, Ceuta, Boise, Inuvik, Ittoqqortoormiit, Hanga Roa, Gustavia, Hebron, Hermosillo, Jayapura,
  Jamestown, Iqaluit, George Town`.split(/,\s+/);

/** Further cities that every such table holds. */
const kept = ['Acapulco', 'Green Bay', 'Kingston', 'Tréhet'];

function byCode(one, other) {
  const [a, b] = [one, other].map((name) => withoutAccents(name).toLowerCase());
  return a < b ? -1 : Number(a > b);
}

/** So many of the rows, in their order: further cities fill a gap, and dispensable ones make room. */
function fitted(rows, count, where) {
  const need = ({ en, isFurther }) => {
    if (kept.includes(en)) return Infinity;
    if (isFurther) return -1;
    return dispensable.includes(en) ? dispensable.indexOf(en) : Infinity;
  };
  const leaving = rows.toSorted((a, b) => need(a) - need(b) || 0).slice(0, rows.length - count);
  if (rows.length < count || leaving.some((row) => need(row) === Infinity))
    throw new Error(`${where}: ${count} are wanted of ${rows.map(({ en }) => en).join(', ')}`);
  return rows.filter((row) => !leaving.includes(row));
}

/** The table's rows in their order, each with its id. */
export function withFixedPlaces(language, all) {
  const sortName = ({ en, city }) => {
    if (language === 'ko') return en;
    // It stands before Atenas, out of order.
    return language === 'es' && en === 'Kwajalein' ? 'Ate' : city;
  };
  // In Spanish the Kingston of Norfolk Island is the first of the two.
  const tie = (row) => (language === 'es' ? -1 : 1) * Number(row.isFurther ?? 0);
  const sorted = all.toSorted((a, b) => byCode(sortName(a), sortName(b)) || tie(a) - tie(b));
  // Belfast came last, and has the last id at its place in the alphabet.
  const late = language === 'ko' ? undefined : sorted.find(({ en }) => en === 'Belfast');
  let rest = sorted.filter((row) => row !== late);

  const rows = [];
  for (const [name, place] of Object.entries(fixed[language])) {
    const at = rest.findIndex(({ en }) => en === name);
    rows.push(...fitted(rest.slice(0, at), place - rows.length, `${language} ${name}`), rest[at]);
    rest = rest.slice(at + 1);
  }
  rows.push(...fitted(rest, ROWS - rows.length - (late ? 1 : 0), `${language}, the end`));
  if (late) rows.push(late);
  return sorted
    .filter((row) => rows.includes(row))
    .map((row) => ({ ...row, id: 10000 + rows.indexOf(row) }));
}
