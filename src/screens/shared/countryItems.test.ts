/*
 * Checks the order and the number of the listed countries under several phone languages.
 * `newPhone` swaps the simulated phone, and the next call of `codes` reads its locale.
 */
import { expect, test } from 'vitest';
import { newPhone } from '../../../sim/testing/phone';
import { i18n, prepareTexts } from '@/i18n/i18n';
import { countryItems, withoutScales } from '@/screens/shared/countryItems';

const codes = (blackList?: string[]) => countryItems(blackList).map(({ value }) => value);

test('countries stand in the order of their names, and scales are sold in all but two', () => {
  expect(codes().slice(0, 3)).toEqual(['AF', 'AX', 'AL']);
  expect(codes()).toHaveLength(241);
  expect(codes().filter((code) => !codes(withoutScales).includes(code))).toEqual(['IR', 'KP']);
});

test('a Chinese Android phone lists countries by their sound', () => {
  newPhone({ locales: ['zh-Hans-CN'] });
  // The Chinese name of China begins with the sound "zh", near the end of the alphabet.
  expect(codes().at(-1)).toBe('CN');
  newPhone({ os: 'ios', locales: ['zh-Hans-CN'] });
  expect(codes().at(-1)).not.toBe('CN');
});

test('countries are listed in traditional Chinese, whose name here is no language tag', async () => {
  newPhone({ locales: ['zh-TW'] });
  await prepareTexts();
  // `Intl.Collator` throws on a malformed tag such as `zhTw`, so the list is only built if the
  // name is translated first.
  expect(i18n.locale).toBe('zhTw');
  expect(codes()).toHaveLength(241);
});
