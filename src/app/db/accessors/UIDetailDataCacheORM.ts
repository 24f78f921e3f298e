import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { UI_DETAILDATACACHE_SCHEMA as DETAIL, type StoredRecord } from '../schemas';
import {
  insertShown,
  shownRecord,
  shownRecords,
  updateShown,
  type ShownKey,
} from '../shownRecords';

export interface DetailValue extends ShownKey {
  /** The series as the writer encodes it. */
  value: string;
  LLTS?: number;
  unit?: number;
}

/** The series of the detail screens. */
export const UIDetailDataCacheORM = {
  // An agreed name without a caller here.
  UIDDCInsert: (
    appId: string,
    dateType: string,
    date: string,
    dataType: string,
    values: string,
    LLTS = 0,
    unit = 0,
  ): void => insertShown(DETAIL, { appId, dateType, date, dataType }, { values, LLTS, unit }),

  /** Replaces the series, or creates it. A failure leaves the old one. */
  UIDDCUpdate(
    appId: string,
    dateType: string,
    date: string,
    dataType: string,
    values: string,
    LLTS = 0,
    unit = 0,
  ): void {
    try {
      updateShown(DETAIL, { appId, dateType, date, dataType }, { values, LLTS, unit });
    } catch {
      // What is shown can be fetched again.
    }
  },

  UIDDCUpdateValues(values?: readonly DetailValue[] | null): void {
    for (const { appId, dateType, date, dataType, value, LLTS, unit } of values ?? [])
      UIDetailDataCacheORM.UIDDCUpdate(appId, dateType, date, dataType, value, LLTS, unit);
  },

  /** Without an account: everybody's. */
  UIDDCDeleteAll: (appId?: string | null): void =>
    AppDatabase.deleteRecords(shownRecords(DETAIL, { appId })),

  UIDDCFind: (
    appId: string,
    dateType: string,
    date: string,
    dataType: string,
  ): StoredRecord<'UIDetailDataCache'> | undefined =>
    shownRecord(DETAIL, { appId, dateType, date, dataType }),

  UIDDCFindMore: (
    appId?: string | null,
    dataType?: string | null,
    dateType?: string | null,
    dates?: readonly string[] | null,
  ): Collection<'UIDetailDataCache'> => shownRecords(DETAIL, { appId, dataType, dateType, dates }),
};
