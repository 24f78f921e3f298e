/*
 * Serves reminders on watches that limit them by kind. The list comes from reminderList over
 * memory.remindersOne; the rest tells the app what each kind allows.
 */
import { RemindMode, RemindType } from '@/app/config/reminders';
import { protocolOf, switches } from '../Protocol';
import { MOST_REMINDERS, reminderList } from '../reminderList';

/** How many of each kind the watches with kinds of their own have room for. */
export const roomFor: Partial<Record<RemindType, number>> = {
  [RemindType.CLOCK]: 3,
  [RemindType.MEDICINE]: 2,
  [RemindType.WAKEUP]: 2,
  [RemindType.MEETING]: 2,
  [RemindType.DRINK]: 1,
};

/**
 * Kinds missing here, such as CLOCK, get [0] as their only interval.
 */
const hours: Partial<Record<RemindType, number[]>> = {
  [RemindType.MEDICINE]: [0, 2, 4, 6, 8, 12],
  [RemindType.WAKEUP]: [0, 1, 2, 3],
  [RemindType.DRINK]: [0, 1, 2, 3, 4],
};

export const protocol = protocolOf('RemindOneProtocolModule', {
  ...reminderList('remindersOne'),
  // Object keys are strings, so Number turns them back into enum values.
  getSupportedRemindTypes: () => Object.keys(roomFor).map(Number),
  getSupportedRemindIntervalsByRemindType: (_, type) => hours[type] ?? [0],
  // Without a type, this is the limit for all reminders together; a kind missing from roomFor,
  // such as SPORT, has room for 0.
  getRemindMaxCountByRemindType: (_, type) =>
    type === undefined ? MOST_REMINDERS : (roomFor[type] ?? 0),
  getSupportedRemindModeByRemindType: () => [RemindMode.VIBRATION],
  enableEvent: switches('RemindOneEvent'),
});
