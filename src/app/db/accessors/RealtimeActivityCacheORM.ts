import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { REALTIME_ACTIVITY_CACHE_SCHEMA as LIVE } from '../schemas';
import { insertShown, shownRecords, updateShown, type ShownKey } from '../shownRecords';

export interface LiveValue extends ShownKey {
  value: string;
  LLTS?: number;
}

/** Today's live values. */
export const RealtimeActivityCacheORM = {
  // An agreed name without a caller here.
  RACInsert: (
    appId: string,
    dateType: string,
    date: string,
    dataType: string,
    values: string,
    LLTS = 0,
  ): void => insertShown(LIVE, { appId, dateType, date, dataType }, { values, LLTS }),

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
      updateShown(LIVE, { appId, dateType, date, dataType }, { values, LLTS });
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

  // An agreed name without a caller here.
  RACFindMore: (
    appId?: string | null,
    dataType?: string | null,
    dateType?: string | null,
    dates?: readonly string[] | null,
  ): Collection<'RealtimeActivityCache'> =>
    shownRecords(LIVE, { appId, dataType, dateType, dates }),
};
