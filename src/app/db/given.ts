import { AppDatabase } from './AppDatabase';
import { Collection } from './Collection';
import type { RecordType, StoredRecord } from './schemas';

/** What callers hand over for deletion: a collection, a record of it, or a list of them. */
export type Given<T extends RecordType> =
  Collection<T> | StoredRecord<T> | readonly StoredRecord<T>[];

export function deleteGiven<T extends RecordType>(type: T, records: Given<T>): void {
  if (records instanceof Collection) return AppDatabase.deleteRecords(records);
  const list = Array.isArray(records) ? records : [records];
  AppDatabase.deleteRecords(AppDatabase.queryRecords(type).only(list));
}
