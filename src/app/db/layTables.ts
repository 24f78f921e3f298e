import { getTableConfig, type SQLiteColumn } from 'drizzle-orm/sqlite-core';
import type { SqliteDatabase } from '@/platform/storage/SqliteDatabase';
import { openSchemas } from './schemas';

/** Creates the tables and columns that the stored database lacks. New columns of old records start empty. */
export function layTables(sqlite: SqliteDatabase): void {
  for (const schema of openSchemas) {
    const { name, columns, indexes } = getTableConfig(schema);
    const lines = columns.map(described).join(', ');
    sqlite.run(`create table if not exists "${name}" (${lines})`);

    const stored = sqlite.all('select name from pragma_table_info(?)', [name]).flat();
    for (const column of columns)
      if (!stored.includes(column.name)) {
        const empty = column.getSQLType() === 'text' ? "''" : '0';
        sqlite.run(
          `alter table "${name}" add column ${described(column)}${column.notNull ? ` default ${empty}` : ''}`,
        );
      }

    for (const { config } of indexes) {
      const on = config.columns.map((column) => `"${(column as SQLiteColumn).name}"`).join(', ');
      sqlite.run(`create index if not exists "${config.name}" on "${name}" (${on})`);
    }
  }
}

const described = (column: SQLiteColumn) =>
  `"${column.name}" ${column.getSQLType()}${column.primary ? ' primary key' : ''}${column.notNull ? ' not null' : ''}`;
