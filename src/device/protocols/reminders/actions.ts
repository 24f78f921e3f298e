import type { RemindMode, RemindType } from '@/app/config/reminders';
import type { RemindData } from '@/app/store/types/reminders';
import { notBuilt } from '../../notBuilt';

export const syncReminders = notBuilt<() => Promise<void>>('syncReminders');
export const addReminder =
  notBuilt<(reminder: Omit<RemindData, 'id' | 'isEnable'>) => Promise<void>>('addReminder');
export const editReminder =
  notBuilt<(id: number, reminder: Omit<RemindData, 'id' | 'isEnable'>) => Promise<void>>(
    'editReminder',
  );
export const deleteReminder = notBuilt<(id: number) => Promise<void>>('deleteReminder');
export const getRemindMaxCount = notBuilt<() => Promise<number | undefined>>('getRemindMaxCount');
export const getSupportedRemindModeByType = notBuilt<
  (type: RemindType) => Promise<RemindMode[] | undefined>
>('getSupportedRemindModeByType');
export const reminderMonitor = notBuilt<() => Promise<void>>('reminderMonitor');
