/*
 * Gives the path of the SQLite WebAssembly binary inside the installed sql.js package.
 */
import { createRequire } from 'node:module';

export default createRequire(import.meta.url).resolve('sql.js/dist/sql-wasm.wasm');
