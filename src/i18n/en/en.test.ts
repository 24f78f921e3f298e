import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { en } from './en';

/** Every text by its path, with the number of its fragments when it is a list. */
function forms(value: unknown, path: string): string[] {
  if (typeof value === 'string') return [path];
  if (!Array.isArray(value))
    return Object.entries(value as object).flatMap(([key, inner]) =>
      forms(inner, path ? `${path}.${key}` : key),
    );
  const groups = value.every(Array.isArray);
  return [`${path}\t${groups ? value.map((group) => group.length).join(' ') : value.length}`];
}

test('every key has the form that screens and translations rely on', () => {
  const { country, cities, ...texts } = en;
  const expected = readFileSync(new URL('./forms.txt', import.meta.url), 'utf8')
    .trim()
    .split('\n');
  expect(forms(texts, '').sort()).toEqual(expected.sort());
  expect(Object.keys(en)).toHaveLength(833);
  expect(Object.keys(country)).toHaveLength(241);
  expect(cities).toHaveLength(563);
});

test('texts that screens rewrite hold the words that are looked for, once', () => {
  const rewritten: [text: string, word: string][] = [
    [en.corvik3TipLabels1, 'Corvik3'],
    [en.step2Label2.join(' '), 'Corvik3'],
    [en.updateUserWeightInfo0, '3 kg (6,5 lbs)'],
    [en.batteryAlert[2], '30'],
    [en.sendWatchToDeviceTip[1], 'Halvo'],
    [en.DATA_MIGRATION_REQUIRE1_Halvo, 'HALVO'],
    [en.DATA_MIGRATION_REQUIRE1_Pemra4, 'PEMRA4'],
  ];
  for (const [text, word] of rewritten) expect(text.split(word), text).toHaveLength(2);
});
