import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { dateFromString, type DateValue } from './reading';
import { dateStringWithFormat } from './writing';

dayjs.extend(customParseFormat);

/** A text is read by the ISO rules: a day without a time is midnight UTC, so callers do better to give dates. */
const instant = (value: DateValue): Date =>
  new Date(typeof value === 'string' ? value : value.valueOf());

/** Counted from year, month and day: a day of 23 or 25 hours is one day too. */
function calendarDay(value: DateValue): number {
  const date = instant(value);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 86_400_000;
}

/** Local calendar days from the reference to the value. */
export const equalDays = (value: DateValue, reference: DateValue = new Date()): number =>
  calendarDay(value) - calendarDay(reference);

// An agreed name without a caller here.
/** Not negative exactly when the seven days from the value's day on reach the reference. */
export const equalWeeks = (value: DateValue, reference?: DateValue): number =>
  equalDays(value, reference) + 6;

/** Calendar months from the reference to the value. */
export function equalMonths(value: DateValue, reference: DateValue = new Date()): number {
  const months = (date: DateValue) => 12 * dayjs(date).year() + dayjs(date).month();
  return months(value) - months(reference);
}

export const isInLatestDays = (value: DateValue, days: number, now?: DateValue): boolean =>
  -equalDays(value, now) <= days;

export function isInLatestHours(
  value: DateValue,
  hours: number,
  now: DateValue = new Date(),
): boolean {
  const seconds = (date: DateValue) => Math.floor(instant(date).getTime() / 1000);
  return (seconds(now) - seconds(value)) / 3600 <= hours;
}

// Agreed names without a caller here, all that follows.

/** What is left of the date in the format, in seconds since the epoch: "YYYY/MM/DD" gives the local midnight. */
export const getLocalDateSeconds = (value?: DateValue, format?: string): number =>
  dateFromString(dateStringWithFormat(value, format), true) / 1000;

/** The milliseconds between two dates as far as the format tells them apart. */
export const equalDetesWithFormat = (
  first: DateValue,
  second: DateValue,
  format?: string,
): number =>
  dateFromString(dateStringWithFormat(first, format), true) -
  dateFromString(dateStringWithFormat(second, format), true);

/** Moves a day's text by calendar days. */
export const increaseDays = (text: string, format: string, days: number): string =>
  dateStringWithFormat(dayjs(text, format).add(days, 'day'), format);

/** Texts begin with the year and the month. */
export function daysOfMonth(value: Date | Dayjs | string): number {
  const date =
    typeof value === 'string' ? dateFromString(value.slice(0, 7)) : new Date(value.valueOf());
  return new Date(date.getFullYear(), date.getMonth() + 1, 0).getDate();
}
