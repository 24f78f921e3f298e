// Writes each language's countries and cities into src/i18n: `node scripts/places/write.mjs`.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { format, resolveConfig } from 'prettier';
import ts from 'typescript';
import { project } from '../prepare.mjs';
import { cityName, table, tagOf } from './cityNames.mjs';
import { hasFixedPlaces, withFixedPlaces } from './fixedPlaces.mjs';

/** England, Scotland and Wales have codes of our own. */
const britain = {
  cs: ['Anglie', 'Skotsko', 'Wales'],
  de: ['England', 'Schottland', 'Wales'],
  el: ['Αγγλία', 'Σκωτία', 'Ουαλία'],
  es: ['Inglaterra', 'Escocia', 'Gales'],
  fr: ['Angleterre', 'Écosse', 'Pays de Galles'],
  he: ['אנגליה', 'סקוטלנד', 'ויילס'],
  it: ['Inghilterra', 'Scozia', 'Galles'],
  ja: ['イングランド', 'スコットランド', 'ウェールズ'],
  ko: ['잉글랜드', '스코틀랜드', '웨일스'],
  nl: ['Engeland', 'Schotland', 'Wales'],
  pl: ['Anglia', 'Szkocja', 'Walia'],
  pt: ['Inglaterra', 'Escócia', 'País de Gales'],
  ru: ['Англия', 'Шотландия', 'Уэльс'],
  th: ['อังกฤษ', 'สกอตแลนด์', 'เวลส์'],
  zh: ['英格兰', '苏格兰', '威尔士'],
  zhTw: ['英格蘭', '蘇格蘭', '威爾斯'],
};
/**
 * The order is that of the names in each row of britain: XS is at index 1 and so takes the second
 * name, Schottland in German.
 */
const ownCodes = ['XE', 'XS', 'XW'];

/** These carry the English table. */
const withoutCities = ['cs', 'el', 'he', 'pl', 'pt'];

/** Countries of the master list that the list of countries lacks, or calls otherwise. */
const otherCodes = {
  'Ivory Coast': 'CI',
  Samoa: 'WS',
  Turkmenistan: 'TM',
  Eritrea: 'ER',
  Paraguay: 'PY',
  Tuvalu: 'TV',
  'Trinidad and Tobago': 'TT',
  'San Marino': 'SM',
  Nauru: 'NR',
};
const northernIreland = { it: 'Irlanda del Nord', es: 'Irlanda del Norte' };

const inTexts = (path) => join(project, 'src/i18n', path);

/**
 * Turns a TypeScript file into JavaScript and imports it from a data URL, which has no folder, so
 * a file read this way cannot import others by relative path.
 */
function read(path) {
  const script = ts.transpile(readFileSync(inTexts(path), 'utf8'), {
    module: ts.ModuleKind.ES2020,
    target: ts.ScriptTarget.ES2020,
  });
  return import(`data:text/javascript,${encodeURIComponent(script)}`);
}

async function write(path, text) {
  const filepath = inTexts(path);
  const whole = `// Written by scripts/places/write.mjs.\n${text}`;
  mkdirSync(dirname(filepath), { recursive: true });
  // The path is passed along so that prettier can tell the language from its ending.
  writeFileSync(filepath, await format(whole, { ...(await resolveConfig(filepath)), filepath }));
}

const { countries } = await read('en/countries.ts');
const { masterList } = await read('cities/masterList.ts');
const codes = Object.keys(countries);
/**
 * A name found in neither list gives undefined, and Intl.DisplayNames then throws a RangeError,
 * which ends the run.
 */
const codeOf = (name) => otherCodes[name] ?? codes.find((code) => countries[code] === name);

function citiesIn(language, countryName) {
  const rows = masterList.map(([en, country, timezone]) => ({
    en,
    city: cityName(language, en, timezone),
    country: (en === 'Belfast' && northernIreland[language]) || countryName(codeOf(country)),
    timezone,
  }));
  // Here ids follow the alphabet from 10000 up, so a city added or renamed shifts the ids after
  // it. Languages with fixed places get theirs from withFixedPlaces instead.
  if (!hasFixedPlaces(language)) {
    const { compare } = new Intl.Collator(tagOf(language));
    return rows
      .sort((a, b) => compare(a.city, b.city))
      .map((row, at) => ({ ...row, id: 10000 + at }));
  }
  // An empty or absent name in the table falls back to the English one.
  const further = table('further.txt').map(({ en, country, timezone, ...names }) => ({
    en,
    city: names[language] || en,
    country: countryName(country),
    timezone,
    isFurther: true,
  }));
  return withFixedPlaces(language, [...rows, ...further]);
}

for (const [language, own] of Object.entries(britain)) {
  // Plain pt stands for Brazilian Portuguese in the locale data, so Portugal's is asked for by its
  // full tag.
  const tag = language === 'pt' ? 'pt-PT' : tagOf(language);
  const regions = new Intl.DisplayNames(tag, { type: 'region' });
  // For codes other than our three indexOf gives -1, and own[-1] is undefined, so the name comes
  // from the locale data.
  const countryName = (code) => own[ownCodes.indexOf(code)] ?? regions.of(code);
  const names = Object.fromEntries(codes.map((code) => [code, countryName(code)]));
  await write(`${language}/countries.ts`, `export const countries = ${JSON.stringify(names)};`);
  // The countries are written before this point, so these languages still get their own country
  // names.
  if (withoutCities.includes(language)) continue;

  // From here on a city is a plain list, and cityTable receives the values by position: city,
  // country, time zone, id.
  const rows = citiesIn(language, countryName).map((row) => [
    row.city,
    row.country,
    row.timezone,
    row.id,
  ]);
  await write(
    `${language}/cities.ts`,
    `import { cityTable } from '../cities/cityTable';

    export const ${language}Cities = cityTable(${JSON.stringify(rows)}${language === 'ko' ? ', { letters: false }' : ''});`,
  );
}
