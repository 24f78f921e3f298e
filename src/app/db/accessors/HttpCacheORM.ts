import { eq } from 'drizzle-orm';
import { signedInId } from '@/app/store/signedIn';
import { uuid } from '@/app/utils/numbers/random';
import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { deleteGiven, type Given } from '../given';
import { HTTPCACHE_SCHEMA, HttpCacheSchema, type NewRecord } from '../schemas';

type NewAnswer = NewRecord<'HttpCache'>;

/** The service's answers that may be given again. */
export const HttpCacheORM = {
  /** The signed-in account's answers under the address's MD5. */
  findByAppIdAndUrl: (md5Id: string): Collection<'HttpCache'> =>
    AppDatabase.queryRecords(HTTPCACHE_SCHEMA).filtered(
      eq(HttpCacheSchema.appId, signedInId()),
      eq(HttpCacheSchema.md5Id, md5Id),
    ),

  /** Stores an answer for the signed-in account. */
  keepCache: (fields: Omit<NewAnswer, 'id' | 'appId' | 'createTime'>): void =>
    AppDatabase.insertRecord(HTTPCACHE_SCHEMA, {
      ...fields,
      id: uuid(),
      appId: signedInId(),
      createTime: Date.now(),
    }),

  updateCache: (fields: Partial<NewAnswer> & { id: string }): void =>
    AppDatabase.updateRecord(HTTPCACHE_SCHEMA, fields),

  // An agreed name without a caller here.
  deleteCache: (records: Given<'HttpCache'>): void => deleteGiven(HTTPCACHE_SCHEMA, records),
};
