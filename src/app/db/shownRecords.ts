import { eq, inArray } from 'drizzle-orm';
import { AppDatabase } from './AppDatabase';
import type { Collection } from './Collection';
import { schemas } from './schemas';

/** The record types that hold what the screens show. */
export type ShownType = 'UIHomeDataCache' | 'UIDetailDataCache' | 'RealtimeActivityCache';

interface Shown {
  appId?: string | null;
  dateType?: string | null;
  date?: string | null;
  dataType?: string | null;
  dates?: readonly string[] | null;
}

/** The records that meet every condition given; an empty one is none. */
export function shownRecords<T extends ShownType>(type: T, wanted: Shown): Collection<T> {
  const { appId, dateType, date, dataType, dates } = wanted;
  const schema = schemas[type];
  return AppDatabase.queryRecords(type).filtered(
    appId ? eq(schema.appId, appId) : undefined,
    dateType ? eq(schema.dateType, dateType) : undefined,
    date ? eq(schema.date, date) : undefined,
    dataType ? eq(schema.dataType, dataType) : undefined,
    dates?.length ? inArray(schema.date, [...dates]) : undefined,
  );
}

/** The record of exactly this account, kind of period, day and activity. */
export const shownRecord = <T extends ShownType>(
  type: T,
  appId: string,
  dateType: string,
  date: string,
  dataType: string,
) => {
  const schema = schemas[type];
  return AppDatabase.queryRecords(type).filtered(
    eq(schema.appId, appId),
    eq(schema.dateType, dateType),
    eq(schema.date, date),
    eq(schema.dataType, dataType),
  ).first;
};
