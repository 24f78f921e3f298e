/// <reference path="./sqlJs.d.ts" />
import type { SqlJsStatic } from 'sql.js';
import engineAddress from 'sql.js/dist/sql-wasm.wasm?url';
import type { Disk } from './disk';

let engine: Promise<SqlJsStatic> | undefined;

/** SQLite, which every phone has ready for its apps. */
export const sqlite = (): Promise<SqlJsStatic> =>
  (engine ??= import('sql.js/dist/sql-wasm-browser.js').then(({ default: load }) =>
    load({ locateFile: () => engineAddress }),
  ));

type Row = Record<string, string | number>;

export const DATABASE = 'rivanta.db';
/** A version of the database before the present one: the app adds the tables that it lacks. */
const EARLIER_VERSION = 12;

const left = new WeakMap<Disk, { table: string; rows: Row[] }>();

/** Leaves the app a database with these records. Writing it takes SQLite, so it is there once that is asked for. */
export const leaveDatabase = (disk: Disk, table: string, rows: Row[]): void =>
  void left.set(disk, { table, rows });

/** The bytes of the database that was left under this path, once. */
export function takeLeftDatabase(
  disk: Disk,
  loaded: SqlJsStatic,
  path: string,
): Uint8Array | undefined {
  const { table, rows } = left.get(disk) ?? {};
  if (!rows || !path.endsWith(DATABASE) || !left.delete(disk)) return undefined;
  const database = new loaded.Database();
  const columns = Object.keys(rows[0] ?? {}).map((name) => `"${name}"`);
  database.run(`create table ${table} (${columns.join()}, primary key (id))`);
  for (const row of rows)
    database.run(
      `insert into ${table} values (${columns.map(() => '?').join()})`,
      Object.values(row),
    );
  database.run(`pragma user_version = ${EARLIER_VERSION}`);
  const bytes = database.export();
  database.close();
  return bytes;
}

export async function sqliteOn(disk: Disk): Promise<SqlJsStatic> {
  const loaded = await sqlite();
  const bytes = takeLeftDatabase(disk, loaded, DATABASE);
  if (!bytes) return loaded;
  disk.files.set(DATABASE, bytes);
  disk.changed();
  return loaded;
}
