import loadSql, { type Database, type SqlValue, type Statement } from 'sql.js';
import type { Phone } from '../../phone/Phone';
import { takeLeftDatabase } from '../../phone/sqlite';
import { idle, SharedObject, type StandIn } from '../StandIn';

const sql = await loadSql();
/** They outlive the app. */
const onPhones = new WeakMap<Phone, Map<string, Database>>();

class NativeStatement extends SharedObject {
  declare prepared: Statement;

  runSync(_database: unknown, values: Record<string, SqlValue>) {
    this.prepared.bind(Object.values(values));
    return { firstRowValues: this.prepared.step() ? this.prepared.get() : [] };
  }
  getAllSync() {
    const rows = [];
    while (this.prepared.step()) rows.push(this.prepared.get());
    return rows;
  }
  getColumnNamesSync() {
    return this.prepared.getColumnNames();
  }
  finalizeSync() {
    this.prepared.free();
  }
}

export const standIn: StandIn = ({ phone }) => {
  const databases = onPhones.get(phone) ?? new Map<string, Database>();
  onPhones.set(phone, databases);

  class NativeDatabase extends SharedObject {
    private readonly database: Database;

    constructor(path: string) {
      super();
      this.database =
        databases.get(path) ?? new sql.Database(takeLeftDatabase(phone.disk, sql, path));
      databases.set(path, this.database);
    }
    initSync() {}
    closeSync() {}
    execSync(text: string) {
      this.database.exec(text);
    }
    prepareSync(statement: NativeStatement, text: string) {
      statement.prepared = this.database.prepare(text);
    }
  }

  return {
    expo: {
      ExpoSQLite: {
        defaultDatabaseDirectory: '/documents/SQLite',
        NativeDatabase,
        NativeStatement,
        ...idle('ensureDatabasePathExistsSync'),
      },
    },
  };
};
