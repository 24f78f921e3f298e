import { DatePickerType } from './DatePickerType';

const day = 86_400_000;

/** Days counted without a clock, so that no change of the hour moves them. */
const numberOf = (date: string) => Math.floor(Date.parse(`${date.slice(0, 10)}T00:00Z`) / day);
const textOf = (number: number) => new Date(number * day).toISOString().slice(0, 10);

/** The Sunday on or before the day; day 0 was a Thursday. */
const sundayOf = (number: number) => number - ((((number + 4) % 7) + 7) % 7);
const monthOf = (date: string) => Number(date.slice(0, 4)) * 12 + Number(date.slice(5, 7)) - 1;

/** Places a range of dates on a strip: what stands at a place is the first day of its period. */
export function stripItems(type: DatePickerType, [start, end]: readonly [string, string]) {
  const place =
    type === DatePickerType.MONTH
      ? monthOf
      : type === DatePickerType.WEEK
        ? (date: string) => (sundayOf(numberOf(date)) - sundayOf(0)) / 7
        : numberOf;
  const first = place(start);
  const count = Math.max(place(end) - first + 1, 1);
  return {
    count,
    indexOf: (date: string) => Math.min(Math.max(place(date) - first, 0), count - 1),
    dateAt: (index: number) => {
      const at = first + index;
      if (type === DatePickerType.DAY) return textOf(at);
      if (type === DatePickerType.WEEK) return textOf(at * 7 + sundayOf(0));
      return `${Math.floor(at / 12)}-${String((at % 12) + 1).padStart(2, '0')}-01`;
    },
  };
}
