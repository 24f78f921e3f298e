import { ne } from 'drizzle-orm';
import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { UI_HOMEDATACACHE_SCHEMA as HOME, UIHomeDataCacheSchema } from '../schemas';
import { insertShown, shownRecords, updateShown, type ShownKey } from '../shownRecords';

export interface HomeValue extends ShownKey {
  value: number;
  LLTS: number;
  unit?: number;
}

/** The values of the home screen. */
export const UIHomeDataCacheORM = {
  // An agreed name without a caller here.
  UIHDCInsert: (
    appId: string,
    dateType: string,
    date: string,
    dataType: string,
    value: number,
    LLTS: number,
    unit = 0,
  ): void => insertShown(HOME, { appId, dateType, date, dataType }, { value, LLTS, unit }),

  /** Replaces the value of that account, kind of period, day and activity, or creates it. */
  UIHDCUpdate(
    appId: string,
    dateType: string,
    date: string,
    dataType: string,
    value: number,
    LLTS: number,
    unit = 0,
  ): void {
    updateShown(HOME, { appId, dateType, date, dataType }, { value, LLTS, unit });
  },

  // An agreed name without a caller here.
  UIHDCUpdateValues(values?: readonly HomeValue[] | null): void {
    for (const { appId, dateType, date, dataType, value, LLTS, unit } of values ?? [])
      UIHomeDataCacheORM.UIHDCUpdate(appId, dateType, date, dataType, value, LLTS, unit);
  },

  /** Without an account: everybody's. */
  UIHDCDeleteAll: (appId?: string | null): void =>
    AppDatabase.deleteRecords(shownRecords(HOME, { appId })),

  /** Each argument that is given narrows the search; null when nothing is found. */
  UIHDCFind(
    appId?: string | null,
    dateType?: string | null,
    date?: string | null,
    dataType?: string | null,
  ): Collection<'UIHomeDataCache'> | null {
    const found = shownRecords(HOME, { appId, dateType, date, dataType });
    return found.length > 0 ? found : null;
  },

  UIHDCFindMore: (
    appId?: string | null,
    dataType?: string | null,
    dateType?: string | null,
    dates?: readonly string[] | null,
    nonZeroOnly = false,
  ): Collection<'UIHomeDataCache'> =>
    shownRecords(HOME, { appId, dataType, dateType, dates }).filtered(
      nonZeroOnly ? ne(UIHomeDataCacheSchema.value, 0) : undefined,
    ),
};
