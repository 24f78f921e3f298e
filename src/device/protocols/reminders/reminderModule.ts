/*
 * Builds the base class of both reminder protocols. `Held` ties each module name to its form of
 * reminder, so one set of methods is typed correctly for either. Reads are queued with
 * `mergeSameName` and changes with `queueSameName`; the event part comes from `switchedModule`.
 */
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { RemindData, RemindOneData } from '@/app/store/types/reminders';
import { nativeModule } from '@/platform/native';
import type { ReminderList } from '../../contract/reminders';
import { switchedModule } from '../protocolModule';

interface Held {
  RemindProtocolModule: RemindData;
  RemindOneProtocolModule: RemindOneData;
}

/** What both kinds of watches do with their list of reminders. */
export function reminderModule<Name extends keyof Held>(name: Name) {
  type Reminder = Held[Name];
  // Fetched once, when the class is built, and shared by its instances, whereas `native()` asks
  // for the module on each call.
  const list = nativeModule<ReminderList<Reminder>>(name);

  class ReminderModule extends switchedModule(name) {
    @queue({ mergeSameName: true })
    @log
    getRemind(id: number) {
      return list.getRemind(id);
    }

    @queue({ mergeSameName: true })
    @log
    getAllRemind(all: boolean) {
      return list.getAllRemind(all);
    }

    @queue({ queueSameName: true })
    @log
    addRemind(reminder: Reminder) {
      return list.addRemind(reminder);
    }

    @queue({ queueSameName: true })
    @log
    editRemind(id: number, reminder: Reminder) {
      return list.editRemind(id, reminder);
    }

    @queue({ queueSameName: true })
    @log
    deleteRemind(id: number) {
      return list.deleteRemind(id);
    }
  }
  return ReminderModule;
}
