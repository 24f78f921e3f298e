import { openSqlite, renameSqlite } from '@/platform/storage/sqlite';
import { IN_MEMORY, type SqliteDatabase } from '@/platform/storage/SqliteDatabase';
import { bringUpToDate } from './bringUpToDate';
import { isRefusedWrite } from './isRefusedWrite';
import { SCHEMA_VERSION_76 } from './versions';

const FILE = 'rivanta.db';

/** What became of the stored data at the start. */
export type DatabaseState =
  | { kind: 'ready' }
  /** It couldn't be read. The app begins anew, and the old file is kept under this name. */
  | { kind: 'unreadable'; keptAs: string }
  /** The phone doesn't let the app write, mostly because its storage is full: new data isn't kept. */
  | { kind: 'full' };

interface Opened {
  sqlite: SqliteDatabase;
  state: DatabaseState;
  /** Nothing that is written outlives the app. */
  isInMemory?: boolean;
}

/** Opens the stored database. The app starts whatever state that is in, and nothing stored is ever written over. */
export function openStored(): Opened {
  try {
    return openFile();
  } catch (error) {
    if (isRefusedWrite(error)) return inMemory();
  }
  try {
    const keptAs = `rivanta-unreadable-${Date.now()}.db`;
    renameSqlite(FILE, keptAs);
    return { ...openFile(), state: { kind: 'unreadable', keptAs } };
  } catch {
    return inMemory();
  }
}

function openFile(): Opened {
  const sqlite = upToDate(FILE);
  try {
    // Costs one page, and tells whether the phone still takes what is written.
    sqlite.run(`pragma user_version = ${SCHEMA_VERSION_76}`);
    return { sqlite, state: { kind: 'ready' } };
  } catch {
    return { sqlite, state: { kind: 'full' } };
  }
}

const inMemory = (): Opened => ({
  sqlite: upToDate(IN_MEMORY),
  state: { kind: 'full' },
  isInMemory: true,
});

function upToDate(file: string): SqliteDatabase {
  const sqlite = openSqlite(file);
  try {
    bringUpToDate(sqlite);
    return sqlite;
  } catch (error) {
    sqlite.close();
    throw error;
  }
}
