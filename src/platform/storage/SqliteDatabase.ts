export type SqlValue = string | number | null;

/** An open database, the same on phones and in the browser. Everything answers at once. */
export interface SqliteDatabase {
  /** Prepares the statement once and runs it for each row of values. */
  run: (statement: string, rows?: Iterable<SqlValue[]>) => void;
  /** The rows that a query gives, each as the list of its columns. */
  all: (query: string, values?: SqlValue[]) => SqlValue[][];
  close: () => void;
}

/** In place of a file's name: a database that ends with the app. */
export const IN_MEMORY = ':memory:';
