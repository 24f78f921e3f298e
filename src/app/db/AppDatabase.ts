import type { Collection } from './Collection';
import { OpenDatabase } from './OpenDatabase';
import { openStored, type DatabaseState } from './openStored';
import type { NewRecord, RecordType } from './schemas';

let database: OpenDatabase | undefined;

function opened(): OpenDatabase {
  if (!database) throw new Error('The database is not open yet');
  return database;
}

/** The one database of the app. Everything answers at once; each write is a transaction of its own. */
export const AppDatabase = {
  /** What became of the stored data when it was opened. */
  state: { kind: 'ready' } as DatabaseState,

  /** Opens the database and brings it to the present version; once, before the first screen. */
  open(): DatabaseState {
    database?.close();
    database = undefined;
    const { sqlite, state } = openStored();
    database = new OpenDatabase(sqlite);
    AppDatabase.state = state;
    return state;
  },

  insertRecord<T extends RecordType>(type: T, record: NewRecord<T>): void {
    opened().write(() => opened().create(type, [record]));
  },

  /** Sets the given fields of the record with that `id`, or creates it. */
  updateRecord<T extends RecordType>(
    type: T,
    record: Partial<NewRecord<T>> & { id: string },
  ): void {
    const stored = opened().records(type).only([record]);
    opened().write(() => {
      if (stored.length > 0) opened().change(stored, record);
      else opened().create(type, [record as NewRecord<T>]);
    });
  },

  /** Every record of the type. */
  queryRecords: <T extends RecordType>(type: T): Collection<T> => opened().records(type),

  deleteRecords<T extends RecordType>(records: Collection<T>): void {
    opened().write(() => opened().delete(records));
  },

  /** For writes of several records in one transaction. */
  customeOP: <R>(operation: (database: OpenDatabase) => R): R => operation(opened()),
};
