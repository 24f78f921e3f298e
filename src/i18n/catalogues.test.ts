import { readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { en } from './en/en';
import { unlisted } from './en/unlisted';
import { languages } from './languages';
import type { HowItDiffers } from './testing/HowItDiffers';

const differences = import.meta.glob<HowItDiffers>('./testing/differences/*.ts', {
  eager: true,
  import: 'differences',
});

/** Every text or list by its path. */
const entries = (value: unknown, path = ''): [string, unknown][] =>
  typeof value === 'string' || Array.isArray(value)
    ? [[path, value]]
    : Object.entries(value as object).flatMap(([key, inner]) =>
        entries(inner, path ? `${path}.${key}` : key),
      );

/** A path, with the number of its fragments when it is a list. */
function form([path, value]: [string, unknown]): string {
  if (!Array.isArray(value)) return path;
  const groups = value.every(Array.isArray);
  return `${path}\t${groups ? value.map((group) => group.length).join(' ') : value.length}`;
}

const englishForms = readFileSync(new URL('./testing/forms.txt', import.meta.url), 'utf8')
  .trim()
  .split('\n');
const { country: englishCountries, cities: _, ...englishTexts } = en;
const inEnglish = new Map(entries({ ...englishTexts, ...unlisted }));
const whole = (value: unknown) => [value].flat(2).join(' ');
const isSentence = (value: unknown) => /(\b[a-z]{2,}\b[ ,]+){3}/i.test(whole(value));

const all = await Promise.all(
  ['en', ...Object.keys(languages)].map(async (language) => ({
    language,
    ...((await languages[language]?.()) ?? { catalogue: en, unlisted }),
    ...differences[`./testing/differences/${language}.ts`]!,
  })),
);

describe.each(all)('$language', ({ language, catalogue, unlisted: beside, ...differs }) => {
  const { country = {}, cities = [], ...texts } = catalogue;

  test('every key has the form that screens rely on', () => {
    const lacking = differs.lacking.split(/,\s*/).map((key) => key.trim());
    const expected = englishForms.flatMap((line) => {
      const [path = ''] = line.split('\t');
      if (lacking.some((key) => path === key || path.startsWith(`${key}.`))) return [];
      const fragments = differs.fragments?.[path];
      return fragments ? `${path}\t${fragments}` : line;
    });
    expect(entries(texts).map(form).sort()).toEqual(expected.sort());
    expect(Object.keys(catalogue)).toHaveLength(differs.keys);
    expect(Object.keys(beside).sort()).toEqual(Object.keys(unlisted).sort());
    expect(Object.keys(country)).toEqual(Object.keys(englishCountries));
    expect(Object.keys(country)).toHaveLength(241);
    expect(cities).toHaveLength(563);
  });

  test('texts that screens rewrite hold the words that are looked for, once', () => {
    const rewritten: [text: string | undefined, word: string][] = [
      [texts.corvik3TipLabels1, 'Corvik3'],
      [texts.step2Label2?.join(' '), 'Corvik3'],
      [texts.batteryAlert?.[2], '30'],
      [texts.sendWatchToDeviceTip?.[1], 'Halvo'],
      [texts.DATA_MIGRATION_REQUIRE1_Halvo, 'HALVO'],
      [texts.DATA_MIGRATION_REQUIRE1_Pemra4, 'PEMRA4'],
    ];
    for (const [text, word] of rewritten) if (text) expect(text.split(word), text).toHaveLength(2);
    const weight = language === 'en' ? /^\D*3 kg \(6,5 lbs\)/ : /^[^3]*3(?![\d.,])/;
    if (texts.updateUserWeightInfo0) expect(texts.updateUserWeightInfo0).toMatch(weight);
  });

  test('the short names of the days tell them apart', () => {
    for (const days of [texts.weeks, texts.weeksPrompt])
      expect(new Set(days?.map((day) => day.slice(0, 3))).size).toBe(7);
  });

  if (language === 'en') return;
  test('no sentence is left in English', () => {
    const left = entries({ ...texts, ...beside })
      .filter(([path]) => isSentence(inEnglish.get(path)))
      .filter(
        ([path, text]) =>
          whole(text) === whole(inEnglish.get(path)) || differs.script?.test(whole(text)) === false,
      )
      .map(([path]) => path.split('.')[0]);
    expect([...new Set(left)].sort()).toEqual([...(differs.english ?? [])].sort());
  });
});
