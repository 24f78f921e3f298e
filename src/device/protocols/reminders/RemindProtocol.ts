/*
 * Extends the shared reminder operations with the mode and room queries of a watch that keeps one
 * list for all kinds.
 */
import { log } from '@/app/calls/log';
import type { RemindType } from '@/app/config/reminders';
import type { RemindData } from '@/app/store/types/reminders';
import { Wearable } from '../../link/Wearable';
import { reminderModule } from './reminderModule';

class IRemindProtocolModule extends reminderModule('RemindProtocolModule') {
  @log
  getSupportedRemindMode() {
    return this.native().getSupportedRemindMode();
  }

  @log
  getSupportedRemindModeByType(type: RemindType) {
    // Goes through `Wearable.deviceSpecify()` and not through `this.native()`, unlike the other
    // two queries here.
    return Wearable.deviceSpecify().getSupportedRemindModeByType(type);
  }

  @log
  getRemindMaxCount() {
    return this.native().getRemindMaxCount();
  }
}

export const RemindProtocol = new IRemindProtocolModule();

/** The watch's whole list. */
export const RemindEvent = RemindProtocol.event<RemindData[]>('RemindEvent');
