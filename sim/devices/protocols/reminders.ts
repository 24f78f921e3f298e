/*
 * Serves the reminders in memory.reminders through reminderList, with one limit for all kinds.
 */
import { RemindMode } from '@/app/config/reminders';
import { protocolOf, switches } from '../Protocol';
import { MOST_REMINDERS, reminderList } from '../reminderList';

export const protocol = protocolOf('RemindProtocolModule', {
  ...reminderList('reminders'),
  getRemindMaxCount: () => MOST_REMINDERS,
  // Holds both modes that newMemory may give a first reminder.
  getSupportedRemindMode: () => [RemindMode.RING, RemindMode.VIBRATION, RemindMode.RING_VIBRATION],
  enableEvent: switches('RemindEvent'),
});
