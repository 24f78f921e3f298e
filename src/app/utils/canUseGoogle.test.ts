import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterEach, expect, test, vi } from 'vitest';
import { newPhone } from '../../../sim/testing/phone';
import { canUseGoogle } from './canUseGoogle';

let server: Server;

/** Google's stand-in; without a status it never answers. */
async function googleAnswers(status?: number): Promise<void> {
  server = createServer((request, response) => {
    const asked = request.url?.includes('/maps/api/geocode/json?sensor=true&address=Taipei');
    if (status) response.writeHead(asked ? status : 404).end();
  });
  await new Promise<void>((ready) => void server.listen(0, ready));
  newPhone({}, `http://127.0.0.1:${(server.address() as AddressInfo).port}`);
}

afterEach(() => {
  vi.useRealTimers();
  server.closeAllConnections();
  server.close();
});

test.each([
  [200, true],
  [403, false],
])('Google answers %i', async (status, usable) => {
  await googleAnswers(status);
  expect(await canUseGoogle()).toBe(usable);
});

test('Google is silent, or there is no network', async () => {
  await googleAnswers();
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const answer = canUseGoogle();
  vi.advanceTimersByTime(5000);
  expect(await answer).toBe(false);
  newPhone();
  expect(await canUseGoogle()).toBe(false);
});
