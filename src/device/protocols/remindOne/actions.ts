import type { RemindMode, RemindType } from '@/app/config/reminders';
import type { RemindOneData } from '@/app/store/types/reminders';
import { notBuilt } from '../../notBuilt';

export const remindOneSyncReminders = notBuilt<() => Promise<void>>('remindOneSyncReminders');
export const remindOneAddReminder =
  notBuilt<(reminder: Omit<RemindOneData, 'id' | 'isEnable'>) => Promise<void>>(
    'remindOneAddReminder',
  );
export const remindOneEditReminder =
  notBuilt<(id: number, reminder: Omit<RemindOneData, 'id' | 'isEnable'>) => Promise<void>>(
    'remindOneEditReminder',
  );
export const remindOneDeleteReminder =
  notBuilt<(id: number) => Promise<void>>('remindOneDeleteReminder');
export const remindOneGetRemindMaxCount = notBuilt<() => Promise<number | undefined>>(
  'remindOneGetRemindMaxCount',
);
export const remindOneGetRemindMaxCountByRemindType = notBuilt<
  (type: RemindType) => Promise<number | undefined>
>('remindOneGetRemindMaxCountByRemindType');
export const remindOneGetSupportedRemindTypes = notBuilt<() => Promise<RemindType[] | undefined>>(
  'remindOneGetSupportedRemindTypes',
);
export const remindOneGetSupportedRemindIntervalsByRemindType = notBuilt<
  (type: RemindType) => Promise<number[] | undefined>
>('remindOneGetSupportedRemindIntervalsByRemindType');
export const remindOneGetSupportedRemindModeByType = notBuilt<
  (type: RemindType) => Promise<RemindMode[] | undefined>
>('remindOneGetSupportedRemindModeByType');
export const reminderOneMonitor = notBuilt<() => Promise<void>>('reminderOneMonitor');
