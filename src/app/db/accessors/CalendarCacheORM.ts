import { eq } from 'drizzle-orm';
import { uuid } from '@/app/utils/numbers/random';
import { AppDatabase } from '../AppDatabase';
import type { CalendarInfo } from '../CalendarUtils';
import type { Collection } from '../Collection';
import { toMs } from '../moments';
import { CALENDAR_SCHEMA, CalendarSchama } from '../schemas';

type Event = Partial<CalendarInfo>;

const fields = ['startDate', 'endDate', 'remindDate', 'title', 'content'] as const;

const isSame = (event: Event, stored: Event) =>
  fields.every((field) => (event[field] ?? '') === stored[field]);

/** The calendar events last sent to each watch. */
export const CalendarCacheORM = {
  /** Replaces what is stored for the watch. */
  CCUpdateVals(appId: string, deviceId: string, events: readonly Event[]): void {
    CalendarCacheORM.CCDelete(deviceId);
    for (const { startDate, endDate, remindDate, title, content } of events)
      CalendarCacheORM.CCUpdate(appId, deviceId, startDate, endDate, remindDate, title, content);
  },

  CCUpdate: (
    appId = '',
    deviceId = '',
    startDate = '',
    endDate = '',
    remindDate = '',
    title = '',
    content = '',
  ): void =>
    AppDatabase.insertRecord(CALENDAR_SCHEMA, {
      id: uuid(),
      appId,
      deviceId,
      startDate,
      endDate,
      remindDate,
      title,
      content,
      createTime: Date.now(),
    }),

  /** Without a watch: those of every watch. */
  CCDelete: (deviceId?: string | null): void =>
    AppDatabase.deleteRecords(CalendarCacheORM.CCFind(deviceId)),

  /** Without a watch: those of every watch. */
  CCFind: (deviceId?: string | null): Collection<'CalendarInfo'> =>
    AppDatabase.queryRecords(CALENDAR_SCHEMA).filtered(
      deviceId ? eq(CalendarSchama.deviceId, deviceId) : undefined,
    ),

  /**
   * Whether the events differ from those last sent to the watch. Where their number is the same, the given list is put
   * into the order of time, in which it then goes to the watch.
   */
  CCCheckIfNeedPush(deviceId: string, events?: Event[] | null): boolean {
    const stored = CalendarCacheORM.CCFind(deviceId).rows;
    if (stored.length !== (events?.length ?? 0)) return true;
    if (!events || events.length === 0) return false;
    events.sort((a, b) => toMs(a.startDate ?? '') - toMs(b.startDate ?? ''));
    return events.some((event) => !stored.some((known) => isSame(event, known)));
  },
};
