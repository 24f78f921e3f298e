import { expect, test } from 'vitest';
import { DatePattern } from '@/app/config/dateOrders';
import { IMPERIAL, METRIC } from '@/app/config/measurement';
import { cacheStart } from '@/app/store/slices/cache';
import { localStart } from '@/app/store/slices/localStart';
import type { SignUpProfile } from '@/app/store/types/cache';
import { summary } from './summary';

function texts(entered: Partial<SignUpProfile>, order = DatePattern.DDMMYY, unit = METRIC) {
  const profile = { ...cacheStart().profile, ...entered };
  const rows = summary({ profile, unit } as never, localStart().goals, order);
  return rows.map((items) => items.map(({ value, unit }) => `${value} ${unit}`));
}

test('the summary shows what was entered in the units and the date order of the person', () => {
  expect(texts({ country: 'FR', dateOfBirth: [1994, 8, 3] })).toEqual([
    ['France FR', '170 cm', '65 kg', '03 / 09 1994'],
    ['7000 STEPS', '5 KM', '60 MINS', '350 KCAL'],
  ]);
  const american = { height: 71, heightUnit: IMPERIAL, weight: 143, weightUnit: IMPERIAL };
  const [person, goals] = texts(american, DatePattern.MMDDYY, IMPERIAL as never);
  expect(person).toEqual(['Switze… CH', '5,11 ft', '143 lbs', '01 / 01 1991']);
  expect(goals?.[1]).toBe('5 MILE');
});

test.each([
  [72, '6,0 ft'],
  [71.6, '6,0 ft'],
])('%d inches are %s', (height, text) =>
  expect(texts({ height, heightUnit: IMPERIAL })[0]?.[1]).toBe(text),
);
