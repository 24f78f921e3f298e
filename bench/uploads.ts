/*
 * Times in a worker thread how long the app takes to store and upload 30 days of activity, on
 * phones with 0, 30 and 360 days of use behind them. The driver's methods are wrapped first, and
 * add their time to the shared inSqlite, which each sync sets back to zero just before its clock
 * starts. Five rounds of the three uses follow one after another, and their medians go to the
 * parent thread. The service's address has to come in workerData, and phoneFirst has to be
 * imported before the app's modules.
 */
import { performance } from 'node:perf_hooks';
import { parentPort, workerData } from 'node:worker_threads';
import './support/phoneFirst';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { ActivityHistoryStatusORM } from '@/app/db/accessors/ActivityHistoryStatusORM';
import { leaveLayersAlone } from '@/root/testing/layersAlone';
import { stepHistoryListener } from '@/sync/listeners/stepHistoryListener';
import { openApp } from '@/sync/testing/openApp';
import { isFinishAllPostTasks } from '@/sync/uploads/postTasks';
import { sqlite } from '../sim/phone/sqlite';
import { noel } from '../sim/scenes/parts/people';
import type { Sent } from '../sim/service/journal';
import { tokenSet } from '../sim/service/tokens';
import { newPhone } from '../sim/testing/phone';
import { median } from './support/median.mjs';

const DAY = 86_400_000;
const FIVE_MINUTES = 300_000;
/**
 * At one record every five minutes, 30 days make 30 × 288 = 8,640 records.
 */
const DAYS = 30;
const ROUNDS = 5;
const { address } = workerData as { address: string };

leaveLayersAlone();

/** Time spent in SQLite, in ms. */
let inSqlite = 0;

/** Times every call of the driver, once where it calls itself. */
async function watchSqlite(): Promise<void> {
  const { Database } = await sqlite();
  // The prototype is taken from a real statement, and what is replaced on it holds for all
  // statements, also those prepared later.
  const statement = Object.getPrototypeOf(new Database().prepare('select 1')) as object;
  // Set while a driver call runs, so that calls it makes itself aren't added again: 5 ms with 3 ms
  // nested in them count as 5, not 8.
  let isInside = false;
  for (const type of [Database.prototype as object, statement])
    for (const name of ['prepare', 'run', 'bind', 'step', 'get', 'free', 'export']) {
      const operation = (type as Record<string, unknown>)[name];
      // The list serves both types, and neither needs to have all of these methods.
      if (typeof operation !== 'function') continue;
      const timed = function (this: unknown, argument: unknown): unknown {
        if (isInside) return operation.call(this, argument);
        const begun = performance.now();
        isInside = true;
        try {
          return operation.call(this, argument);
        } finally {
          // Cleared even when the operation throws; otherwise no later call would be timed.
          isInside = false;
          inSqlite += performance.now() - begun;
        }
      };
      Object.assign(type, { [name]: timed });
    }
}

/** What a watch tells that reports every five minutes: the 30 days up to the end. */
const records = (end: number) =>
  Array.from({ length: (DAYS * DAY) / FIVE_MINUTES }, (_, at) => ({
    date: new Date(end - DAYS * DAY + at * FIVE_MINUTES).toISOString(),
    step: 1 + (at % 90),
    distance: 1 + (at % 70),
    calorie: 1 + (at % 3000),
    duration: 60,
  }));

/** The service closes connections that rest for long, and one that closes under an upload would cost it. */
const keepConnections = () =>
  Promise.all(
    Array.from({ length: 8 }, async () => (await fetch(`${address}/control/health`)).text()),
  );

/** Looks in the service's journal whether everything was taken. */
async function expectAll(count: number): Promise<void> {
  const journal = (await (await fetch(`${address}/control/journal`)).json()) as Sent[];
  // No path is checked here: any other POST in the journal that was answered with 200 would upset
  // the comparison below.
  const taken = journal.filter(({ method, status }) => method === 'POST' && status === 200);
  const samples = taken.map(({ body }) => (body as { data: unknown[] }).data.length);
  // Exactly four uploads are expected, each with the full count, so a missing, split or repeated
  // one throws.
  if (samples.join() !== [count, count, count, count].join())
    throw new Error(`The service took ${samples.join()} samples`);
}

