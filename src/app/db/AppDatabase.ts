import { eq, getTableName } from 'drizzle-orm';
import type { Collection } from './Collection';
import { OpenDatabase } from './OpenDatabase';
import { openStored, type DatabaseState } from './openStored';
import { openSchemas, type NewRecord, type RecordType } from './schemas';

function take() {
  const { sqlite, ...how } = openStored();
  return { database: new OpenDatabase(sqlite), ...how };
}

let stored: ReturnType<typeof take> | undefined;

function open() {
  stored?.database.close();
  stored = undefined;
  return (stored = take());
}

const opened = (): OpenDatabase => (stored ?? open()).database;

/** The one database of the app. Everything answers at once; each write is a transaction of its own. */
export const AppDatabase = {
  /** What became of the stored data when it was opened. */
  get state(): DatabaseState {
    return (stored ?? open()).state;
  },

  /** Whether what is written outlives the app. A database in memory gives way once the phone takes the stored one. */
  isKept(): boolean {
    const before = stored ?? open();
    if (!before.isInMemory) return true;
    const now = take();
    if (!now.isInMemory) stored = now;
    (now.isInMemory ? now : before).database.close();
    return !now.isInMemory;
  },

  /** Opens the database and brings it to the present version. Its first use does the same. */
  open: (): DatabaseState => open().state,

  insertRecord<T extends RecordType>(type: T, record: NewRecord<T>): void {
    opened().write(() => opened().create(type, [record]));
  },

  /** Sets the given fields of the record with that `id`, or creates it. */
  updateRecord<T extends RecordType>(
    type: T,
    record: Partial<NewRecord<T>> & { id: string },
  ): void {
    const known = opened().records(type).only([record]);
    opened().write(() => {
      if (known.length > 0) opened().change(known, record);
      else opened().create(type, [record as NewRecord<T>]);
    });
  },

  /** Every record of the type. */
  queryRecords: <T extends RecordType>(type: T): Collection<T> => opened().records(type),

  deleteRecords<T extends RecordType>(records: Collection<T>): void {
    opened().write(() => opened().delete(records));
  },

  /** Removes every record of the account, of whatever type. */
  deleteAccount(appId: string): void {
    opened().write(() => {
      for (const schema of openSchemas)
        opened().delete(opened().records(getTableName(schema)).filtered(eq(schema.appId, appId)));
    });
    // SQLite leaves what was deleted in the file until something else takes its place.
    opened().compact();
  },

  /** What the work writes is on the disk when it ends, and survives a power cut. */
  flushed: (work: () => void): void => opened().flushed(work),

  /** For writes of several records in one transaction. */
  customeOP: <R>(operation: (database: OpenDatabase) => R): R => operation(opened()),
};
