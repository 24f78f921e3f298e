import { eq } from 'drizzle-orm';
import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { WATCHFACE_SCHEMA, WatchFaceSchema, type NewRecord } from '../schemas';

/** The watch faces saved on the phone. */
export const WatchfaceORM = {
  /** The account's faces for one product, oldest first. */
  findSavedWatchByAppId: (appId: string, deviceType: string): Collection<'watchfacelist'> =>
    AppDatabase.queryRecords(WATCHFACE_SCHEMA)
      .filtered(eq(WatchFaceSchema.appId, appId), eq(WatchFaceSchema.deviceType, deviceType))
      .sorted(WatchFaceSchema.createTime),

  insertWatch: (record: NewRecord<'watchfacelist'>): void =>
    AppDatabase.insertRecord(WATCHFACE_SCHEMA, record),

  deleteByWatchId: (id: string): void =>
    AppDatabase.deleteRecords(AppDatabase.queryRecords(WATCHFACE_SCHEMA).only([{ id }])),
};
