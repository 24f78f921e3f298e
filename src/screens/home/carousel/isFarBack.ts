import dayjs from 'dayjs';
import { DATETYPE, type DateType } from '@/app/config/activityTypes';
import { equalDays, equalMonths } from '@/app/utils/dates/comparing';

/** Whether the current day, week or month has left a strip of so many items that has this day's in its middle. */
export function isFarBack(day: string, dateType: DateType, numberOfItems: number): boolean {
  const date = dayjs(day);
  const daysBack = -equalDays(date);
  const back = {
    [DATETYPE.DAY]: daysBack,
    // From Sunday to Sunday.
    [DATETYPE.WEEK]: (daysBack + date.day() - dayjs().day()) / 7,
    [DATETYPE.MONTH]: -equalMonths(date),
  };
  return back[dateType] > Math.floor(numberOfItems / 2);
}
