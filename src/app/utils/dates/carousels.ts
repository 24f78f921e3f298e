import dayjs, { type Dayjs } from 'dayjs';
import { i18n } from '@/i18n/i18n';
import type { DateValue } from './reading';

/** The app's first day, a Friday. */
const first = { year: 2016, month: 3, day: 1 };

export interface DayItem {
  day: string;
  week: string;
  month: string;
  value: Dayjs;
}

export interface WeekItem {
  startTime: Dayjs;
  endTime: Dayjs;
  /** From 1 in each month. */
  index: number;
  month: string;
}

export interface MonthItem {
  year: string;
  month: string;
  value: Dayjs;
}

export interface PureMonthItem {
  month: string;
  /** From 0. */
  value: number;
}

export interface YearItem {
  year: string;
}

/** Local midnights from the first day on, as long as they are not after the end. */
function datesUntil(end: DateValue | undefined, step: { days?: number; months?: number }): Dayjs[] {
  const last = dayjs(end).valueOf();
  const dates: Dayjs[] = [];
  for (let i = 0; ; i++) {
    const { days = 0, months = 0 } = step;
    const date = dayjs(new Date(first.year, first.month + i * months, first.day + i * days));
    if (!(date.valueOf() <= last)) return dates;
    dates.push(date);
  }
}

export function generateDayData(end?: DateValue): DayItem[] {
  const weekLong = i18n.t('weekLong');
  const monthLong = i18n.t('monthLong');
  return datesUntil(end, { days: 1 }).map((value) => ({
    day: String(value.date()),
    week: weekLong[value.day()] ?? '',
    month: monthLong[value.month()] ?? '',
    value,
  }));
}

/** Weeks run from Friday to Thursday and belong to the month that holds most of their days. */
export function generateWeekData(end?: DateValue): WeekItem[] {
  const monthLong = i18n.t('monthLong');
  let index = 0;
  let month = -1;
  return datesUntil(end, { days: 7 }).map((startTime) => {
    const middle = startTime.add(3, 'day').month();
    index = middle === month ? index + 1 : 1;
    month = middle;
    return { startTime, endTime: startTime.add(6, 'day'), index, month: monthLong[month] ?? '' };
  });
}

/** An end in an earlier month is followed by the current month. */
export function generateMonthData(end?: DateValue): MonthItem[] {
  const months = i18n.t('months');
  const dates = datesUntil(end, { months: 1 });
  const last = dates.at(-1);
  if (last && last.month() !== dayjs().month()) dates.push(dayjs().endOf('month'));
  return dates.map((value) => ({
    year: String(value.year()),
    month: (months[value.month()] ?? '').toUpperCase(),
    value,
  }));
}

/** All months of the year, or those that have begun. */
export function generatePureMonthData(year?: number | string): PureMonthItem[] {
  const now = new Date();
  const count = Number(year) === now.getFullYear() ? now.getMonth() + 1 : 12;
  return i18n
    .t('monthLong')
    .slice(0, count)
    .map((month, value) => ({ month, value }));
}

export function generateYearData(): YearItem[] {
  const count = new Date().getFullYear() - first.year + 1;
  return Array.from({ length: count }, (_, i) => ({ year: String(first.year + i) }));
}
