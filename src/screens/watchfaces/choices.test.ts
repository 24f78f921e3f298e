// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { presetsOf } from '@/app/config/watchfaces';
import type { ProductId } from '@/app/config/productIds';
import { hubEntries, hubLanguageCode } from './WFHome/hub';
import { pemraRows } from './WFSelect/presets';

test.each<[ProductId, boolean, string, string]>([
  ['halvo', true, '', 'creations store'],
  ['halvo', false, '', 'creations store'],
  ['corvik3', true, 'X_V1.1.17_Y', 'creations'],
  ['corvik3', true, 'X_V1.1.9_Y', ''],
  ['corvik3', true, 'X_V1.2.3_Y', ''],
  ['corvik3', true, 'V1.1.20', ''],
  ['tamsa', true, 'X_V1.1.20_Y', ''],
  ['tamsa', false, 'X_V1.1.20_Y', 'creations'],
  ['virell', true, '', 'picture'],
  ['virell', false, '', ''],
  ['virellPlus', true, '', 'info'],
])('the hub of a %s (linked: %s, firmware "%s") has "%s"', (type, isConnect, firmware, shown) => {
  const entries = hubEntries({
    device: { type, isConnect },
    deviceStorage: [{ type, id: '', name: '', mac: '', uuid: null }],
    firmwareInformation: firmware,
  });
  const names = Object.entries(entries).flatMap(([name, isShown]) => (isShown ? [name] : []));
  expect(names.join(' ')).toBe(shown);
});

test('Chinese is told apart by its script first, then by its country', () => {
  const tags = ['zh-Hans-HK', 'zh-CN', 'zh-Hant-CN', 'zh-TW', 'zh', 'ko-KR'];
  expect(tags.map(hubLanguageCode)).toEqual(['zh', 'zh', 'zh_tw', 'zh_tw', 'zh_tw', 'ko']);
});

test("a Pemra's lying faces stand alone and its upright ones in pairs, with the clock that it shows", () => {
  const rows = pemraRows(presetsOf('pemra4', false)).map((row) =>
    row.map(({ id }) => id).join('+'),
  );
  expect(rows.join(' ')).toBe(
    '1 2 4 5 9 11 13 16 17 1001+1002 1004+1005 1006+1007 1009+1011 1013+1016 1017',
  );
  expect(presetsOf('pemra4hr', true)).toHaveLength(31);
  expect(presetsOf('pemra4hr', true)[0]).not.toEqual(presetsOf('pemra4hr', false)[0]);
});
