/*
 * Computes the time spans that the chart ranges show, one window per range. The windows are built
 * around a moment, a move returns a new set with one of them replaced, and the year helpers reduce
 * windows to the calendar years whose weigh-ins have to be loaded.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { i18n } from '@/i18n/i18n';
import { monthName } from '../figures';

export const ranges = [
  { title: 'Week', key: 'week' },
  { title: 'Month', key: 'month' },
  { title: '3 months', key: 'default' },
  { title: 'Year', key: 'year' },
] as const;

export type ScaleChartRange = (typeof ranges)[number];
export type RangeKey = ScaleChartRange['key'];

/** The first and the last instant of what a chart shows. */
export type Window = readonly [first: Dayjs, last: Dayjs];
export type Windows = Record<RangeKey, Window>;

const steps = {
  week: [7, 'day'],
  month: [1, 'month'],
  default: [3, 'month'],
  year: [1, 'year'],
} as const;

function windowFrom(first: Dayjs, key: RangeKey): Window {
  const [length, unit] = steps[key];
  // The last instant belongs to the window, hence the millisecond less: a week from Monday 00:00
  // ends on Sunday at 23:59:59.999, and the next window starts without overlap.
  return [first, first.add(length, unit).subtract(1, 'millisecond')];
}

/** Weeks begin on Monday. */
export const windowsAt = (now: Dayjs): Windows => ({
  week: windowFrom(now.subtract((now.day() + 6) % 7, 'day').startOf('day'), 'week'),
  month: windowFrom(now.startOf('month'), 'month'),
  default: windowFrom(now.startOf('month').subtract(2, 'month'), 'default'),
  year: windowFrom(now.startOf('year'), 'year'),
});

/**
 * The windows of the other ranges stay where they are, so each range keeps its own place.
 */
export function moved(windows: Windows, key: RangeKey, isBack: boolean): Windows {
  const [length, unit] = steps[key];
  const first = windows[key][0].add(isBack ? -length : length, unit).startOf('day');
  return { ...windows, [key]: windowFrom(first, key) };
}

export const canPressNext = ([, last]: Window, today: string): boolean => last.isBefore(today);

export function timeTitle(key: RangeKey, [first, last]: Window): string {
  const day = (date: Dayjs) => `${date.format('DD')} ${monthName(date.month())}`;
  if (key === 'week') return `${day(first)} - ${day(last)} ${last.year()}`;
  if (key === 'month') return `${monthName(first.month())} ${first.year()}`;
  return key === 'year' ? String(first.year()) : i18n.t('last3Month');
}

/**
 * Invalid dates drop out and the Set keeps the first of equal years in order: 2025, 2024, 2025
 * gives 2025, 2024.
 */
export const yearsOf = (...dates: Dayjs[]): number[] => [
  ...new Set(dates.filter((date) => date.isValid()).map((date) => date.year())),
];

/**
 * Without a last measurement, dayjs(undefined) is the current time and adds no other year. Two
 * months back matters in January and February, when the three-month window begins in the previous
 * year.
 */
export const openingYears = (lastMeasurementDate: string | undefined, now: Dayjs): number[] =>
  yearsOf(dayjs(lastMeasurementDate), now, now.subtract(2, 'month'));

/** A move asks for one year at most. */
export const yearToLoad = (before: Windows, after: Windows, loaded: readonly number[]) =>
  yearsOf(
    ...[before, after].flatMap((all) => [all.year[0], ...all.month, ...all.week, ...all.default]),
  ).find((year) => !loaded.includes(year));
