import { expect, test } from 'vitest';
import { i18n } from '@/i18n/i18n';
import { newPhone } from '../../../sim/testing/phone';
import { AppConstants } from './AppConstants';
import { emailTestReg } from './emailTestReg';
import { ImperialRange, MetricRange } from './heights';

test('what differs between phones is that of the phone at hand', () => {
  const seen = (['android', 'ios'] as const).map((os) => {
    newPhone({ os, locales: ['fr-FR', 'en-GB'] });
    return [AppConstants.client_id[1], AppConstants.model, AppConstants.locale()];
  });
  expect(seen).toEqual([
    ['1000000000000000002', 'Brell 9', 'fr-FR'],
    ['1000000000000000004', 'iPhone 15', 'fr-FR'],
  ]);
  expect(AppConstants.url.community[0]).toMatch(/\/community\/v2\/develop\/index\.html$/);
});

test('before the app has set itself up, nothing is dispatched', () => {
  expect(AppConstants.control.dispatch({ type: 'LOGOUT' })).toBeNull();
});

test('a model without a row has none', () => {
  expect(AppConstants.devices['dashel9']).toBeUndefined();
  expect(AppConstants.devices.corvik4.source).toBe(AppConstants.devices.corvik3.source);
});

test('every country has a name', () => {
  const { countryList, countryInPinyin } = AppConstants;
  expect([countryList.length, countryInPinyin.length]).toEqual([241, 238]);
  expect([...countryList].sort()).toEqual(Object.keys(i18n.t('country')).sort());
});

test('heights to choose from', () => {
  expect([MetricRange[0], MetricRange.at(-1)]).toEqual([
    { value: 80, label: '80' },
    { value: 220, label: '220' },
  ]);
  expect([ImperialRange[0], ImperialRange.at(-1)]).toEqual([
    { value: 36, label: '3,0' },
    { value: 107, label: '8,11' },
  ]);
});

test.each([
  ['jo.doe+watch@mail.example.com', true],
  ["o'neil,jo/`x`@a-b.ch", true],
  ['jo@example.museums', false],
  ['jo@example', false],
  ['jo doe@example.com', false],
  ['@example.com', false],
])('%s is an address: %s', (address, valid) => {
  expect(emailTestReg.test(address)).toBe(valid);
});
