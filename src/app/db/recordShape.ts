import { getTableColumns } from 'drizzle-orm';
import type { SqlValue } from '@/platform/storage/SqliteDatabase';
import { schemas, type NewRecord, type RecordType, type StoredRecord } from './schemas';

/** How the records of a type lie in its table. */
export interface RecordShape<T extends RecordType> {
  names: string[];
  toValues: (record: NewRecord<T>) => SqlValue[];
  toRecord: (values: SqlValue[]) => StoredRecord<T>;
}

export const toValue = (value: unknown): SqlValue =>
  value instanceof Date ? value.getTime() : ((value ?? null) as SqlValue);

const shapes = new Map<RecordType, unknown>();

export function recordShape<T extends RecordType>(type: T): RecordShape<T> {
  const known = shapes.get(type) as RecordShape<T> | undefined;
  if (known) return known;
  const columns = Object.values(getTableColumns(schemas[type]));
  const names = columns.map((column) => column.name);
  const isDate = columns.map((column) => column.dataType === 'date');
  const defaults = columns.map((column) => column.default);
  const shape: RecordShape<T> = {
    names,
    toValues: (record) => {
      const fields = record as Record<string, unknown>;
      return names.map((name, at) => toValue(fields[name] ?? defaults[at]));
    },
    toRecord: (values) => {
      const record: Record<string, SqlValue | Date> = {};
      for (let at = 0; at < names.length; at += 1) {
        const value = values[at] ?? null;
        record[names[at] as string] = isDate[at] && value !== null ? new Date(value) : value;
      }
      return record as StoredRecord<T>;
    },
  };
  shapes.set(type, shape);
  return shape;
}
