import { File } from 'expo-file-system';
import { defaultDatabaseDirectory, openDatabaseSync } from 'expo-sqlite';
import type { SqliteDatabase } from './SqliteDatabase';

/** Phones bring SQLite with them: there is nothing to load. */
export const prepareDatabase = (): Promise<void> => Promise.resolve();

export function openSqlite(file: string): SqliteDatabase {
  const database = openDatabaseSync(file);
  try {
    // The app writes often and little; with this journal a write doesn't wait for the disk.
    database.execSync('pragma journal_mode = wal; pragma synchronous = normal');
  } catch (error) {
    database.closeSync();
    throw error;
  }
  return {
    run: (statement, rows = [[]]) => {
      const prepared = database.prepareSync(statement);
      try {
        for (const values of rows) prepared.executeSync(values);
      } finally {
        prepared.finalizeSync();
      }
    },
    all: (query, values = []) => {
      const prepared = database.prepareSync(query);
      try {
        return prepared.executeForRawResultSync(values).getAllSync();
      } finally {
        prepared.finalizeSync();
      }
    },
    close: () => database.closeSync(),
  };
}

/** Gives a database that isn't open another name, with the journals that belong to it. */
export function renameSqlite(file: string, newName: string): void {
  for (const ending of ['', '-wal', '-shm', '-journal']) {
    const part = new File(`file://${defaultDatabaseDirectory}`, file + ending);
    if (part.exists) part.rename(newName + ending);
  }
}
