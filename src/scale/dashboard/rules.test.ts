// @vitest-environment node
import dayjs from 'dayjs';
import { afterAll, afterEach, describe, expect, test, vi } from 'vitest';
import { IMPERIAL, METRIC } from '@/app/config/measurement';
import type { ScaleMeasurementRecord } from '@/app/store/types/tarvel';
import { range } from '@/app/utils/lists/ranges';
import { axisOf, changeOf, draggedTo, seriesOf, tapped, type Days } from './chart/series';
import {
  canPressNext,
  moved,
  openingYears,
  timeTitle,
  windowsAt,
  yearToLoad,
} from './chart/windows';
import { Slides, type Entry } from './history/Slides';
import { goalIn, offWheels, onWheels } from './weights';

// West of Greenwich a day that is read as UTC slips.
vi.stubEnv('TZ', 'America/Los_Angeles');
afterAll(() => void vi.unstubAllEnvs());
// Tests here freeze the clock through `at`, so the real one must return before the next test.
afterEach(() => void vi.useRealTimers());
/**
 * Only `Date` is faked. Promises and timers keep running, so awaited code doesn't hang.
 */
const at = (now: string) => vi.useFakeTimers({ toFake: ['Date'], now: new Date(now) });

describe('the charts', () => {
  test.each([
    ['2024-05-05T23:00', 'week', 0, '2024-04-29 2024-05-05', '29 Apr - 05 May 2024'],
    ['2024-03-11T00:00', 'week', 1, '2024-03-04 2024-03-10', '04 Mar - 10 Mar 2024'],
    ['2024-03-31T12:00', 'month', 1, '2024-02-01 2024-02-29', 'Feb 2024'],
    ['2024-01-31T12:00', 'default', 1, '2023-08-01 2023-10-31', '3 months'],
    ['2024-02-29T12:00', 'year', 1, '2023-01-01 2023-12-31', '2023'],
  ] as const)('at %s the %s window, %i back, is %s', (now, key, back, days, title) => {
    at(now);
    // Folds `moved` over the windows `back` times; with 0 they stay as `windowsAt` made them. The
    // cases sit on edges: a late Sunday that is already Monday in UTC, a week that contains a
    // clock change, and a 31st whose previous month has 29 days.
    const window = range(back).reduce((all) => moved(all, key, true), windowsAt(dayjs()))[key];
    expect(window.map((end) => end.format('YYYY-MM-DD')).join(' ')).toBe(days);
    expect(timeTitle(key, window)).toBe(title);
    expect(canPressNext(window, now)).toBe(back > 0);
  });

  test('ask for the years of the opening, and for one more at a move', () => {
    // On 10 February the three-month window starts in December, hence 2023 beside 2024, and the
    // given date adds 2021. In June the window stays within one year, and an invalid date adds
    // nothing.
    expect(openingYears('2021-01-01', dayjs('2024-02-10'))).toEqual([2021, 2024, 2023]);
    expect(openingYears('Invalid Date', dayjs('2024-06-10'))).toEqual([2024]);
    const before = windowsAt(dayjs('2024-03-10'));
    // The window goes from January-March 2024 to October-December 2023. The year it leaves is
    // asked for first if it isn't loaded, then the year it enters, then none.
    const after = moved(before, 'default', true);
    expect([[], [2024], [2024, 2023]].map((loaded) => yearToLoad(before, after, loaded))).toEqual([
      2024,
      2023,
      undefined,
    ]);
  });

  const day = (date: string, ...values: Partial<ScaleMeasurementRecord>[]) => ({
    [date]: values.map((value) => ({ id: '', datetime: `${date}T07:00:00`, ...value })),
  });
  // A day may hold several records, and the later one wins unless its value is null: 1 March has
  // weight 81 but fat 20. A later 0 does replace 21 on 3 March.
  const days: Days = {
    ...day('2024-02-29', { weight: 79 }),
    ...day('2024-03-01', { weight: 80, fat: 20 }, { weight: 81, fat: null }),
    ...day('2024-03-03', { weight: 82, fat: 21 }, { weight: 81, fat: 0 }),
  };
  const march = windowsAt(dayjs('2024-03-02'));

  test.each([
    ['week', 'fat', 7, { 4: 20, 6: 0 }],
    ['month', 'fat', 31, { 0: 20 }],
    ['default', 'weight', 91, { 59: 79, 60: 81, 62: 81 }],
    ['year', 'weight', 12, { 1: 79, 2: 81 }],
    ['year', 'hr', 12, { 1: 0, 2: 0 }],
  ] as const)('the %s series of %s has %i points', (key, metric, count, values) => {
    // Indexes count from the window's first day, or month for the year. In the quarter 29 February
    // is 31 + 28 = 59. The week keeps the fat of 0 at index 6, while the month leaves the same day
    // empty.
    const series = seriesOf(days, metric, key, march[key]);
    expect(series).toHaveLength(count);
    // Drops nulls but keeps zeros, so a 0 that a series yields has to be stated in the table.
    const known = series.flatMap(({ value }, index) => (value === null ? [] : [[index, value]]));
    expect(Object.fromEntries(known)).toEqual(values);
  });

  const series = (...values: (number | null)[]) => values.map((value) => ({ value }));

  test('the axis and the change count only what is present', () => {
    expect(axisOf(series(null, 0), 'weight')).toEqual({ min: 0, max: 100 });
    // The 0 counts as absent: 80 and 82 get a margin of 3 on either side, giving 77 to 85. The
    // next case shows that the margin can't push the lower end below 0.
    expect(axisOf(series(80, 0, 82), 'weight')).toEqual({ min: 77, max: 85 });
    expect(axisOf(series(0.05), 'bone').min).toBe(0);
    // The plain difference is -0.98, which would round to -1.0, so the change isn't simply rounded
    // at the end. A single present value gives no change.
    expect(changeOf(series(0, 80.04, null, 79.06, 0))).toBe(-0.9);
    expect(changeOf(series(80, 0))).toBeNull();
  });

  // Seven points, 50 apart from x = 25.
  test.each([
    [10, undefined, 0],
    [19, 0, 0],
    [75, undefined, 0],
    [110, 2, 2],
    [175, 3, 3],
    [225, undefined, 2],
    [344, 6, 6],
    [345, undefined, 6],
  ])('at x = %i a drag selects %s and a tap %s', (x, byDrag, byTap) => {
    // A drag at 344 is 19 past the last point and still selects it; at 345 it is 20 past and
    // doesn't. A tap on an empty point looks for a present one: at 225 it passes over the 0 at 175
    // and, with indexes 2 and 6 equally far, takes the earlier.
    const week = series(80, null, 81, 0, null, null, 82);
    expect([draggedTo(week, x, 350), tapped(week, x, 350)]).toEqual([byDrag, byTap]);
  });
});

