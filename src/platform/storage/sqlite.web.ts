import type { SqlJsStatic } from 'sql.js';
import { page } from '../page';
import { IN_MEMORY, type SqliteDatabase } from './SqliteDatabase';

const SAVE_EVERY_MS = 1000;

// The app may put the phone's timers in place of these once a database is open: clearing a number of the browser's
// there would stop another timer.
const { setTimeout, clearTimeout } = globalThis;

let engine: SqlJsStatic | undefined;

/** Asks the phone for SQLite; it has to be there before a database is opened. */
export async function prepareDatabase(): Promise<void> {
  engine ??= await page().sqlite();
}

/** The database lives in memory; its bytes follow into a file of the phone, at most once a second. */
export function openSqlite(file: string): SqliteDatabase {
  if (!engine) throw new Error('SQLite is not loaded');
  const phone = page();
  const database = new engine.Database(file === IN_MEMORY ? null : phone.readBytes(file));
  let saving: ReturnType<typeof setTimeout> | undefined;

  const save = () => {
    if (saving === undefined) return;
    clearTimeout(saving);
    saving = undefined;
    try {
      phone.writeBytes(file, database.export());
    } catch {
      saving = setTimeout(save, SAVE_EVERY_MS);
    }
  };
  const saveLater = () => {
    if (saving !== undefined || file === IN_MEMORY) return;
    // As on a phone, a change begins with a journal: on a full disk it fails here and changes nothing.
    phone.writeBytes(`${file}-journal`, new Uint8Array());
    saving = setTimeout(save, SAVE_EVERY_MS);
  };
  const saveWhenHidden = () => {
    if (document.hidden) save();
  };
  // SQLite outlives the app, and would keep the memory of a database that nobody closes.
  const leave = ({ persisted }: PageTransitionEvent) => {
    save();
    if (!persisted) database.close();
  };
  if (typeof document !== 'undefined') {
    document.addEventListener('visibilitychange', saveWhenHidden);
    window.addEventListener('pagehide', leave);
  }

  return {
    run: (statement, rows = [[]]) => {
      saveLater();
      const prepared = database.prepare(statement);
      try {
        for (const values of rows) prepared.run(values);
      } finally {
        prepared.free();
      }
    },
    all: (query, values = []) => {
      const prepared = database.prepare(query);
      try {
        const rows = [];
        prepared.bind(values);
        // Only bytes come as an array, and no column holds any.
        while (prepared.step()) rows.push(prepared.get() as (string | number | null)[]);
        return rows;
      } finally {
        prepared.free();
      }
    },
    close: () => {
      save();
      database.close();
      if (typeof document === 'undefined') return;
      document.removeEventListener('visibilitychange', saveWhenHidden);
      window.removeEventListener('pagehide', leave);
    },
  };
}

export function renameSqlite(file: string, newName: string): void {
  page().writeBytes(newName, page().readBytes(file) ?? new Uint8Array());
  page().writeBytes(file, new Uint8Array());
}
