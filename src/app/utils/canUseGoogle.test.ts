import { on } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { canUseGoogle } from './canUseGoogle';

const SILENT = 0;
/** A 200 that comes when the next question does. */
const LATE = 1;

let server: Server;

/** Google's stand-in, with an answer to each question; tells of those. */
async function googleAnswers(...statuses: number[]) {
  server = createServer((request, response) => {
    const isAsked = request.url?.includes('/maps/api/geocode/json?sensor=true&address=Taipei');
    const status = statuses.shift();
    if (status === LATE) server.once('request', () => response.end());
    else if (status) response.writeHead(isAsked ? status : 404).end();
  });
  await new Promise<void>((ready) => void server.listen(0, ready));
  newPhone({}, `http://127.0.0.1:${(server.address() as AddressInfo).port}`);
  return on(server, 'request');
}

const passPatience = () => vi.advanceTimersByTimeAsync(5000);

beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout'] }));
afterEach(() => {
  vi.useRealTimers();
  server.closeAllConnections();
  server.close();
});

test.each([
  ['answers', [200], true],
  ['refuses', [403, 200], false],
  ['answers only when it is asked again', [SILENT, 200], true],
  ['answers the first question after the second', [LATE], true],
  ['is silent', [SILENT, SILENT, 200], false],
])('Google %s', async (_, statuses, usable) => {
  const questions = await googleAnswers(...statuses);
  const answer = canUseGoogle();
  for (const status of statuses) {
    if (status >= 200) break;
    await questions.next();
    await passPatience();
  }
  expect(await answer).toBe(usable);
});

test('that nobody answers without a network says nothing of Google', async () => {
  const questions = await googleAnswers(SILENT, SILENT, 200);
  const { network } = thePhone();
  network.set('off');
  const answer = canUseGoogle();
  await passPatience();
  for (let times = 0; times < 2; times += 1) {
    network.set('on');
    await questions.next();
    network.set('off');
    await passPatience();
  }
  network.set('on');
  expect(await answer).toBe(true);
});
