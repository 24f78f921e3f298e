import { Worker } from 'node:worker_threads';
import { builtForNode } from './support/builtForNode.mjs';

/** The way of a watch's history into the service. The app runs in a thread of its own, so that the service's work isn't taken for its. */
export async function measure({ address }) {
  const worker = new Worker(await builtForNode('uploads'), {
    workerData: { address: address.replace(/\/$/, '') },
  });
  const rows = await new Promise((resolve, reject) => {
    worker.once('message', resolve);
    worker.once('error', reject);
  });
  await worker.terminate();
  return rows;
}
