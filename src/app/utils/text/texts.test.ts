import { expect, test } from 'vitest';
import { IMPERIAL, METRIC } from '@/app/config/measurement';
import { describeArc } from '../drawing/arcs';
import { distinct, getReminderID } from '../lists/records';
import { range, rangeList } from '../lists/ranges';
import { uuid } from '../numbers/random';
import { anyToFloat, numToFloat } from '../numbers/rounding';
import { TwoWayMap } from '../TwoWayMap';
import { autoFix, fillDate, timeFormat } from './digits';
import { hexToRGBA } from './hexToRGBA';
import { formatMinutesToHour, minTransform, secTransform } from './minutes';
import { versionRegExp } from './versionRegExp';

test.each([
  ['autoFix', [autoFix(7, 3), autoFix(0, 3), autoFix(123, 2)], ['007', '000', '123']],
  ['fillDate', [fillDate('3'), fillDate(9), fillDate('12')], ['03', '09', 12]],
  ['timeFormat', timeFormat([7, 10, 0]), ['07', '10', '00']],
  ['secTransform', [125, 0, '00:00', null].map(secTransform), ['02:05', '00:00', '00:00', '00:00']],
  [
    'minTransform',
    [minTransform(125), minTransform(0)],
    [
      ['2', '5'],
      ['0', '0'],
    ],
  ],
  ['formatMinutesToHour', formatMinutesToHour(485), '8:05h'],
  ['hexToRGBA', hexToRGBA('#FF8000', 0.3), 'rgba(255, 128, 0, 0.3)'],
  [
    'versionRegExp',
    ['h', 'T', 'X'].map((part) => versionRegExp('A1.7T1.2B4.3H1.0', part)),
    ['1.0', '1.2', 0],
  ],
  [
    'numToFloat',
    [numToFloat(2.25, 1), numToFloat(-2.5, 0), numToFloat(2.29, 1, false)],
    [2.3, -2, 2.2],
  ],
  ['anyToFloat', anyToFloat('37.25', 1), 37.3],
  [
    'range',
    [range(3), range(1, 3), range(0, 10, 4)],
    [
      [0, 1, 2],
      [1, 2],
      [0, 4, 8],
    ],
  ],
  [
    'rangeList',
    [rangeList({ min: 5, max: 15, step: 5 }), rangeList({ isList: true, list: [1, 9] })],
    [
      ['5', '10', '15'],
      ['1', '9'],
    ],
  ],
  ['rangeList without a step', rangeList({ min: 1, max: 5, step: 0 }), []],
  [
    'distinct',
    distinct(
      [
        { id: 1, at: 1 },
        { id: 1, at: 2 },
        { id: 2, at: 3 },
      ],
      'id',
    ).map(({ at }) => at),
    [1, 3],
  ],
  ['getReminderID', [getReminderID([]), getReminderID([{ id: 0 }, { id: 2 }])], [0, 1]],
])('%s', (_, given, expected) => {
  expect(given).toEqual(expected);
});

test('a quarter of a circle', () => {
  const [, x1, y1, , , , , large, , x2, y2] = describeArc(50, 50, 50, 0, 90).split(' ').map(Number);
  expect([x1, y1, x2, y2].map((value) => Math.round(value ?? NaN))).toEqual([100, 50, 50, 0]);
  expect(large).toBe(0);
});

test('a map read both ways', () => {
  const units = new TwoWayMap({ Celsius: METRIC, Fahrenheit: IMPERIAL });
  expect([units.get('Celsius'), units.revGet(IMPERIAL)]).toEqual([METRIC, 'Fahrenheit']);
  expect([units.get('toString'), units.revGet('constructor')]).toEqual([undefined, undefined]);
});

test('identifiers have the form of a version-4 UUID', () => {
  const form = /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/;
  expect(Array.from({ length: 50 }, uuid).every((id) => form.test(id))).toBe(true);
});
