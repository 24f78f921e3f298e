import dayjs from 'dayjs';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { ACTTYPE, DATETYPE } from '@/app/config/activityTypes';
import { convertSummary, reformActDataV2 } from './displayValues';
import { needUpdateBle } from './needUpdateBle';
import { generateUrlByDate } from './periodRequests';

const { DAY, WEEK, MONTH } = DATETYPE;

afterEach(() => vi.unstubAllEnvs());

describe.each(['America/New_York', 'Europe/London', 'Asia/Kolkata', 'Pacific/Auckland'])(
  'in %s',
  (zone) => {
    test.each([
      // Days on which clocks change in one of the zones.
      [2024, 2, 10],
      [2024, 2, 31],
      [2024, 3, 7],
      [2024, 8, 29],
      [2024, 9, 27],
      [2024, 10, 3],
    ])('a period holds %i-%i-%i from its first to its last minute', (year, month, day) => {
      vi.stubEnv('TZ', zone);
      const date = (days: number) => dayjs(new Date(year, month, day + days));
      const first = dayjs(new Date(year, month, 1));
      for (const today of [date(0), dayjs(new Date(year, month, day, 23, 59))]) {
        const holds = [date(-7), date(-6), date(0), date(1)].map((start) =>
          needUpdateBle([start, start.add(6, 'day')], WEEK, today),
        );
        expect(holds).toEqual([false, true, true, false]);
        expect([-1, 0, 1].map((days) => needUpdateBle([date(days)], DAY, today))).toEqual([
          false,
          true,
          false,
        ]);
        expect(needUpdateBle([first], MONTH, today)).toBe(true);
        expect(needUpdateBle([first.subtract(1, 'year')], MONTH, today)).toBe(false);
      }
    });
  },
);

test('values as the home screen and the detail page show them', () => {
  const rows = [
    { activity: ACTTYPE.STEPS, value: 100 },
    { activity: ACTTYPE.STEPS, value: 200 },
    { activity: ACTTYPE.CAL, value: 1999 },
    { activity: ACTTYPE.DISTANCE, value: 1250 },
    { activity: ACTTYPE.DURATION, value: 90 },
  ];
  expect(reformActDataV2(rows)).toMatchObject({ STEPS: 200, CAL: 1, DISTANCE: 1.25, DURATION: 1 });
  expect(convertSummary(90, ACTTYPE.DURATION)).toBe(2);
  expect(convertSummary(1999, ACTTYPE.DISTANCE)).toBe(1.9);
});

test('a period in a path ends with its length', () => {
  const day = dayjs(new Date(2024, 1, 1));
  expect(generateUrlByDate([day], MONTH)).toBe('2024-02-29/29d');
  expect(generateUrlByDate([day, day.add(6, 'day')], WEEK)).toBe('2024-02-07/7d');
});
