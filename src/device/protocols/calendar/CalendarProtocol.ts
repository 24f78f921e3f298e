/*
 * Reads and writes the events on the watch through the native calendar module. Reads of the same
 * name are merged, while writes queue up, each with its own list.
 */
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { CalendarInfo } from '@/app/db/CalendarUtils';
import { protocolModule } from '../protocolModule';

class ICalendarProtocolModule extends protocolModule('CalendarProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  getCalendar() {
    return this.native().getCalendar();
  }

  @queue({ queueSameName: true })
  @log
  setCalendar(events: CalendarInfo[]) {
    return this.native().setCalendar(events);
  }
}

export const CalendarProtocol = new ICalendarProtocolModule();