/** A sync of 30 days on a phone that has been in use for so many, with all that this leaves there. */
async function sync(daysOfUse: number) {
  // Comes before each sync, so that the journal holds the uploads of this one only.
  const begun = await fetch(`${address}/control/scene`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ name: 'first start' }),
  });
  if (!begun.ok) throw new Error('The service did not begin anew');
  newPhone({}, address);
  const now = Date.now();
  const token = tokenSet('production', noel.id, now, `${now}`).access_token;
  await openApp(noel.id, token, 'halvo');
  // Rounded down to a full five minutes: 12:03:20 becomes 12:00:00.
  const end = now - (now % FIVE_MINUTES);
  // Fills the past from the oldest month on and stops 30 days before the end, where the delivery
  // begins. 360 days take twelve turns, the first ending 360 days ago and the last 30 days ago; 0
  // days take none.
  for (let days = daysOfUse; days > 0; days -= DAYS) {
    const last = end - days * DAY;
    ActivityHistoryORM.batchInsert(records(last), noel.id);
    // The status of each of the four types is set to the date of the batch's last record, which
    // lies five minutes before the batch's end.
    for (const type of [1, 2, 3, 4])
      ActivityHistoryStatusORM.AHSUpdate(noel.id, type, last - FIVE_MINUTES);
    await keepConnections();
  }
  const delivery = records(end);

  // Whatever filling the past has cost in SQLite is dropped here.
  inSqlite = 0;
  const loop = performance.eventLoopUtilization();
  const start = performance.now();
  await stepHistoryListener(delivery);
  // Uploads can still be running when the listener is done. The timer between two looks leaves the
  // thread free for them.
  while (!isFinishAllPostTasks('SPORT')) await new Promise((resolve) => setTimeout(resolve, 1));
  const total = performance.now() - start;
  // What the thread doesn't wait for, it works on.
  const { active } = performance.eventLoopUtilization(loop);
  // Asked only after the clock has stopped, so that reading the journal isn't measured.
  await expectAll(delivery.length);
  // With 1,000 ms in total, 600 of them active and 250 of those in SQLite, the share is 0.35.
  return { total, share: (active - inSqlite) / total };
}

const uses = [0, 30, 360] as const;
const rounds: Record<(typeof uses)[number], Awaited<ReturnType<typeof sync>>[]> = {
  0: [],
  30: [],
  360: [],
};

function middle(use: keyof typeof rounds, measure: 'total' | 'share'): number {
  return median(rounds[use].map((round) => round[measure]));
}

await watchSqlite();
// All three uses take their turn in every round, so that a passing load on the machine doesn't
// fall on one of them alone.
for (let round = 0; round < ROUNDS; round += 1)
  for (const use of uses) rounds[use].push(await sync(use));

/**
 * Rounded before it is compared, so 50.4 % still counts as 50 and passes.
 */
const share = Math.round(100 * middle(0, 'share'));
const later = Math.round(middle(360, 'total'));
// Twelve times the past may cost a little, but not twelve times as much.
const target = Math.round(2 * middle(30, 'total'));
const name = 'A sync of 30 days, all stored and uploaded';
parentPort?.postMessage([
  { name, value: Math.round(middle(0, 'total')), unit: 'ms' },
  {
    name: 'its time outside SQLite and the network',
    value: share,
    target: 50,
    unit: '%',
    ok: share <= 50,
  },
  { name: `${name}, after 30 days of use`, value: Math.round(middle(30, 'total')), unit: 'ms' },
  {
    name: `${name}, after 360 days of use`,
    value: later,
    target,
    unit: 'ms',
    ok: later <= target,
  },
]);
