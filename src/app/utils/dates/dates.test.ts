/*
 * Checks the calendar arithmetic, the reading and writing of texts and the carousel lists against
 * fixed expectations. The first group repeats its tests in four time zones by stubbing TZ before
 * each one, so its dates have to be made inside the test bodies. The tests after it use the zone
 * of the machine, apart from one that stubs its own. A hook takes the clock and the zone back
 * after each test, so their order does not matter.
 */
import dayjs from 'dayjs';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import {
  generateDayData,
  generateMonthData,
  generatePureMonthData,
  generateWeekData,
  generateYearData,
} from './carousels';
import {
  daysOfMonth,
  equalDays,
  equalMonths,
  equalWeeks,
  getLocalDateSeconds,
  increaseDays,
  isInLatestDays,
  isInLatestHours,
} from './comparing';
import { anyToDate, dateFromString, dateFromValues, timeOfString } from './reading';
import { dateFormatZ, dateStringWithFormat, localIntDaysFromDate } from './writing';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/** With the offset of 5 January. */
const zones: [zone: string, offset: string][] = [
  ['America/New_York', '-05:00'],
  ['Europe/London', '+00:00'],
  ['Asia/Kolkata', '+05:30'],
  ['Pacific/Auckland', '+13:00'],
];

describe.each(zones)('in %s', (zone, offset) => {
  beforeEach(() => {
    vi.stubEnv('TZ', zone);
  });

  test('days are calendar days, also when the clocks change', () => {
    // 2024 is a leap year, hence 366 rounds; `Date` carries day 367 over to 1 January 2025. The
    // two times are only two minutes apart, so a difference in elapsed hours would give 0 days
    // instead of 1.
    for (let day = 1; day <= 366; day++) {
      const late = new Date(2024, 0, day, 23, 59);
      const next = new Date(2024, 0, day + 1, 0, 1);
      expect(equalDays(next, late)).toBe(1);
      expect(equalDays(late, next)).toBe(-1);
      expect(isInLatestDays(late, 1, next)).toBe(true);
      expect(isInLatestDays(late, 0, next)).toBe(false);
    }
    // London's clocks go back on 27 October 2024, so one of these days has 25 hours; adding 72
    // hours would end at 23:00 on the 28th.
    expect(increaseDays('2024-10-26', 'YYYY-MM-DD', 3)).toBe('2024-10-29');
    expect(increaseDays('2024/03/01', 'YYYY/MM/DD', -1)).toBe('2024/02/29');
  });

  test('texts are written and read in local time', () => {
    const winter = new Date(2024, 0, 5, 1, 2, 3, 4);
    expect(dateFormatZ(winter)).toBe(`2024-01-05T01:02:03${offset}`);
    expect(dateStringWithFormat(winter, 'YYYY/MM/DD HH:mm:ss.SSS')).toBe('2024/01/05 01:02:03.004');
    // The text is read as local midnight, so the day stays the 5th west of Greenwich too.
    expect(dateStringWithFormat('2024-03-05', 'DD.MM.YYYY')).toBe('05.03.2024');
    // The format drops the clock, so reading the text back gives the midnight that began the day.
    expect(getLocalDateSeconds(winter, 'YYYY/MM/DD')).toBe(+new Date(2024, 0, 5) / 1000);
    // The list starts with the day and counts months from 1: its 3 is month 2 for `Date`.
    expect(dateFromValues([5, 3, 2024, 7, 8, 9])).toEqual(new Date(2024, 2, 5, 7, 8, 9));
    const utc = Date.UTC(2024, 0, 5, 1, 2, 3, 4);
    // T and Z are no tokens of the writer and stay as they are; only the last argument makes the
    // fields UTC.
    expect(dateStringWithFormat(utc, 'YYYY-MM-DDTHH:mm:ss.SSSZ', true)).toBe(
      '2024-01-05T01:02:03.004Z',
    );
  });

  test('the carousels hold each day, week and month once', () => {
    // Noon on the 31st: today's midnight already lies before it, so today is the last day listed.
    vi.useFakeTimers({ now: new Date(2024, 2, 31, 12) });
    const days = generateDayData();
    expect(days[0]).toMatchObject({ day: '1', week: 'Friday', month: 'April' });
    expect(days.at(-1)).toMatchObject({ day: '31', week: 'Sunday', month: 'March' });
    // Eight years from 1 April 2016 are 8 * 365 days and the leap days of 2020 and 2024.
    expect(days).toHaveLength(2922);
    // Holds across clock changes because each date is built from year, month and day, not by
    // adding 24 hours to the one before.
    expect(days.every(({ value }) => value.isSame(value.startOf('day')))).toBe(true);

    // The end is itself a Friday midnight and still counts. The fourth day decides the month: 29
    // April + 3 is 2 May, so that week is the first of May, while 27 May + 3 is 30 May and stays
    // in May.
    const weeks = generateWeekData(new Date(2016, 5, 3)).map(
      ({ startTime, endTime, index, month }) =>
        `${startTime.format('D MMM')} - ${endTime.format('D MMM')}: ${index} ${month}`,
    );
    expect(weeks).toEqual([
      '1 Apr - 7 Apr: 1 April',
      '8 Apr - 14 Apr: 2 April',
      '15 Apr - 21 Apr: 3 April',
      '22 Apr - 28 Apr: 4 April',
      '29 Apr - 5 May: 1 May',
      '6 May - 12 May: 2 May',
      '13 May - 19 May: 3 May',
      '20 May - 26 May: 4 May',
      '27 May - 2 Jun: 5 May',
      '3 Jun - 9 Jun: 1 June',
    ]);

    const months = generateMonthData();
    expect(months).toHaveLength(8 * 12);
    expect(months.at(-1)).toMatchObject({ year: '2024', month: 'MAR' });
    // The list up to 29 February ends with 1 February; as the clock says March, the end of March
    // is added.
    expect(generateMonthData(new Date(2024, 1, 29)).slice(-2)).toMatchObject([
      { month: 'FEB' },
      { month: 'MAR', value: dayjs().endOf('month') },
    ]);
    expect(generatePureMonthData(2024).map(({ month }) => month)).toEqual([
      'January',
      'February',
      'March',
    ]);
    // The year may be a text, and one that is not the current year has all its months.
    expect(generatePureMonthData('2023')).toHaveLength(12);
    expect(generateYearData().map(({ year }) => year)).toEqual([
      '2016',
      '2017',
      '2018',
      '2019',
      '2020',
      '2021',
      '2022',
      '2023',
      '2024',
    ]);
  });
});

