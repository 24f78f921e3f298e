/*
 * Compares the app's database accessors with the bare SQLite driver, at storing a watch's samples
 * and at selecting them day by day. In each round the accessors go first, because the driver's
 * turn copies the rows they have just left in the app's database. Each round gives a ratio for
 * storing and one for selecting, and the medians of these are reported. The database has to be
 * prepared once before the first round.
 */
import { ActivityHistoryORM, ACTIVITYHISTORY_SCHEMAV2, AppDatabase } from '@/app/db';
import { prepareDatabase } from '@/platform/storage/sqlite';
import { sqlite } from '../sim/phone/sqlite';
import { newPhone } from '../sim/testing/phone';
import { median } from './support/median.mjs';

const ROUNDS = 5;
const DAYS = 50;
const DAY_MS = 86_400_000;
const BATCH = 250;
const START = new Date(2026, 0, 1).getTime();
/**
 * 49 starts for 50 days, each exactly 24 hours after the one before.
 */
const days = Array.from({ length: DAYS - 1 }, (_, day) => START + day * DAY_MS);

/** What a watch delivers: each record holds four samples, and all of them together 100,000. */
const records = Array.from({ length: 25_000 }, (_, at) => ({
  step: at % 90,
  distance: at % 70,
  calorie: at % 3000,
  duration: 60,
  date: new Date(START + at * ((DAYS * DAY_MS) / 25_000)),
}));
/**
 * 100 batches of 250 records, each spanning twelve hours: the first half of every day goes to one
 * user, the second half to the other.
 */
const batches = Array.from({ length: records.length / BATCH }, (_, at) => ({
  appId: at % 2 === 0 ? 'robin' : 'sam',
  records: records.slice(at * BATCH, (at + 1) * BATCH),
}));

interface Times {
  store: number;
  select: number;
}

/**
 * Fits synchronous work only: of a promise it would time no more than the making.
 */
function timed(work: () => void): number {
  const begun = performance.now();
  work();
  return performance.now() - begun;
}

/**
 * Keeps an empty or wrong selection from passing as a fast one. A day has 500 records, half of
 * them robin's, and with four samples each that makes about 1,000.
 */
function expectDay(samples: readonly unknown[]): void {
  if (samples.length < 900) throw new Error(`A day of ${samples.length} samples`);
}

function throughAccessors(): Times {
  newPhone();
  AppDatabase.open();
  const store = timed(() => {
    for (const { appId, records } of batches) ActivityHistoryORM.batchInsert(records, appId);
  });
  const select = timed(() => {
    for (const day of days)
      expectDay(ActivityHistoryORM.findByAppId('robin', null, day, day + DAY_MS).rows);
  });
  return { store, select };
}

/** The same rows in the same table, with nothing between them and the driver. */
async function throughDriver(): Promise<Times> {
  const { Database } = await sqlite();
  const columns = ['id', 'appId', 'createTime', 'deviceId', 'dataType', 'value', 'date'];
  columns.push('milliseconds', 'uploaded');
  // The values are bound by position, so a row's properties must come in the order of the table's
  // columns below. Dates become milliseconds for the integer columns.
  const rows = AppDatabase.queryRecords(ACTIVITYHISTORY_SCHEMAV2).rows.map((row) =>
    Object.values(row).map((value) => (value instanceof Date ? value.getTime() : value)),
  );
  const database = new Database();
  database.run(`create table samples (id text primary key not null, appId text not null,
    createTime integer not null, deviceId integer not null, dataType integer not null,
    value real not null, date integer not null, milliseconds integer not null,
    uploaded integer not null); create index by_time on samples (appId, milliseconds)`);
  // 250 records of four samples are 1,000 rows, so a transaction here holds as many as one
  // batchInsert is given.
  const size = BATCH * 4;
  const store = timed(() => {
    const insert = database.prepare('insert into samples values (?, ?, ?, ?, ?, ?, ?, ?, ?)');
    for (let at = 0; at < rows.length; at += size) {
      database.run('begin');
      for (const row of rows.slice(at, at + size)) insert.run(row);
      database.run('commit');
    }
  });
  const select = timed(() => {
    const query = database.prepare(`select * from samples
      where appId = ? and milliseconds > ? and milliseconds <= ? order by milliseconds`);
    for (const day of days) {
      const rows = [];
      query.bind(['robin', day, day + DAY_MS]);
      // Every row is fetched and kept, so that the driver, too, pays for handing the data over.
      while (query.step()) rows.push(query.get());
      expectDay(rows);
    }
  });
  database.close();
  return { store, select };
}

/** How many times as long the app's way takes as the bare driver, side by side. */
export async function measureSamples() {
  newPhone();
  await prepareDatabase();
  const ratios: Times[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const ours = throughAccessors();
    const bare = await throughDriver();
    // Both times of a ratio come from the same round, so the machine's speed largely cancels out.
    ratios.push({ store: ours.store / bare.store, select: ours.select / bare.select });
  }
  const row = (name: string, ratio: number) => ({
    name,
    value: Number(ratio.toFixed(2)),
    target: 2,
    unit: 'times the bare driver',
    ok: ratio <= 2,
  });
  return [
    row('storing 100,000 activity samples', median(ratios.map(({ store }) => store))),
    row("selecting a day's samples", median(ratios.map(({ select }) => select))),
  ];
}
