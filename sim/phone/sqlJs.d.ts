/**
 * Gives the browser build of sql.js the package's own types.
 */
declare module 'sql.js/dist/sql-wasm-browser.js' {
  export { default } from 'sql.js';
}
