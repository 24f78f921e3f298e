import { expect, test } from 'vitest';
import { IMPERIAL, METRIC } from '@/app/config/measurement';
import { convertValueByUnit, UNIT_TYPE } from './conversion';
import { convertHeightMtoI } from './bodyMeasures';
import { convertUnitToConstants } from './systems';
import { convertValueFormat } from './texts';

const { LENGTH, QUALITY, DISTANCE, TEMPERATIRE } = UNIT_TYPE;

test.each([
  [170, LENGTH, 67],
  [75, QUALITY, 165],
  [10, DISTANCE, 6],
  [37, TEMPERATIRE, 99],
  ['37', TEMPERATIRE, 99],
  [0, TEMPERATIRE, 0],
  [null, LENGTH, 0],
])('%s of type %i is %i in imperial units', (value, type, expected) => {
  expect(convertValueByUnit({ value, type, needFloat: false, unit: IMPERIAL })).toBe(expected);
});

test('fractions are kept on request, and equal systems change nothing', () => {
  const temperature = { value: 37, type: TEMPERATIRE, unit: IMPERIAL };
  expect(convertValueByUnit(temperature)).toBeCloseTo(98.6);
  expect(convertValueByUnit({ value: 67, type: LENGTH, needFloat: false, preunit: IMPERIAL })).toBe(
    170,
  );
  expect(convertValueByUnit({ value: '70.5', type: QUALITY })).toBe(70.5);
  expect(convertValueByUnit({ value: '70.5', type: QUALITY, needFloat: false })).toBe(71);
});

test('units of the service and of people', () => {
  expect([null, undefined, 'KG', 'IN', ''].map(convertUnitToConstants)).toEqual([
    METRIC,
    IMPERIAL,
    METRIC,
    IMPERIAL,
    IMPERIAL,
  ]);
  expect([152, 182.5].map(convertHeightMtoI)).toEqual(['5,0', '6,0']);
  expect(convertValueFormat(IMPERIAL, 100, DISTANCE)).toBe('62 MILE');
});
