import { beforeEach, expect, test } from 'vitest';
import { openSqlite, prepareDatabase } from '@/platform/storage/sqlite';
import { ActivityHistoryORM, AppDatabase, WatchfaceORM } from '.';

beforeEach(prepareDatabase);

const FACES = `create table watchfacelist (id text primary key not null, appId text not null,
  watchfaceImg text not null, watchChassisImg text not null, content text not null,
  createTime integer not null)`;
const STEPS = `create table StepHistory (id text primary key not null, appId text not null,
  step integer not null, distance integer not null, calorie integer not null,
  duration integer not null, date integer not null, createTime integer not null,
  uploaded integer not null)`;
const HEART_RATES = `create table HrateHistory (id text primary key not null, appId text not null,
  type integer not null, heartRate integer, date integer not null, createTime integer not null)`;
const HOME_VALUES = `create table UIHomeDataCache (id text primary key not null,
  appId text not null, deviceType text not null, dateType text not null, date text not null,
  dataType text not null, value real not null, LLTS integer not null, createTime integer not null)`;

/** A database as an earlier version of the app left it. */
function stored(version: number, ...statements: string[]): void {
  const old = openSqlite('rivanta.db');
  for (const statement of statements) old.run(statement);
  old.run(`pragma user_version = ${version}`);
  old.close();
}

const step = (id: string, createTime: number, uploaded: number) =>
  `insert into StepHistory values ('${id}', 'robin', 100, 70, 3000, 2, 1000, ${createTime}, ${uploaded})`;
const homeValue = `insert into UIHomeDataCache values
  ('h', 'robin', '', '1d', '2024-05-01', 'step', 4000, 0, 1)`;

const samples = () =>
  AppDatabase.queryRecords('ActivityHistoryV2').rows.map(({ dataType, value }) => [
    dataType,
    value,
  ]);

test('version 0: faces get their watch, steps and heart rates become samples', () => {
  stored(
    0,
    FACES,
    `insert into watchfacelist values ('f', 'robin', 'face', 'case', 'blue', 1)`,
    STEPS,
    step('a', 1, 1),
    step('b', 2, 0),
    HEART_RATES,
    `insert into HrateHistory values ('r', 'robin', 0, 72, 2000, 3)`,
  );
  expect(AppDatabase.open()).toEqual({ kind: 'ready' });

  expect(WatchfaceORM.findSavedWatchByAppId('robin', 'halvo').length).toBe(1);
  const ofOneRecord = [
    [1, 100],
    [2, 70],
    [4, 3000],
    // Two minutes, in seconds.
    [3, 120],
  ];
  expect(samples()).toEqual([...ofOneRecord, ...ofOneRecord, [5, 72]]);
  expect(ActivityHistoryORM.findByAppId('robin', 'heartrate').first).toMatchObject({
    date: new Date(2000),
    milliseconds: 2000,
    createTime: 3,
    uploaded: 0,
  });
  expect(AppDatabase.queryRecords('StepHistory').length).toBe(2);

  AppDatabase.open();
  expect(samples()).toHaveLength(9);
});

test('version 3: what was uploaded is not converted, and a broken record does no harm', () => {
  stored(
    3,
    STEPS,
    step('a', 1, 1),
    step('b', 2, 0),
    HEART_RATES,
    `insert into HrateHistory values ('r', 'robin', 0, null, 2000, 3)`,
    HOME_VALUES,
    homeValue,
  );
  expect(AppDatabase.open()).toEqual({ kind: 'ready' });
  expect(samples()).toHaveLength(4);
  expect(AppDatabase.queryRecords('UIHomeDataCache').first).toMatchObject({ unit: 0 });
});

test.each([9, 12])('version %i: only the unit is new', (version) => {
  stored(version, STEPS, step('a', 1, 0), HOME_VALUES, homeValue);
  expect(AppDatabase.open()).toEqual({ kind: 'ready' });
  expect(samples()).toEqual([]);
  expect(AppDatabase.queryRecords('UIHomeDataCache').rows).toMatchObject([
    { id: 'h', value: 4000, unit: 0 },
  ]);
});
