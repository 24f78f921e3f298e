import { uuid } from '@/app/utils/numbers/random';
import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { REALTIME_ACTIVITY_CACHE_SCHEMA as LIVE } from '../schemas';
import { shownRecord, shownRecords } from '../shownRecords';

export interface LiveValue {
  appId: string;
  dateType: string;
  date: string;
  dataType: string;
  value: string;
  LLTS?: number;
}

/** Today's live values. */
export const RealtimeActivityCacheORM = {
  RACInsert: (
    appId: string,
    dateType: string,
    date: string,
    dataType: string,
    values: string,
    LLTS = 0,
  ): void =>
    AppDatabase.insertRecord(LIVE, {
      id: uuid(),
      appId,
      deviceType: '',
      dateType,
      date,
      dataType,
      values,
      LLTS,
      createTime: Date.now(),
    }),

  /** Replaces the value, or creates it. A failure leaves the old one. */
  RACUpdate(
    appId: string,
    dateType: string,
    date: string,
    dataType: string,
    values: string,
    LLTS = 0,
  ): void {
    try {
      const stored = shownRecord(LIVE, appId, dateType, date, dataType);
      if (!stored)
        return RealtimeActivityCacheORM.RACInsert(appId, dateType, date, dataType, values, LLTS);
      AppDatabase.updateRecord(LIVE, { id: stored.id, values, LLTS, createTime: Date.now() });
    } catch {
      // The next live value comes soon.
    }
  },

  RACUpdateValues(values?: readonly LiveValue[] | null): void {
    for (const { appId, dateType, date, dataType, value, LLTS } of values ?? [])
      RealtimeActivityCacheORM.RACUpdate(appId, dateType, date, dataType, value, LLTS);
  },

  /** Without an account: everybody's. */
  RACDeleteAll: (appId?: string | null): void =>
    AppDatabase.deleteRecords(shownRecords(LIVE, { appId })),

  /** Each argument that is given narrows the search. */
  RACFind: (
    appId?: string | null,
    dateType?: string | null,
    date?: string | null,
    dataType?: string | null,
  ): Collection<'RealtimeActivityCache'> => shownRecords(LIVE, { appId, dateType, date, dataType }),

  RACFindMore: (
    appId?: string | null,
    dataType?: string | null,
    dateType?: string | null,
    dates?: readonly string[] | null,
  ): Collection<'RealtimeActivityCache'> =>
    shownRecords(LIVE, { appId, dataType, dateType, dates }),
};
