import dayjs from 'dayjs';
import { AppConstants } from '@/app/config/AppConstants';
import type { DatePattern } from '@/app/config/dateOrders';
import type { Reminder } from '@/app/store/types/reminders';
import { getFormatString } from '@/app/utils/dates/parts';

export type TypeIcon = (typeof AppConstants.reminderTypeList)[number];

/** The icon's name is also the key of the type's name. */
export const iconOf = (remindType: number): TypeIcon =>
  AppConstants.reminderTypeList[remindType] ?? 'personal';

export const weekDaysOf = (reminder: Reminder): readonly number[] => reminder.weekRepeatMode ?? [];

const DAY = 1440;
/** In minutes. The one clock that is further ahead of Greenwich shows the same hours as Hawaii's. */
const MOST_AHEAD = 13 * 60;

/**
 * A watch takes the day and the hour of a reminder along to any other place, while its date is a moment. How far the
 * clocks were ahead of Greenwich where it was made is told by the hour.
 */
function dayWhereMade(date: string, time: number): Date | undefined {
  const moment = new Date(date);
  if (60 * moment.getHours() + moment.getMinutes() === time) return moment;
  const ahead = (time - 60 * moment.getUTCHours() - moment.getUTCMinutes() + DAY) % DAY;
  const there = dayjs(moment).add(ahead > MOST_AHEAD ? ahead - DAY : ahead, 'minute');
  return there.isValid() ? new Date(`${there.toISOString().slice(0, 10)}T00:00`) : undefined;
}

/** A moment within the local day of a reminder that rings once. */
export function dayOf(reminder: Reminder): Date | undefined {
  if (weekDaysOf(reminder).length > 0) return undefined;
  if (!('beginTime' in reminder))
    return reminder.date ? dayWhereMade(reminder.date, reminder.time) : undefined;
  const [year, month = 0, day] = Array.isArray(reminder.date) ? reminder.date : [];
  return year === undefined ? undefined : new Date(year, month, day);
}

export const dayText = (day: Date, order: DatePattern): string =>
  dayjs(day).format(getFormatString(order));