describe('weights', () => {
  test.each([
    [70.46, METRIC, 70.5],
    [69.96, METRIC, 70],
    [12, METRIC, 20],
    [500, IMPERIAL, 440.9],
  ] as const)('%d stands on the %s wheels as %d', (weight, system, shown) => {
    // 69.96 must carry into the whole number instead of leaving ten tenths. 12 and 500 lie beyond
    // the wheels and land on their ends.
    expect(offWheels(onWheels(weight, system))).toBe(shown);
  });

  test.each([
    ['KG', 80],
    ['METRIC', 80],
    ['', 80],
    ['LB', 36.287],
    ['IMPERIAL', 36.287],
  ])('a goal of 80 "%s" is %d kg', (goalWeightUnit, kg) => {
    // 80 pounds times 0.4536 is about 36.287 kg.
    expect(goalIn(METRIC, { goalWeight: 80, goalWeightUnit })).toBeCloseTo(kg);
  });
});

describe("the details' slides", () => {
  /** One weigh-in a day, taken far east. */
  const month = (key: string): ScaleMeasurementRecord[] =>
    range(dayjs(key).daysInMonth()).map((index) => {
      // Half past midnight at +09:00 is still the previous day in Los Angeles, so a day taken from
      // `datetime` in local time would disagree with the `id`.
      const id = dayjs(key).add(index, 'day').format('YYYY-MM-DD');
      return { id, datetime: `${id}T00:30:00+09:00` };
    });

  async function open(day: string, { isOffline = false } = {}) {
    at('2024-05-20T12:00');
    const world = { isOffline, reads: [] as string[] };
    const stored = month(day.slice(0, 7));
    const slides = new Slides(
      stored.find(({ id }) => id === day)!,
      async (key, blocks) => {
        // The log tells blocking reads from quiet ones, so the tests can check both which months
        // are read and how.
        world.reads.push(blocks ? key : `${key} quietly`);
        return world.isOffline ? undefined : month(key);
      },
    );
    // The chosen day's month is handed over here, so it doesn't appear among the reads.
    await slides.open(stored);
    const shown = () => {
      const { entries, index, date } = slides.shown.get();
      // Checked at each look, since months put in front shift the index while the date must stay.
      expect(entries[index]?.id).toBe(date);
      return `${date} in ${entries[0]?.id} to ${entries.at(-1)?.id}`;
    };
    return { slides, shown, world };
  }

  test.each([
    ['2024-03-10', false, [], '2024-03-01 to 2024-03-31'],
    ['2024-03-01', false, ['2024-02 quietly'], '2024-02-01 to 2024-03-31'],
    ['2024-04-30', false, ['2024-05 quietly'], '2024-04-01 to 2024-05-20'],
    ['2024-05-20', false, [], '2024-05-01 to 2024-05-20'],
    ['2024-03-01', true, ['2024-02 quietly'], '2024-03-01 to 2024-03-31'],
  ])('open on %s (offline: %s)', async (day, isOffline, reads, span) => {
    // A neighbouring month is read at an end of the entries: 1 March asks for February, 30 April
    // for May. 20 May is today, so no later month is asked for and the entries stop there.
    const { shown, world } = await open(day, { isOffline });
    expect(shown()).toBe(`${day} in ${span}`);
    expect(world.reads).toEqual(reads);
  });

  test('keep their months in order and each once, and stay where they are without an answer', async () => {
    const { slides, shown, world } = await open('2024-01-10');
    for (const day of ['2024-05-10', '2024-03-10', '2024-03-10']) await slides.pick(day);
    // The first slide is 1 January, so December is read and placed before it. The index has to
    // move by 31 for the same day to stay in view.
    await slides.turnTo(0);
    expect(shown()).toBe('2024-01-01 in 2023-12-01 to 2024-05-20');
    const ids = slides.shown.get().entries.map(({ id }: Entry) => id);
    // Ids are ISO dates, so sorting them as text sorts them by day, and the Set would expose a
    // duplicate.
    expect(ids).toEqual([...new Set(ids)].sort());
    expect(world.reads).toEqual(['2024-05', '2024-03', '2023-12']);

    world.isOffline = true;
    await slides.pick('2024-02-14');
    expect(shown()).toBe('2024-01-01 in 2023-12-01 to 2024-05-20');
  });
});
