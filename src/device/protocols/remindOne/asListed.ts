import { RemindType } from '@/app/config/reminders';
import type { ListedRemindOne, RemindOneData } from '@/app/store/types/reminders';

/** Year, month from 0 and day of a number such as 20240314; none of -1. */
function dateOf(day: number): number[] {
  const digits = String(day);
  if (digits.length < 8) return [];
  return [Number(digits.slice(0, 4)), Number(digits.slice(4, 6)) - 1, Number(digits.slice(6, 8))];
}

/** The reminder with the fields that the lists read of the other kind of reminder. */
export function asListed(reminder: RemindOneData): ListedRemindOne {
  const { remindType, day, beginTime, weekReatDays } = reminder;
  return {
    ...reminder,
    time: beginTime,
    ...(remindType === RemindType.MEETING && { date: dateOf(day) }),
    ...(remindType === RemindType.CLOCK && { weekRepeatMode: weekReatDays }),
  };
}
