import { afterEach, expect, test } from 'vitest';
import { newPhone } from '../../sim/testing/phone';
import { deCities } from './de/cities';
import { texts as German } from './de/texts';
import { i18n, prepareTexts } from './i18n';
import { chooseLanguage, languages } from './languages';

const loadGerman = languages.de!;

afterEach(async () => {
  languages.de = loadGerman;
  newPhone();
  await prepareTexts();
});

const speak = (...locales: string[]) => {
  newPhone({ locales });
  return prepareTexts();
};

test('a text comes from the chosen language, and from English where that has none', async () => {
  await speak('de-CH', 'fr-CH');
  expect(i18n.locale).toBe('de');
  expect(i18n.t('CANCEL')).toBe('ABBRECHEN');
  expect(i18n.t('buyNow')).toBe('Buy now');
  expect(i18n.t('nextPage')).toBe('Nächste Seite');
  expect(i18n.t('enumerable.units.fluid')).toEqual({ METRIC: 'L', IMPERIAL: 'oz' });
  expect(i18n.t('enumerable.units')).toBe(German.enumerable?.units);
  expect(i18n.t('cities')).toBe(deCities);
});

test('keys hold blanks and slashes; only dots lead into a map', () => {
  const format: string = i18n.t('enumerable.dateFormat.MM/DD/YY');
  expect(format).toBe('MM/DD/YY');
  expect(i18n.t('STORED IN MY WATCH')).toEqual(['STORED IN MY', 'WATCH']);
  expect(i18n.t('country').XE).toBe('England');
  // @ts-expect-error: no such unit
  expect(i18n.t('enumerable.units.speed')).toBe('--');
  expect(i18n.t('errorCamera')).toBe('The camera could not be opened');
});

test('a watch that reports its second city by name gets the id of the language in use', async () => {
  expect(i18n.timezone.get('Geneva')).toBe('10167');
  expect(i18n.timezone.get('Atlantis')).toBeUndefined();
  await speak('de');
  expect(deCities.find(({ id }) => id === i18n.timezone.get('Genf'))?.timezone).toBe(
    'Europe/Zurich',
  );
  expect(i18n.timezone.get('Geneva')).toBe('10167');
});

test('the app speaks English when the file of a language cannot be loaded', async () => {
  languages.de = () => Promise.reject(new Error('offline'));
  await speak('de');
  expect(i18n.locale).toBe('en');
  expect(i18n.t('CANCEL')).toBe('CANCEL');
});

test.each([
  [['sv-SE', 'nb-NO'], 'en'],
  [['sv-SE', 'fr-CA', 'de-DE'], 'fr'],
  [['en-GB', 'de-DE'], 'en'],
  [['zh-CN'], 'zh'],
  [['zh-Hans-SG'], 'zh'],
  [['zh-TW'], 'zhTw'],
  [['zh-Hant-MO'], 'zhTw'],
  [[], 'en'],
])('a phone set to %j gets %s', (preferred, language) => {
  expect(chooseLanguage(preferred, ['en', 'de', 'fr', 'zh', 'zhTw'])).toBe(language);
});
