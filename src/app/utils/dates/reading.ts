import type { Dayjs } from 'dayjs';

/** Numbers count milliseconds since the epoch. */
export type DateValue = Date | Dayjs | number | string;

const ownText =
  /^(\d{4})[-/](\d{1,2})(?:[-/](\d{1,2}))?(?: +(\d{1,2})(?::([0-5]?\d))?(?::([0-5]?\d))?(?:\.(\d{3}))?)?$/;

/**
 * The local date and time that one of the app's own texts names: "2024-3-5", "2024/03/05 07:30", or "2024-03" for the
 * first of the month. Any other text gives an invalid date. It is built from its fields, because engines read such
 * texts differently.
 */
export function dateFromString(text: string, asMilliseconds?: false): Date;
export function dateFromString(text: string, asMilliseconds: true): number;
export function dateFromString(text: string, asMilliseconds = false): Date | number {
  const [, year, month, day = 1, hour = 0, minute = 0, second = 0, millisecond = 0] =
    ownText.exec(text.trim()) ?? [];
  const date = dateFromValues([day, month, year, hour, minute, second].map(Number));
  date.setMilliseconds(Number(millisecond));
  const exists = date.getMonth() + 1 === Number(month) && date.getDate() === Number(day);
  const named = exists ? date : new Date(NaN);
  return asMilliseconds ? named.getTime() : named;
}

/** From day, month (from 1), year, hour, minute and second. */
export function dateFromValues(values: readonly number[]): Date {
  const [day = 1, month = 1, year = NaN, hour = 0, minute = 0, second = 0] = values;
  return new Date(year, month - 1, day, hour, minute, second);
}

/** The date that a value of any kind stands for, or nothing for an empty one. Of a list, the first element counts. */
export function anyToDate(value?: DateValue | readonly DateValue[] | null): Date | undefined {
  if (Array.isArray(value)) return anyToDate(value[0]);
  if (!value) return undefined;
  return typeof value === 'string' ? dateFromString(value) : new Date(value.valueOf() as number);
}

// An agreed name without a caller here.
/** From hours, minutes and seconds with colons between them. */
export function timeOfString(text: string): { hour: number; minute: number; second: number } {
  const [hour = 0, minute = 0, second = 0] = text.split(':').map((part) => parseInt(part, 10) || 0);
  return { hour, minute, second };
}
