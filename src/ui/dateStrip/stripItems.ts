/*
 * Numbers days, weeks or months consecutively, so a place on the strip is a period's number minus
 * that of the range's start. `indexOf` clamps to the ends, while `dateAt` undoes the numbering
 * without clamping.
 */
import { dayOfNumber, numberOfDay, sundayBefore } from '@/app/utils/dates/days';
import { DatePickerType } from './DatePickerType';

/**
 * 2024-03-15 gives 2024 * 12 + 2 = 24290, which `dateAt` turns back into 2024-03-01.
 */
const monthOf = (date: string) => Number(date.slice(0, 4)) * 12 + Number(date.slice(5, 7)) - 1;

/** Places a range of dates on a strip: what stands at a place is the first day of its period. */
export function stripItems(type: DatePickerType, [start, end]: readonly [string, string]) {
  const place =
    type === DatePickerType.MONTH
      ? monthOf
      : type === DatePickerType.WEEK
        ? (date: string) => (sundayBefore(numberOfDay(date)) - sundayBefore(0)) / 7
        : numberOfDay;
  const first = place(start);
  // An end before the start still leaves one place.
  const count = Math.max(place(end) - first + 1, 1);
  return {
    count,
    indexOf: (date: string) => Math.min(Math.max(place(date) - first, 0), count - 1),
    dateAt: (index: number) => {
      const at = first + index;
      if (type === DatePickerType.DAY) return dayOfNumber(at);
      if (type === DatePickerType.WEEK) return dayOfNumber(at * 7 + sundayBefore(0));
      return `${Math.floor(at / 12)}-${String((at % 12) + 1).padStart(2, '0')}-01`;
    },
  };
}
