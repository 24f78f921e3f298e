import dayjs from 'dayjs';
import { DATE_FORMAT_STD, DATE_FORMAT_STDZ } from '@/app/config/dateFormats';
import { iString } from '../text/iString';
import { anyToDate, type DateValue } from './reading';

const tokens: [token: string, width: number, read: (date: Date) => number][] = [
  ['YYYY', 4, (date) => date.getUTCFullYear()],
  ['MM', 2, (date) => date.getUTCMonth() + 1],
  ['DD', 2, (date) => date.getUTCDate()],
  ['HH', 2, (date) => date.getUTCHours()],
  ['hh', 2, (date) => date.getUTCHours() % 12],
  ['mm', 2, (date) => date.getUTCMinutes()],
  ['ss', 2, (date) => date.getUTCSeconds()],
  ['SSS', 3, (date) => date.getUTCMilliseconds()],
];

/** Replaces the first of each token by the date's field; every other character stays. No date means now. */
export function dateStringWithFormat(
  value?: DateValue | readonly DateValue[] | null,
  format = 'YYYY-MM-DD HH:mm:ss',
  utc = false,
): string {
  const date = anyToDate(value) ?? new Date();
  const shown = utc ? date : new Date(date.getTime() - date.getTimezoneOffset() * 60_000);
  return tokens.reduce(
    (text, [token, width, read]) =>
      text.replace(token, () => iString.absoluteBits(read(shown), width)),
    format,
  );
}

/** Local time without its offset. */
export const dateFormat = (value?: DateValue): string => dayjs(value).format(DATE_FORMAT_STD);

/** Local time with its offset. */
export const dateFormatZ = (value?: DateValue): string => dayjs(value).format(DATE_FORMAT_STDZ);

/** The local day as a number such as 20240305; 0 without a date. */
export const localIntDaysFromDate = (date?: Date | null): number =>
  date ? date.getFullYear() * 10_000 + (date.getMonth() + 1) * 100 + date.getDate() : 0;
