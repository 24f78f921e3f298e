import dayjs from 'dayjs';
import type { Reminder } from '@/app/store/types/reminders';
import { equalDays } from '@/app/utils/dates/comparing';
import { clipTime } from '@/app/utils/dates/parts';
import { dayOf, weekDaysOf } from '../listedReminders';
import { minutesOf } from '../offeredTimes';

/** When a reminder rings, as far as it is chosen: on one day or on week days, never on both. */
export interface When {
  /** Minutes after midnight. */
  time?: number;
  /** Any moment of that local day. */
  day?: Date;
  weekDays: readonly number[];
}

export const whenOf = (reminder: Reminder): When => ({
  time: reminder.time,
  day: dayOf(reminder),
  weekDays: weekDaysOf(reminder),
});

export const minutesNow = (): number => minutesOf(clipTime());

export const isTodayOrEarlier = (day?: Date): boolean => day !== undefined && equalDays(day) <= 0;

export const hasPassedToday = (time?: number): boolean => time !== undefined && time < minutesNow();

/** On a day that has begun, no time lies before the present. */
export const raisedTime = (time: number, day?: Date): number =>
  isTodayOrEarlier(day) ? Math.max(time, minutesNow()) : time;

/** Such as "2024-05-15T06:30:00Z". */
export const utcText = (moment: Date): string => `${moment.toISOString().slice(0, 19)}Z`;

/** The local time of that day, as the watch is told it. */
export const dateText = (day: Date, time: number): string =>
  utcText(
    dayjs(day)
      .hour(Math.floor(time / 60))
      .minute(time % 60)
      .second(0)
      .toDate(),
  );

const isSameDay = (one?: Date, other?: Date): boolean =>
  one !== undefined && other !== undefined && equalDays(one, other) === 0;

/** A single and a weekly reminder never count as the same. */
function isDouble({ time, day, weekDays }: When, reminder: Reminder): boolean {
  const other = whenOf(reminder);
  // The -1 of a Virell shows as midnight.
  if (time !== Math.max(reminder.time, 0)) return false;
  return isSameDay(day, other.day) || weekDays.some((each) => other.weekDays.includes(each));
}

const liesInPast = ({ time, day }: When): boolean =>
  day !== undefined && (equalDays(day) < 0 || (equalDays(day) === 0 && hasPassedToday(time)));

/** What becomes of a complete reminder that is to be saved. `opened` is the listed one that it would replace. */
export function judge(
  when: When,
  reminders: readonly Reminder[],
  opened: Reminder | undefined,
  isChanged: boolean,
): 'write' | 'unchanged' | 'sameReminderAlert' | 'errReminderAlert' {
  if (reminders.some((other) => other.id !== opened?.id && isDouble(when, other)))
    return 'sameReminderAlert';
  if (!opened) return 'write';
  if (!isChanged) return 'unchanged';
  return liesInPast(when) ? 'errReminderAlert' : 'write';
}
