import { eq, inArray } from 'drizzle-orm';
import type { KeptKey } from '@/app/config/storageKeys';
import { uuid } from '@/app/utils/numbers/random';
import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import type { OpenDatabase } from '../OpenDatabase';
import { toDate, type Moment } from '../moments';
import { GLOBAL_STATUS_CACHE_SCHEMA, GlobalStatusCacheSchema as Status } from '../schemas';

export interface StatusValue {
  appId: string;
  key: KeptKey;
  date?: Moment;
  valueStr?: string;
  valueInt?: number;
}

/** What an update writes: a value that isn't given is reset. */
function written({ date = Date.now(), valueStr = '', valueInt = 0 }: StatusValue) {
  const at = toDate(date);
  return { date: at, dateMS: at.getTime(), valueStr, valueInt, createTime: Date.now() };
}

const newRecord = (status: StatusValue) => ({
  id: uuid(),
  appId: status.appId,
  deviceType: '',
  key: status.key,
  ...written(status),
});

const ofKey = (appId: string, key: KeptKey) =>
  AppDatabase.queryRecords(GLOBAL_STATUS_CACHE_SCHEMA).filtered(
    eq(Status.appId, appId),
    eq(Status.key, key),
  );

/**
 * What the phone keeps of an account, one value under each key; the empty account stands for nobody. In spite of its name
 * no cache: most of it is nowhere else.
 */
export const GlobalStatusCacheORM = {
  GSCInsert: (status: StatusValue): void =>
    AppDatabase.insertRecord(GLOBAL_STATUS_CACHE_SCHEMA, newRecord(status)),

  /** Replaces the value under the key, or creates it. A failure leaves the old one. */
  GSCUpdate(status: StatusValue): void {
    try {
      const stored = ofKey(status.appId, status.key).first;
      if (!stored) return GlobalStatusCacheORM.GSCInsert(status);
      AppDatabase.updateRecord(GLOBAL_STATUS_CACHE_SCHEMA, { id: stored.id, ...written(status) });
    } catch {
      // The writer finds the old value and writes again.
    }
  },

  /** The same inside a transaction, with which it fails. A value that is nobody's takes the place of everybody's. */
  GSCReplace(database: OpenDatabase, status: StatusValue): void {
    database.delete(GlobalStatusCacheORM.GSCFindMore(status.appId || null, [status.key]));
    database.create(GLOBAL_STATUS_CACHE_SCHEMA, [newRecord(status)]);
  },

  GSCDeleteAll: (appId: string, key: KeptKey): void => AppDatabase.deleteRecords(ofKey(appId, key)),

  /** Each argument that is given narrows the search. */
  GSCFindMore: (
    appId?: string | null,
    keys?: readonly KeptKey[] | null,
  ): Collection<'GlobalStatusCache'> =>
    AppDatabase.queryRecords(GLOBAL_STATUS_CACHE_SCHEMA).filtered(
      appId == null ? undefined : eq(Status.appId, appId),
      keys?.length ? inArray(Status.key, [...keys]) : undefined,
    ),
};
