import type { RemindMode, RemindType } from '@/app/config/reminders';
import type { RemindData, Reminder } from '@/app/store/types/reminders';
import { dateText, whenOf, type When } from '../editing/rules';
import { sundayLast } from '@/app/utils/dates/weekDays';

export interface Draft extends When {
  remindType?: RemindType;
  remindMode?: RemindMode;
}

const modeOf = (reminder: Reminder) => ('remindMode' in reminder ? reminder.remindMode : undefined);

export const draftOf = (opened?: Reminder): Draft =>
  opened
    ? { ...whenOf(opened), remindType: opened.remindType, remindMode: modeOf(opened) }
    : { weekDays: [] };

export function recordOf(
  draft: Draft,
  createTime: string,
): Omit<RemindData, 'id' | 'isEnable'> | undefined {
  const { remindType, remindMode, time, day, weekDays } = draft;
  if (remindType === undefined || remindMode === undefined || time === undefined) return undefined;
  if (!day && weekDays.length === 0) return undefined;
  return {
    remindType,
    remindMode,
    time,
    weekRepeatMode: sundayLast(weekDays),
    date: day ? dateText(day, time) : null,
    createTime,
  };
}
