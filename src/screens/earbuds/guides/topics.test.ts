/*
 * Checks which folder of guides a phone's locale leads to, including the Chinese scripts and the
 * fallback to English.
 */
import { expect, it } from 'vitest';
import { guidePictures } from '@/app/config/pictures';
import { newPhone } from '../../../../sim/testing/phone';
import { getOryneUserGuideImages } from './topics';

it.each([
  ['zh-Hans-HK', 'CHS'],
  ['zh-CN', 'CHS'],
  ['zh-Hant-CN', 'CHT'],
  ['zh-TW', 'CHT'],
  ['zh', 'CHT'],
  ['nl-NL', 'DT'],
  ['el-GR', 'GK'],
  ['sv-SE', 'EN'],
] as const)('a phone in %s shows the guides of %s', (locale, folder) => {
  // Must come first, as the locale is read when the guides are asked for.
  newPhone({ locales: [locale] });
  expect(getOryneUserGuideImages()).toEqual(guidePictures[folder]);
});
