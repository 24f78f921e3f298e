/*
 * Types alone, for two kinds of reminder lists that share reading, adding, editing and deleting by
 * id. `RemindProtocolModule` has one limit and one set of modes for its whole list, while
 * `RemindOneProtocolModule` answers these by reminder type, so a caller has to know the type
 * before it can offer choices.
 */
import type { RemindMode, RemindType } from '@/app/config/reminders';
import type { RemindData, RemindOneData } from '@/app/store/types/reminders';
import type { Switched } from './Switched';

/** The event brings the watch's whole list. */
export interface ReminderList<Reminder> extends Switched {
  /** Always called with true. */
  getAllRemind: (all: boolean) => Reminder[];
  getRemind: (id: number) => Reminder;
  addRemind: (reminder: Reminder) => void;
  /**
   * The id is passed beside the whole reminder, not a partial change.
   */
  editRemind: (id: number, reminder: Reminder) => void;
  deleteRemind: (id: number) => void;
}

export interface RemindProtocolModule extends ReminderList<RemindData> {
  getRemindMaxCount: () => number;
  getSupportedRemindMode: () => RemindMode[];
}

export interface RemindOneProtocolModule extends ReminderList<RemindOneData> {
  getSupportedRemindTypes: () => RemindType[];
  /** Hours. */
  getSupportedRemindIntervalsByRemindType: (type: RemindType) => number[];
  /** Without a type, of all kinds together. */
  getRemindMaxCountByRemindType: (type?: RemindType) => number;
  getSupportedRemindModeByRemindType: (type: RemindType) => RemindMode[];
}
