/*
 * Extends the shared reminder operations with what a watch with a list for each kind can be asked:
 * its types, intervals, modes and room. These queries are logged but not queued or cached.
 * `RemindOneEvent` comes from the one exported instance.
 */
import { log } from '@/app/calls/log';
import type { RemindType } from '@/app/config/reminders';
import type { RemindOneData } from '@/app/store/types/reminders';
import { reminderModule } from '../reminders/reminderModule';

class IRemindOneProtocolModule extends reminderModule('RemindOneProtocolModule') {
  @log
  getSupportedRemindTypes() {
    return this.native().getSupportedRemindTypes();
  }

  @log
  getSupportedRemindIntervalsByRemindType(type: RemindType) {
    return this.native().getSupportedRemindIntervalsByRemindType(type);
  }

  @log
  getRemindMaxCount() {
    // Calls the per-type method without a type, so the native side has to accept a missing
    // argument.
    return this.native().getRemindMaxCountByRemindType();
  }

  @log
  getRemindMaxCountByRemindType(type: RemindType) {
    return this.native().getRemindMaxCountByRemindType(type);
  }

  @log
  getSupportedRemindModeByRemindType(type: RemindType) {
    return this.native().getSupportedRemindModeByRemindType(type);
  }
}

export const RemindOneProtocol = new IRemindOneProtocolModule();

/** The watch's whole list. */
export const RemindOneEvent = RemindOneProtocol.event<RemindOneData[]>('RemindOneEvent');
