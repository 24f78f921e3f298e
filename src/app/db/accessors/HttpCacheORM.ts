import { eq } from 'drizzle-orm';
import { uuid } from '@/app/utils/numbers/random';
import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { deleteGiven, type Given } from '../given';
import { storedAccountId } from '../owner';
import { HTTPCACHE_SCHEMA, HttpCacheSchema, type NewRecord } from '../schemas';

type NewAnswer = NewRecord<'HttpCache'>;

/** The service's answers that may be given again. */
export const HttpCacheORM = {
  /** The signed-in account's answers under the address's MD5. */
  async findByAppIdAndUrl(md5Id: string): Promise<Collection<'HttpCache'>> {
    const appId = await storedAccountId();
    return AppDatabase.queryRecords(HTTPCACHE_SCHEMA).filtered(
      eq(HttpCacheSchema.appId, appId),
      eq(HttpCacheSchema.md5Id, md5Id),
    );
  },

  /** Stores an answer for the signed-in account. */
  async keepCache(fields: Omit<NewAnswer, 'id' | 'appId' | 'createTime'>): Promise<void> {
    const appId = await storedAccountId();
    const createTime = Date.now();
    AppDatabase.insertRecord(HTTPCACHE_SCHEMA, { ...fields, id: uuid(), appId, createTime });
  },

  updateCache: (fields: Partial<NewAnswer> & { id: string }): void =>
    AppDatabase.updateRecord(HTTPCACHE_SCHEMA, fields),

  deleteCache: (records: Given<'HttpCache'>): void => deleteGiven(HTTPCACHE_SCHEMA, records),
};
