/*
 * Joins the reminder protocol with a list for each kind to the app's store. `reminderList`
 * supplies reading, changing and following, and `canActive` wraps each operation under one
 * protocol name. Most capability queries ask the watch first, then dispatch the answer and return
 * it, so a failed query leaves the store as it was.
 */
import type { RemindType } from '@/app/config/reminders';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { RemindOneData } from '@/app/store/types/reminders';
import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { reminderList } from '../reminders/reminderList';
import { asListed } from './asListed';
import { RemindOneEvent, RemindOneProtocol } from './RemindOneProtocol';

const PROTOCOL = 'IRemindOneProtocol';

/**
 * With `Infinity` the ids never run out: with 0 and 2 listed and none given out since, a new
 * reminder gets 1. As no fourth argument is passed, a list already told over this link isn't read
 * again before a change.
 */
const list = reminderList<RemindOneData>(RemindOneProtocol, Infinity, asListed);

export const remindOneSyncReminders = canActive(list.sync, PROTOCOL);

export const remindOneAddReminder = canActive(list.add, PROTOCOL, AppActions.reminderLoad);

export const remindOneEditReminder = canActive(list.edit, PROTOCOL, AppActions.reminderLoad);

export const remindOneDeleteReminder = canActive(list.remove, PROTOCOL, AppActions.reminderLoad);

export const remindOneGetRemindMaxCount = canActive(async () => {
  const maxCount = await RemindOneProtocol.getRemindMaxCount();
  stateStore.dispatch(AppActions.reminderMaxCount({ maxCount }));
  return maxCount;
}, PROTOCOL);

export const remindOneGetRemindMaxCountByRemindType = canActive(async (type: RemindType) => {
  const count = await RemindOneProtocol.getRemindMaxCountByRemindType(type);
  const reminderMaxCountMap: number[] = [];
  // The array is new on each call and holds this type's count alone, at the type's own index.
  reminderMaxCountMap[type] = count;
  stateStore.dispatch(AppActions.reminderMaxCountMap({ reminderMaxCountMap }));
  return count;
}, PROTOCOL);

export const remindOneGetSupportedRemindTypes = canActive(async () => {
  const reminderTypes = await RemindOneProtocol.getSupportedRemindTypes();
  stateStore.dispatch(AppActions.reminderTypes({ reminderTypes }));
  return reminderTypes;
}, PROTOCOL);

/** Hours. */
export const remindOneGetSupportedRemindIntervalsByRemindType = canActive(
  async (type: RemindType) => {
    const reminderIntervals = await RemindOneProtocol.getSupportedRemindIntervalsByRemindType(type);
    stateStore.dispatch(AppActions.reminderIntervals({ reminderIntervals }));
    return reminderIntervals;
  },
  PROTOCOL,
);

export const remindOneGetSupportedRemindModeByType = canActive(
  (type: RemindType) => RemindOneProtocol.getSupportedRemindModeByRemindType(type),
  PROTOCOL,
);

/**
 * Uses the same REMINDER listener key as the monitor for the other kind of reminder.
 */
export const reminderOneMonitor = canActive(
  () => addBleListeners(BLE_LISTENER.REMINDER, list.follow(RemindOneEvent)),
  PROTOCOL,
);
