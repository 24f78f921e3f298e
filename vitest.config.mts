import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { asBrowser, constants } from './scripts/asBrowser.mts';
import { pictureAddresses } from './scripts/pictures/addresses.mts';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** SQLite's WebAssembly is read from the disk in tests, where a browser fetches it. */
const alias = [
  { find: /^sql\.js\/dist\/sql-wasm-browser\.js$/, replacement: 'sql.js/dist/sql-wasm.js' },
  { find: /^sql\.js\/dist\/sql-wasm\.wasm\?url$/, replacement: here('./sim/testing/wasmFile.ts') },
  ...asBrowser.alias,
];

const shared = {
  setupFiles: [here('./sim/testing/setup.ts'), here('./src/root/testing/setup.ts')],
  server: { deps: { inline: true as const } },
  // Only a test that fails waits this long, and a busy machine fails none.
  testTimeout: 180_000,
  hookTimeout: 180_000,
};

/** Plain logic runs in Node (`.test.ts`), whatever draws runs in a browser's document (`.test.tsx`). */
export default defineConfig({
  plugins: [pictureAddresses()],
  define: constants,
  resolve: { ...asBrowser, alias },
  ssr: { resolve: { conditions: asBrowser.conditions, mainFields: asBrowser.mainFields } },
  test: {
    projects: [
      {
        extends: true,
        test: {
          ...shared,
          name: 'logic',
          environment: 'node',
          include: ['{src,sim}/**/*.test.ts'],
        },
      },
      {
        extends: true,
        test: {
          ...shared,
          name: 'screens',
          environment: 'jsdom',
          include: ['{src,sim}/**/*.test.tsx'],
        },
      },
    ],
  },
});
