import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { build } from 'vite';

const here = fileURLToPath(new URL('.', import.meta.url));
const made = join(here, '../build/bench');

/** The database's figures, each against the bare driver. */
export async function measure() {
  await build({
    configFile: join(here, '../vitest.config.mts'),
    logLevel: 'error',
    build: {
      ssr: join(here, 'storedSamples.ts'),
      outDir: made,
      rolldownOptions: { output: { entryFileNames: 'storedSamples.mjs' } },
    },
  });
  const { measureSamples } = await import(pathToFileURL(join(made, 'storedSamples.mjs')).href);
  return measureSamples();
}
