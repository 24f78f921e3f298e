import { beforeEach, expect, test, vi } from 'vitest';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { ActivityHistoryStatusORM } from '@/app/db/accessors/ActivityHistoryStatusORM';
import { ada, noel } from '../../../sim/scenes/parts/people';
import { area as tracking } from '../../../sim/service/areas/tracking';
import type { Fault } from '../../../sim/service/faults';
import { refusal } from '../../../sim/service/Site';
import { newPhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { openApp } from '../testing/openApp';
import { doNextSyncPostTask, isFinishAllPostTasks, requestSyncPostTask } from './postTasks';
import { ActivityPost } from './ActivityPost';
import { ActivityQueryDB } from './ActivityQueryDB';
import { requestUpload } from './requestUpload';

let app: Awaited<ReturnType<typeof openApp>>;
const service = await serviceOfTheFile();

const MINUTE = 60_000;
const now = Date.now();
const at = (minutes: number) => now + minutes * MINUTE;

beforeEach(async () => {
  service.reset();
  newPhone({}, service.address);
  app = await openApp(noel.id, service.production.signIn(noel.id).access_token, 'halvo');
});

const store = (...steps: [minutes: number, value: number][]) =>
  ActivityHistoryORM.AHInsert(
    noel.id,
    steps.map(([minutes, value]) => ({ dataType: 'step', value, date: at(minutes) })),
  );
const ledger = () => service.production.of(tracking).ledger(noel.id, 'step');
const held = () => ledger().samples.map(({ value }) => value);
const waiting = () =>
  ActivityHistoryORM.findByAppId(noel.id, 'step').rows.map(({ value }) => value);
const latest = () => ActivityHistoryStatusORM.AHSFind(noel.id, 1)?.latestDate.getTime();

async function upload() {
  requestUpload({ owner: noel.id, type: 'step', group: 'SPORT' });
  await vi.waitFor(() => expect(isFinishAllPostTasks('SPORT')).toBe(true));
}

test('what counts goes out, once, and nothing from far ahead of the clock', async () => {
  store([-30, 5], [-20, 7], [-20, 8], [-10, 0], [14, 9], [16, 10]);
  await upload();
  expect(held()).toEqual([5, 8, 9]);
  store([-20, 8], [14, 9], [14.5, 11]);
  await upload();
  expect(held()).toEqual([5, 8, 9, 11]);
});

test.each<Fault['answer']>([409, 401, 500, 'none', 'text', 'half', 'page'])(
  'after the answer "%s" nothing is missing and nothing double',
  async (answer) => {
    store([-40, 3]);
    await upload();
    service.faults.push({ path: '/data', answer });
    store([-30, 5], [-20, 7]);
    await upload();
    expect(service.faults).toEqual([]);
    store([-10, 9]);
    await upload();
    expect(held()).toEqual([3, 5, 7, 9]);
    expect(latest()).toBe(at(-10));
  },
);

test('what the service took without the phone hearing of it is not sent again', async () => {
  store([-30, 5], [-20, 7]);
  await upload();
  ActivityHistoryStatusORM.AHSUpdate(noel.id, 1, new Date(at(-60)));
  store([-10, 9]);
  await upload();
  expect(held()).toEqual([5, 7, 9]);
});

test('a service that sees a conflict in everything is asked twice, not for ever', async () => {
  const add = vi.spyOn(ledger(), 'add').mockImplementation(() => {
    throw refusal(409, 'Later samples are known');
  });
  store([-30, 5]);
  await upload();
  expect(add).toHaveBeenCalledTimes(2);
});

test('a sample that the service refuses costs neither the others nor those that came meanwhile', async () => {
  const add = ledger().add.bind(ledger());
  vi.spyOn(ledger(), 'add').mockImplementation((data) => {
    if ((data as { value: number }[]).some(({ value }) => value === 7)) throw refusal(422, 'No 7');
    add(data);
  });
  store([-60, 1], [-50, 2], [-40, 3], [-30, 7], [-30, 7], [-20, 5]);
  const sent = await ActivityQueryDB.queryPostData(noel.id, 'step');
  store([-10, 9]);
  await ActivityPost.post(noel.id, 'step', sent ?? []);
  expect(held()).toEqual([1, 2, 3, 5]);
  expect(waiting()).not.toContain(7);
  await upload();
  expect(held()).toEqual([1, 2, 3, 5, 9]);
});

test('a service that refuses everything is not asked for each sample', async () => {
  const add = vi.spyOn(ledger(), 'add').mockImplementation(() => {
    throw refusal(422, 'No');
  });
  store(...Array.from({ length: 500 }, (_, i): [number, number] => [i - 600, 1]));
  await upload();
  expect(add.mock.calls.length).toBeLessThan(100);
  expect(waiting().length).toBeGreaterThan(400);
});

test('an answer that comes after the account changed counts for the account that asked', async () => {
  store([-40, 3]);
  await upload();
  store([-30, 5]);
  const late = service.hold('/data');
  const uploading = upload();
  await late.reached;
  expect(held()).toEqual([3, 5]);
  await app.signIn(ada.id, service.production.signIn(ada.id).access_token);
  late.release();
  await uploading;
  expect([latest(), ActivityHistoryStatusORM.AHSFind(ada.id, 1)]).toEqual([at(-30), undefined]);
});

test('what waits for another account waits for it', async () => {
  store([-30, 5]);
  await app.signIn(ada.id, service.production.signIn(ada.id).access_token);
  await upload();
  expect(held()).toEqual([]);
  await app.signIn(noel.id, service.production.signIn(noel.id).access_token);
  await upload();
  expect(held()).toEqual([5]);
});

test('jobs of one key run in turn, those of others beside them', async () => {
  const ran: string[] = [];
  const job = (name: string) => () => void ran.push(name);
  requestSyncPostTask('a-1', job('first'));
  requestSyncPostTask('a-1', job('second'));
  requestSyncPostTask('b-1', () => Promise.reject(new Error('broken')));
  requestSyncPostTask('SYNC_QUEUE', job('never'));
  expect(ran).toEqual(['first']);
  expect([isFinishAllPostTasks('a-'), isFinishAllPostTasks('c-')]).toEqual([false, true]);
  doNextSyncPostTask('a-1');
  expect(ran).toEqual(['first', 'second']);
  expect(isFinishAllPostTasks('b-')).toBe(false);
  for (const key of ['a-1', 'a-1', 'b-1', 'c-1']) doNextSyncPostTask(key);
  expect(isFinishAllPostTasks('-1')).toBe(true);
});
