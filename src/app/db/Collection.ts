import { and, asc, desc, sql, type SQL } from 'drizzle-orm';
import type { SQLiteColumn } from 'drizzle-orm/sqlite-core';
import type { SqlValue } from '@/platform/storage/SqliteDatabase';
import type { OpenDatabase } from './OpenDatabase';
import { schemas, type RecordType, type StoredRecord } from './schemas';

/**
 * Records of one type, as they are stored at the moment of looking: every later write shows. Take `rows` for a list
 * that stays as it is.
 */
export class Collection<T extends RecordType> implements Iterable<StoredRecord<T>> {
  private read: readonly StoredRecord<T>[] = [];
  private readAt = -1;

  constructor(
    private readonly database: OpenDatabase,
    readonly type: T,
    readonly condition?: SQL,
    private readonly order?: SQL,
  ) {}

  /** Read anew only when something was written since the last look. */
  get rows(): readonly StoredRecord<T>[] {
    if (this.readAt !== this.database.writes) {
      this.read = this.database.select(this.type, this.condition, this.order);
      this.readAt = this.database.writes;
    }
    return this.read;
  }

  /** These columns alone, as they are stored now: much quicker than whole records. */
  valuesOf(...columns: SQLiteColumn[]): SqlValue[][] {
    const names = columns.map(({ name }) => name);
    return this.database.selectValues(this.type, names, this.condition, this.order);
  }

  get first(): StoredRecord<T> | undefined {
    return this.rows[0];
  }

  get length(): number {
    return this.rows.length;
  }

  [Symbol.iterator](): Iterator<StoredRecord<T>> {
    return this.rows[Symbol.iterator]();
  }

  /** Those that meet every given condition as well. */
  filtered(...conditions: (SQL | undefined)[]): Collection<T> {
    const all = and(this.condition, ...conditions);
    return new Collection(this.database, this.type, all, this.order);
  }

  /** Records that are equal in the column stay in the order in which they were created. */
  sorted(column: SQLiteColumn, order: 'ascending' | 'descending' = 'ascending'): Collection<T> {
    const by = order === 'ascending' ? asc(column) : desc(column);
    return new Collection(this.database, this.type, this.condition, by);
  }

  /** Of these, the given ones. */
  only(records: readonly { id: string }[]): Collection<T> {
    const ids = JSON.stringify(records.map(({ id }) => id));
    return this.filtered(sql`${schemas[this.type].id} in (select value from json_each(${ids}))`);
  }

  toJSON(): readonly StoredRecord<T>[] {
    return this.rows;
  }
}
