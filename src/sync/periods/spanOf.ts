import dayjs from 'dayjs';
import { DATETYPE, type DateType } from '@/app/config/activityTypes';
import { DATE_FORMAT_DAY, DATE_FORMAT_MONTH } from '@/app/config/dateFormats';
import type { DateValue } from '@/app/utils/dates/reading';

/** What a period covers. Times are in ms. */
export interface Span {
  kind: DateType;
  /** Names it in the caches: its first day, "YYYY-MM-DD", or its month, "YYYY-MM". */
  key: string;
  days: string[];
  /** The first moment after each of the days. */
  ends: number[];
  start: number;
  end: number;
}

export function spanOf([day]: readonly DateValue[], kind: DateType): Span {
  const isMonth = kind === DATETYPE.MONTH;
  const first = dayjs(day).startOf(isMonth ? 'month' : 'day');
  const count = { [DATETYPE.DAY]: 1, [DATETYPE.WEEK]: 7, [DATETYPE.MONTH]: first.daysInMonth() };
  // Where the clocks change at midnight, a day begins at another hour than the one before.
  const dates = Array.from({ length: count[kind] + 1 }, (_, at) =>
    first.add(at, 'day').startOf('day'),
  );
  const days = dates.slice(0, -1).map((date) => date.format(DATE_FORMAT_DAY));
  const ends = dates.slice(1).map((date) => date.valueOf());
  return {
    kind,
    key: first.format(isMonth ? DATE_FORMAT_MONTH : DATE_FORMAT_DAY),
    days,
    ends,
    start: first.valueOf(),
    end: ends.at(-1) ?? first.valueOf(),
  };
}
