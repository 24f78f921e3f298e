import dayjs from 'dayjs';
import type { DateValue } from '@/app/utils/dates/reading';
import { DatePickerType } from './DatePickerType';

/** The date as a strip of this unit reports it: a day inside the range, or the first day of the week or month. */
export function convertDate(
  date: DateValue,
  type: DatePickerType | undefined,
  [start, end]: readonly [string, string],
): string {
  const day = dayjs(date);
  if (type === DatePickerType.WEEK) return day.subtract(day.day(), 'day').format('YYYY-MM-DD');
  if (type === DatePickerType.MONTH) return day.format('YYYY-MM-01');
  const text = day.format('YYYY-MM-DD');
  return text > end ? end : text < start ? start : text;
}
