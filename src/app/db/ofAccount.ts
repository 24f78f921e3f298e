import { eq, sql } from 'drizzle-orm';
import { AppDatabase } from './AppDatabase';
import type { Collection } from './Collection';
import { schemas, type RecordType } from './schemas';

/** The id as callers read it from the stored record: after an account's deletion it is empty. */
export type AccountId = string | null | undefined;

/** The records of one account; nobody's when there is no account. */
export function ofAccount<T extends RecordType>(type: T, appId: AccountId): Collection<T> {
  const records = AppDatabase.queryRecords(type);
  return records.filtered(appId ? eq(schemas[type].appId, appId) : sql`false`);
}
