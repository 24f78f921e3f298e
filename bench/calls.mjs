import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { build } from 'vite';

const here = fileURLToPath(new URL('.', import.meta.url));
const made = join(here, '../build/bench');

/** What the way to a device costs, beside the same calls made straight to its module. */
export async function measure() {
  await build({
    configFile: join(here, '../vitest.config.mts'),
    logLevel: 'error',
    build: {
      ssr: join(here, 'deviceCalls.ts'),
      outDir: made,
      emptyOutDir: false,
      rolldownOptions: { output: { entryFileNames: 'deviceCalls.mjs' } },
    },
  });
  const { measureCalls } = await import(pathToFileURL(join(made, 'deviceCalls.mjs')).href);
  return measureCalls();
}
