import { eq, inArray } from 'drizzle-orm';
import { uuid } from '@/app/utils/numbers/random';
import { AppDatabase } from './AppDatabase';
import type { Collection } from './Collection';
import { schemas, type NewRecord } from './schemas';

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

/** What tells one shown value from the others: account, kind of period, day and activity. */
export interface ShownKey {
  appId: string;
  dateType: string;
  date: string;
  dataType: string;
}

type Content<T extends ShownType> = Omit<
  NewRecord<T>,
  keyof ShownKey | 'id' | 'deviceType' | 'createTime'
>;

/** The record of exactly this key. */
export function shownRecord<T extends ShownType>(type: T, key: ShownKey) {
  const schema = schemas[type];
  return AppDatabase.queryRecords(type).filtered(
    eq(schema.appId, key.appId),
    eq(schema.dateType, key.dateType),
    eq(schema.date, key.date),
    eq(schema.dataType, key.dataType),
  ).first;
}

export function insertShown<T extends ShownType>(type: T, key: ShownKey, content: Content<T>) {
  const record = { id: uuid(), ...key, deviceType: '', ...content, createTime: Date.now() };
  AppDatabase.insertRecord(type, record as NewRecord<T>);
}

/** Replaces the content of the key's record, or creates it. */
export function updateShown<T extends ShownType>(type: T, key: ShownKey, content: Content<T>) {
  const stored = shownRecord(type, key);
  if (!stored) return insertShown(type, key, content);
  const change = { id: stored.id, ...content, createTime: Date.now() };
  AppDatabase.updateRecord(type, change as NewRecord<T>);
}
