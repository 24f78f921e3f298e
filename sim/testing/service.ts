import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { afterAll } from 'vitest';
import { createService } from '../service/createService';
import { holdAnswer } from './atRest';

/** A simulated service of the test's own, at an address for `newPhone({}, address)`. */
export async function startService() {
  const service = createService();
  const server = createServer(getRequestListener(service.fetch));
  // On a busy machine a request would meet the closing of the idle connection that it takes.
  server.keepAliveTimeout = 0;
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  const close = () => {
    server.close();
    server.closeAllConnections();
  };
  /** The next request to that path is served, but its answer comes only when it is released, or after the test. */
  const hold = (path: string) => {
    const { until, ...held } = holdAnswer();
    service.faults.push({ path, answer: 'late', until });
    return held;
  };
  return Object.assign(service, { address: `http://127.0.0.1:${port}`, close, hold });
}

/** One for all the tests of a file, closed after the last. */
export async function serviceOfTheFile() {
  const service = await startService();
  afterAll(service.close);
  return service;
}
