/// <reference path="./sqlJs.d.ts" />
import type { SqlJsStatic } from 'sql.js';
import engineAddress from 'sql.js/dist/sql-wasm.wasm?url';

let engine: Promise<SqlJsStatic> | undefined;

/** SQLite, which every phone has ready for its apps. */
export const sqlite = (): Promise<SqlJsStatic> =>
  (engine ??= import('sql.js/dist/sql-wasm-browser.js').then(({ default: load }) =>
    load({ locateFile: () => engineAddress }),
  ));
