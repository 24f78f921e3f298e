import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { RemindType } from '@/app/config/reminders';
import type { RemindData } from '@/app/store/types/reminders';
import { deviceModule } from '../../deviceModule';
import { Wearable } from '../../link/Wearable';

class IRemindProtocolModule {
  displayName(): string {
    return 'IRemindProtocolModule';
  }

  native() {
    return deviceModule('RemindProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  getRemind(id: number) {
    return this.native().getRemind(id);
  }

  @queue({ mergeSameName: true })
  @log
  getAllRemind(all: boolean) {
    return this.native().getAllRemind(all);
  }

  @queue({ queueSameName: true })
  @log
  addRemind(reminder: RemindData) {
    return this.native().addRemind(reminder);
  }

  @queue({ queueSameName: true })
  @log
  editRemind(id: number, reminder: RemindData) {
    return this.native().editRemind(id, reminder);
  }

  @queue({ queueSameName: true })
  @log
  deleteRemind(id: number) {
    return this.native().deleteRemind(id);
  }

  @log
  getSupportedRemindMode() {
    return this.native().getSupportedRemindMode();
  }

  @log
  getSupportedRemindModeByType(type: RemindType) {
    return Wearable.deviceSpecify().getSupportedRemindModeByType(type);
  }

  @log
  getRemindMaxCount() {
    return this.native().getRemindMaxCount();
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const RemindProtocol = new IRemindProtocolModule();

/** The watch's whole list. */
export const RemindEvent = new ProtocolEvent<RemindData[]>({
  module: 'RemindProtocolModule',
  eventName: 'RemindEvent',
  enableEvent: (on) => RemindProtocol.enableEvent(on),
});
