import { RemindType } from '@/app/config/reminders';
import type { Reminder, RemindOneData } from '@/app/store/types/reminders';
import { localIntDaysFromDate } from '@/app/utils/dates/writing';
import { dateText, whenOf, type When } from '../editing/rules';

/** `time` is the only time of an event or alarm, and the begin of a repeated reminder. */
export interface Draft extends When {
  remindType: RemindType;
  endTime?: number;
  /** Hours. */
  interval?: number;
}

/** What the watch takes for "not set". Midnight is 0. */
const NONE = -1;

export const shapeOf = (type: RemindType) =>
  type === RemindType.MEETING ? 'event' : type === RemindType.CLOCK ? 'alarm' : 'repeated';

const spanOf = (reminder: Reminder) =>
  'beginTime' in reminder ? reminder : { endTime: NONE, interval: NONE };

/** A time that the shape needs and the watch hasn't set is midnight. */
export function draftOf(opened: Reminder, unset = 0): Draft {
  const { remindType, time } = opened;
  const { endTime, interval } = spanOf(opened);
  return {
    ...whenOf(opened),
    remindType,
    time: Math.max(time, unset),
    ...(shapeOf(remindType) === 'repeated' && {
      endTime: Math.max(endTime, unset),
      interval: interval > 0 ? interval : undefined,
    }),
  };
}

export const heldDraft = (opened: Reminder): Draft => draftOf(opened, NONE);

export function recordOf(
  draft: Draft,
  createTime: string,
): Omit<RemindOneData, 'id' | 'isEnable'> | undefined {
  const { remindType, time, day, weekDays, endTime = NONE, interval = NONE } = draft;
  const hasItsShape = {
    event: day !== undefined,
    alarm: weekDays.length > 0,
    repeated: endTime !== NONE && interval !== NONE,
  }[shapeOf(remindType)];
  if (time === undefined || !hasItsShape) return undefined;
  return {
    day: day ? localIntDaysFromDate(day) : NONE,
    remindType,
    beginTime: time,
    endTime,
    interval,
    time,
    weekReatDays: [...weekDays],
    date: day ? dateText(day, time) : null,
    createTime,
  };
}
