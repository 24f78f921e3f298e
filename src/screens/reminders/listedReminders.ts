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

/** A moment within the local day of a reminder that rings once. */
export function dayOf(reminder: Reminder): Date | undefined {
  if (weekDaysOf(reminder).length > 0) return undefined;
  if (!('beginTime' in reminder)) return reminder.date ? new Date(reminder.date) : undefined;
  const [year, month = 0, day] = Array.isArray(reminder.date) ? reminder.date : [];
  return year === undefined ? undefined : new Date(year, month, day);
}

/** The place of a week day in a week that begins on Monday. */
export const fromMonday = (weekDay: number): number => (weekDay + 6) % 7;

export const sundayLast = (weekDays: readonly number[]): number[] =>
  [...weekDays].sort((one, other) => fromMonday(one) - fromMonday(other));

export const dayText = (day: Date, order: DatePattern): string =>
  dayjs(day).format(getFormatString(order));
