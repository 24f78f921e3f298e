import { AppActions } from '@/app/store/actions/AppActions';
import type { RootState, StoreOperation } from '@/app/store/types/RootState';
import type { Reminder } from '@/app/store/types/reminders';

// These change the app's copy of the list alone; the watch hears nothing of them.

export const resetRemindersAction = AppActions.resetReminders;

// Agreed names without a caller here, all that follows.

export const addReminderAction = (reminder: Reminder) => AppActions.addReminder({ ...reminder });

const placeOf = ({ local }: RootState, id: number): number =>
  local.reminders.findIndex((reminder) => reminder.id === id);

export const editReminderById =
  (id: number, reminder: Reminder): StoreOperation =>
  (dispatch, getState) => {
    const index = placeOf(getState(), id);
    if (index >= 0) dispatch(AppActions.editReminder({ index, reminder }));
  };

export const removeReminderById =
  (id: number): StoreOperation =>
  (dispatch, getState) => {
    const index = placeOf(getState(), id);
    if (index >= 0) dispatch(AppActions.removeReminder(index));
  };
