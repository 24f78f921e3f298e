import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { afterAll } from 'vitest';
import { createService, type SimulatedService } from '../service/createService';

/** A simulated service of the test's own, at an address for `newPhone({}, address)`. */
export async function startService(): Promise<
  SimulatedService & { address: string; close: () => void }
> {
  const service = createService();
  const server = createServer(getRequestListener(service.fetch));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  const close = () => {
    server.close();
    server.closeAllConnections();
  };
  return Object.assign(service, { address: `http://127.0.0.1:${port}`, close });
}

/** One for all the tests of a file, closed after the last. */
export async function serviceOfTheFile() {
  const service = await startService();
  afterAll(service.close);
  return service;
}
