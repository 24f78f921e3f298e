import { sql, type SQL } from 'drizzle-orm';
import { SQLiteSyncDialect } from 'drizzle-orm/sqlite-core';
import type { SqliteDatabase, SqlValue } from '@/platform/storage/SqliteDatabase';
import { Collection } from './Collection';
import { recordShape, toValue } from './recordShape';
import type { NewRecord, RecordType, StoredRecord } from './schemas';

const dialect = new SQLiteSyncDialect();

const quoted = (names: string[]) => names.map((name) => `"${name}"`).join(', ');

/** The database as `customeOP` hands it out, for accessors that write several records at once. */
export class OpenDatabase {
  /** Grows with every write, so that collections know when to read again. */
  writes = 0;

  constructor(private readonly sqlite: SqliteDatabase) {}

  /** Runs the work as one transaction: a failure leaves everything as it was, and reaches the caller. */
  write<R>(work: () => R): R {
    this.run('begin immediate');
    try {
      const result = work();
      this.run('commit');
      return result;
    } catch (error) {
      this.undo();
      throw error;
    }
  }

  /** Each write within the work waits for the disk, which others leave to the system. */
  flushed(work: () => void): void {
    this.sqlite.all('pragma synchronous = full');
    try {
      work();
    } finally {
      this.sqlite.all('pragma synchronous = normal');
    }
  }

  compact(): void {
    this.run('vacuum');
    // The journal holds what was written before, and isn't emptied by itself.
    this.sqlite.all('pragma wal_checkpoint(truncate)');
  }

  /** Inside `write`. */
  create<T extends RecordType>(type: T, records: Iterable<NewRecord<T>>): void {
    const { names, toValues } = recordShape(type);
    const places = names.map(() => '?').join(', ');
    this.run(
      `insert into "${type}" (${quoted(names)}) values (${places})`,
      mapped(records, toValues),
    );
  }

  /** Inside `write`: sets the given fields of every record of the collection. */
  change<T extends RecordType>(records: Collection<T>, fields: Partial<NewRecord<T>>): void {
    const given = Object.entries(fields).filter(([, value]) => value !== undefined);
    const set = given.map(([name, value]) => sql`${sql.identifier(name)} = ${toValue(value)}`);
    if (set.length === 0) return;
    this.runQuery(
      sql`update ${sql.identifier(records.type)} set ${sql.join(set, sql`, `)}${where(records.condition)}`,
    );
  }

  /** Inside `write`. */
  delete<T extends RecordType>(records: Collection<T>): void {
    this.runQuery(sql`delete from ${sql.identifier(records.type)}${where(records.condition)}`);
  }

  records<T extends RecordType>(type: T): Collection<T> {
    return new Collection(this, type);
  }

  select<T extends RecordType>(type: T, condition?: SQL, order?: SQL): StoredRecord<T>[] {
    const { names, toRecord } = recordShape(type);
    return this.selectValues(type, names, condition, order).map(toRecord);
  }

  selectValues(type: RecordType, names: string[], condition?: SQL, order?: SQL): SqlValue[][] {
    const by = order ? sql`${order}, rowid` : sql`rowid`;
    const query = dialect.sqlToQuery(
      sql`select ${sql.raw(quoted(names))} from ${sql.identifier(type)}${where(condition)} order by ${by}`,
    );
    return this.sqlite.all(query.sql, query.params as SqlValue[]);
  }

  close(): void {
    this.sqlite.close();
  }

  private run(statement: string, rows?: Iterable<SqlValue[]>): void {
    this.writes += 1;
    this.sqlite.run(statement, rows);
  }

  private runQuery(query: SQL): void {
    const { sql: statement, params } = dialect.sqlToQuery(query);
    this.run(statement, [params as SqlValue[]]);
  }

  private undo(): void {
    try {
      this.run('rollback');
    } catch {
      // SQLite has already undone it, as it does when the disk is full.
    }
  }
}

const where = (condition?: SQL) => (condition ? sql` where ${condition}` : sql``);

function* mapped<A, B>(values: Iterable<A>, change: (value: A) => B): Iterable<B> {
  for (const value of values) yield change(value);
}
