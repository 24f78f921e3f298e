import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { build } from 'vite';

const here = fileURLToPath(new URL('.', import.meta.url));
const made = join(here, '../build/bench');

/** How long the home screen waits for its month once the service has answered. */
export async function measure() {
  await build({
    configFile: join(here, '../vitest.config.mts'),
    logLevel: 'error',
    build: {
      ssr: join(here, 'composedMonth.ts'),
      outDir: made,
      emptyOutDir: false,
      rolldownOptions: { output: { entryFileNames: 'composedMonth.mjs' } },
    },
  });
  const { measureMonth } = await import(pathToFileURL(join(made, 'composedMonth.mjs')).href);
  return measureMonth();
}
