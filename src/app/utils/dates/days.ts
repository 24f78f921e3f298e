import dayjs from 'dayjs';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';

// A day is a text, "YYYY-MM-DD": it has no clock, so neither a journey nor a change of the hour makes another one of it.

const DAY = 86_400_000;

/** Counted from 1970 on. */
export const numberOfDay = (day: string): number =>
  Math.floor(Date.parse(`${day.slice(0, 10)}T00:00Z`) / DAY);

export const dayOfNumber = (number: number): string =>
  new Date(number * DAY).toISOString().slice(0, 10);

/** The Sunday on or before it; day 0 was a Thursday. */
export const sundayBefore = (number: number): number => number - ((((number + 4) % 7) + 7) % 7);

export const daysAfter = (day: string, count: number): string =>
  dayOfNumber(numberOfDay(day) + count);

/** So many days in a row. */
export const daysFrom = (first: string, count: number): string[] =>
  Array.from({ length: count }, (_, at) => daysAfter(first, at));

/** The seven days of its week. */
export const weekOf = (day: string): string[] =>
  daysFrom(dayOfNumber(sundayBefore(numberOfDay(day))), 7);

/** What the phone's calendar shows now. Pages take `useToday`, which tells them of the next one. */
export const today = (): string => dayjs().format(DATE_FORMAT_DAY);