test('a day text without a time is midnight UTC for the comparisons', () => {
  vi.stubEnv('TZ', 'America/New_York');
  // In New York, midnight UTC on the 5th is 19:00 on the 4th, so both values fall on the same
  // local day.
  expect(equalDays('2024-03-05', new Date(2024, 2, 4))).toBe(0);
});

// The expected dates are made while the file loads, before a zone is stubbed. 30 February would
// roll over to 1 March, and the reader rejects it because the month no longer matches; a T between
// day and time does not fit its pattern.
test.each([
  ['2024-3-5', new Date(2024, 2, 5)],
  ['2024/03/05 07', new Date(2024, 2, 5, 7)],
  ['2024-03-05 07:30', new Date(2024, 2, 5, 7, 30)],
  ['2024-03', new Date(2024, 2, 1)],
  ['2024-02-30', new Date(NaN)],
  ['2024-03-05T07:30', new Date(NaN)],
  ['yesterday', new Date(NaN)],
])('the text %s names a date', (text, date) => {
  expect(dateFromString(text)).toEqual(date);
});

// 0 counts as empty here, not as the epoch, and an empty list has no first element to read.
test.each([[null], [undefined], [0], [''], [[]]])('%j is no date', (value) => {
  expect(anyToDate(value)).toBeUndefined();
});

test('the clock of twelve hours begins at 0', () => {
  // The hour is taken modulo 12, so noon and midnight both give 00.
  const shown = [0, 9, 12, 13, 23].map((hour) =>
    dateStringWithFormat(new Date(2024, 0, 1, hour), 'hh'),
  );
  expect(shown).toEqual(['00', '09', '00', '01', '11']);
});

test('weeks, months and hours', () => {
  const start = new Date(2024, 2, 1);
  // The difference is -6 days and 6 is added, so the seventh day still gives 0 and the eighth
  // gives -1.
  expect(equalWeeks(start, new Date(2024, 2, 7))).toBe(0);
  expect(equalWeeks(start, new Date(2024, 2, 8))).toBe(-1);
  // Only year and month count: (12 * 2024 + 0) - (12 * 2023 + 10) = 2, whatever the days are.
  expect(equalMonths('2024-01-31', new Date(2023, 10, 1))).toBe(2);
  expect(daysOfMonth('2024-02-10')).toBe(29);
  expect(daysOfMonth('2023/02')).toBe(28);
  expect(daysOfMonth(new Date(2024, 3, 30))).toBe(30);
  // Both times are cut to whole seconds first, so the 999 milliseconds vanish and exactly 2 hours
  // remain; one full second more is too late.
  expect(isInLatestHours(new Date(2024, 2, 1, 10), 2, new Date(2024, 2, 1, 12, 0, 0, 999))).toBe(
    true,
  );
  expect(isInLatestHours(new Date(2024, 2, 1, 10), 2, new Date(2024, 2, 1, 12, 0, 1))).toBe(false);
  expect(localIntDaysFromDate(start)).toBe(20240301);
  expect(localIntDaysFromDate()).toBe(0);
  expect(timeOfString('07:05')).toEqual({ hour: 7, minute: 5, second: 0 });
});
