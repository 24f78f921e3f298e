/*
 * Converts between dates, lists of their parts and texts, all in local time. Months count from 0
 * in each list, but the order differs: the `convert` functions use year, month, day, while
 * `clipDate` and `combineDate` use day, month, year. A list from one group must not be passed to
 * the other.
 */
import dayjs from 'dayjs';
import { DatePattern } from '@/app/config/dateOrders';

type Parts = readonly (number | string)[];

/** Writes the date of year, month (from 0), day and so on; no parts mean now. */
export function convertDateFormat(parts: Parts = [], pattern = 'YYYY-MM-DD'): string {
  const [year, month = 0, day = 1, hour = 0, minute = 0, second = 0] = parts.map(Number);
  // Only an empty list gets here; a year that is no number becomes NaN and goes on to an invalid
  // date.
  if (year === undefined) return dayjs().format(pattern);
  // Fields beyond their range roll over: [2024, 1, 30] is written as 2024-03-01.
  return dayjs(new Date(year, month, day, hour, minute, second)).format(pattern);
}

export const convertDateFromArray = (parts: Parts): string => convertDateFormat(parts);

export function convertDateFromString(text: string): [year: number, month: number, day: number] {
  const date = dayjs(text);
  return [date.year(), date.month(), date.date()];
}

/** The month counts from 0. */
export const clipDate = (date: Date = new Date()): [day: string, month: string, year: string] => [
  String(date.getDate()),
  String(date.getMonth()),
  String(date.getFullYear()),
];

export const clipTime = (date: Date = new Date()): [hours: string, minutes: string] => [
  String(date.getHours()),
  String(date.getMinutes()),
];

/** The date of what `clipDate` and `clipTime` give. */
export function combineDate(date: Parts, time: Parts): Date {
  // Without a year the result is an invalid date, whereas a missing month or day means the first.
  const [day = 1, month = 0, year = NaN] = date.map(Number);
  const [hours = 0, minutes = 0] = time.map(Number);
  return new Date(year, month, day, hours, minutes);
}

export function getFormatString(order?: DatePattern, separator = '/'): string {
  const fields = {
    [DatePattern.MMDDYY]: ['MM', 'DD', 'YYYY'],
    [DatePattern.YYMMDD]: ['YYYY', 'MM', 'DD'],
    [DatePattern.DDMMYY]: ['DD', 'MM', 'YYYY'],
  };
  // Both a missing order and one that the table lacks fall back to day, month, year.
  return (fields[order ?? DatePattern.DDMMYY] ?? fields[DatePattern.DDMMYY]).join(separator);
}
