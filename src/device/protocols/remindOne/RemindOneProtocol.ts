import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { RemindType } from '@/app/config/reminders';
import type { RemindOneData } from '@/app/store/types/reminders';
import { deviceModule } from '../../deviceModule';

class IRemindOneProtocolModule {
  displayName(): string {
    return 'IRemindOneProtocolModule';
  }

  native() {
    return deviceModule('RemindOneProtocolModule');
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
  addRemind(reminder: RemindOneData) {
    return this.native().addRemind(reminder);
  }

  @queue({ queueSameName: true })
  @log
  editRemind(id: number, reminder: RemindOneData) {
    return this.native().editRemind(id, reminder);
  }

  @queue({ queueSameName: true })
  @log
  deleteRemind(id: number) {
    return this.native().deleteRemind(id);
  }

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

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const RemindOneProtocol = new IRemindOneProtocolModule();

/** The watch's whole list. */
export const RemindOneEvent = new ProtocolEvent<RemindOneData[]>({
  module: 'RemindOneProtocolModule',
  eventName: 'RemindOneEvent',
  enableEvent: (on) => RemindOneProtocol.enableEvent(on),
});
