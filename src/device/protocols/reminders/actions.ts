/*
 * Offers the app the reminders of a watch with one list for all kinds, with `reminderList` doing
 * the work behind `canActive`.
 */
import type { RemindType } from '@/app/config/reminders';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { RemindData } from '@/app/store/types/reminders';
import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { isCorvik3 } from '../../products';
import { RemindEvent, RemindProtocol } from './RemindProtocol';
import { reminderList } from './reminderList';

const PROTOCOL = 'IRemindProtocol';
/**
 * Ids run from 0 to 19. When none is free the list is read again, and adding fails if that frees
 * none.
 */
const IDS = 20;

/**
 * Reminders are stored just as the watch tells them. On a Corvik3 the list is read before each
 * change, even when already known; the type is looked up at that moment, so another watch worn
 * later is judged by its own.
 */
const list = reminderList<RemindData>(
  RemindProtocol,
  IDS,
  (reminder) => reminder,
  () => isCorvik3(stateStore.getState().local.device.type),
);

export const syncReminders = canActive(list.sync, PROTOCOL);

export const addReminder = canActive(list.add, PROTOCOL, AppActions.reminderLoad);

export const editReminder = canActive(list.edit, PROTOCOL, AppActions.reminderLoad);

export const deleteReminder = canActive(list.remove, PROTOCOL, AppActions.reminderLoad);

export const getRemindMaxCount = canActive(async () => {
  const maxCount = await RemindProtocol.getRemindMaxCount();
  stateStore.dispatch(AppActions.reminderMaxCount({ maxCount }));
  return maxCount;
}, PROTOCOL);

export const getSupportedRemindModeByType = canActive(
  (type: RemindType) => RemindProtocol.getSupportedRemindModeByType(type),
  PROTOCOL,
);

export const reminderMonitor = canActive(
  () => addBleListeners(BLE_LISTENER.REMINDER, list.follow(RemindEvent)),
  PROTOCOL,
);
