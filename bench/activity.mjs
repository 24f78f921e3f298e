import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
import { build } from 'vite';

const here = fileURLToPath(new URL('.', import.meta.url));
const made = join(here, '../build/bench');

/** The way of a watch's history into the service. The app runs in a thread of its own, so that the service's work isn't taken for its. */
export async function measure({ address }) {
  await build({
    configFile: join(here, '../vitest.config.mts'),
    logLevel: 'error',
    build: {
      ssr: join(here, 'uploads.ts'),
      outDir: made,
      emptyOutDir: false,
      rolldownOptions: { output: { entryFileNames: 'uploads.mjs' } },
    },
  });
  const worker = new Worker(join(made, 'uploads.mjs'), {
    workerData: { address: address.replace(/\/$/, '') },
  });
  const rows = await new Promise((resolve, reject) => {
    worker.once('message', resolve);
    worker.once('error', reject);
  });
  await worker.terminate();
  return rows;
}
