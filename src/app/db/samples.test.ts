import { beforeEach, describe, expect, test } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { prepareDatabase } from '@/platform/storage/sqlite';
import {
  ActivityHistoryORM,
  ActivityHistoryStatusORM,
  AppDatabase,
  HttpCacheORM,
  SleepHistoryORM,
  SportSourceORM,
} from '.';

const DAY_MS = 86_400_000;

beforeEach(async () => {
  await prepareDatabase();
  AppDatabase.open();
});

const signIn = (account_id: string) =>
  createAppStore().store.dispatch(AppActions.account({ account_id }));

const heartRates = (...dates: (Date | number)[]) => dates.map((date) => ({ heartRate: 72, date }));

const times = (appId = 'robin') =>
  ActivityHistoryORM.findByAppId(appId).rows.map(({ milliseconds }) => milliseconds);

describe('what the watch delivers', () => {
  test('each record becomes one sample for each of its values', () => {
    const date = new Date(5000);
    ActivityHistoryORM.batchInsert(
      [
        { step: 100, distance: 70, calorie: 3000, duration: 2, date },
        { heartRate: 72, date },
        { bodyTemperature: 36.6, date },
      ],
      'robin',
    );
    const samples = ActivityHistoryORM.findByAppId('robin');
    expect(samples.rows.map(({ dataType, value }) => [dataType, value])).toEqual([
      [1, 100],
      [2, 70],
      [4, 3000],
      [3, 2],
      [5, 72],
      [7, 36.6],
    ]);
    expect(samples.first).toMatchObject({ date, milliseconds: 5000, deviceId: 0, uploaded: 0 });
    expect(new Set(samples.rows.map(({ createTime }) => createTime)).size).toBe(1);
  });

  test('a record that lacks a value keeps its whole batch out', () => {
    ActivityHistoryORM.batchInsert([...heartRates(1000), { step: 100, date: 2000 }], 'robin');
    ActivityHistoryORM.AHInsert('robin', [
      { dataType: 'step', value: 5, date: 1000 },
      { dataType: 'altitude', value: 5, date: 1000 },
    ]);
    expect(times()).toEqual([]);
  });
});

test('samples are found by type, time and value, oldest first', () => {
  ActivityHistoryORM.AHInsert('robin', [
    { dataType: 'step', value: 7, date: 4000 },
    { dataType: 'STEPS', value: 5, date: 3000 },
    { dataType: 1, value: 0, date: 3500 },
    { dataType: 'step', value: 3, date: 2000 },
    { dataType: 'meter', value: 3, date: 3000 },
  ]);
  const found = ActivityHistoryORM.findByAppId('robin', 'step', 2000, 4000, null, true);
  expect(found.rows.map(({ value }) => value)).toEqual([5, 7]);
  expect(() => ActivityHistoryORM.findByAppId('robin', 'altitude')).toThrow('altitude');
});

test('an excluded day ends with the midnight after it', () => {
  const midnight = new Date(2022, 2, 5).getTime();
  const around = [midnight - 1, midnight, midnight + DAY_MS, midnight + DAY_MS + 1];
  ActivityHistoryORM.batchInsert(heartRates(...around), 'robin');
  const found = ActivityHistoryORM.findByAppId('robin', null, null, null, '2022-03-05');
  expect(found.rows.map(({ milliseconds }) => milliseconds)).toEqual([around[0], around[3]]);
});

describe('an absent account owns nothing', () => {
  test.each(['', null, undefined])('%o', (nobody) => {
    ActivityHistoryORM.batchInsert(heartRates(1000), 'robin');
    SleepHistoryORM.batchInsert([[{ state: 0, date: 1000 }]], 'robin');
    expect(ActivityHistoryORM.findByAppId(nobody).length).toBe(0);
    expect(SleepHistoryORM.SHOFind(nobody).length).toBe(0);
    ActivityHistoryORM.removeAll(nobody);
    SleepHistoryORM.SHORemoveAll(nobody);
    expect(times()).toHaveLength(1);
    expect(SleepHistoryORM.SHOFind('robin').length).toBe(1);
  });
});

describe('once the service has the samples', () => {
  const daysAgo = (days: number) => Date.now() - days * DAY_MS;

  test.each([
    ['10 days ago: those of 30 days stay', 10, [29, 20]],
    ['40 days ago: later ones stay too', 40, [35, 29, 20]],
  ])('up to %s', (_, latest, left) => {
    const stored = [50, 35, 29, 20].map(daysAgo);
    ActivityHistoryORM.batchInsert(heartRates(...stored), 'robin');
    ActivityHistoryORM.batchInsert(heartRates(daysAgo(50)), 'sam');
    ActivityHistoryStatusORM.AHSUpdate('robin', 5, daysAgo(60));
    expect(times()).toHaveLength(4);

    const latestDate = new Date(daysAgo(latest));
    ActivityHistoryStatusORM.AHSUpdate('robin', 5, latestDate);
    expect(times()).toEqual(stored.slice(-left.length));
    expect(times('sam')).toHaveLength(1);
    expect(ActivityHistoryStatusORM.AHSFind('robin', 5)).toMatchObject({ latestDate });
    expect(AppDatabase.queryRecords('ActivityHistoryTimestampStatusV2').length).toBe(1);
  });
});

test('new history invalidates the answers that cover it, and no others', () => {
  signIn('robin');
  const answer = (md5Id: string, type: string, rangeBegin?: number, rangeEnd?: number) =>
    HttpCacheORM.keepCache({
      md5Id,
      type,
      rangeBegin,
      rangeEnd,
      url: 'https://service/',
      response: '{}',
      reqHash: 'same',
      resHash: 'same',
    });
  answer('covering', 'homeAct', 1000, 2000);
  answer('earlier', 'homeAct', 0, 999);
  answer('without a range', 'homeAct');
  answer('of sleep', 'homeSleep', 1000, 2000);

  const invalid = () =>
    AppDatabase.queryRecords('HttpCache').rows.flatMap(({ md5Id, reqHash, resHash }) =>
      reqHash === resHash ? [] : [md5Id],
    );
  ActivityHistoryORM.resetCache([new Date(2000), 5000], 'robin');
  expect(invalid()).toEqual(['covering']);
  SleepHistoryORM.resetCache([1000], 'robin');
  expect(invalid()).toEqual(['covering', 'of sleep']);
});

test('sleep samples leave up to a date, or all at once', () => {
  const night = [3000, 1000, 2000].map((date, state) => ({ state, date }));
  SleepHistoryORM.batchInsert([night, [{ state: 1, date: 4000 }]], 'robin');
  const states = (after?: number) =>
    SleepHistoryORM.SHOFind('robin', after).map(({ state }) => state);
  expect(states()).toEqual([1, 2, 0, 1]);
  expect(states(2000)).toEqual([0, 1]);
  SleepHistoryORM.SHORemoveAll('robin', 2000);
  expect(states()).toEqual([0, 1]);
  SleepHistoryORM.SHORemoveAll('robin');
  expect(states()).toEqual([]);
});

test('a workout waits for upload until it is deleted', () => {
  signIn('robin');
  SportSourceORM.insertSport('{"run":1}');
  SportSourceORM.insertSport('{"run":2}');
  const waiting = SportSourceORM.findAllById('robin');
  expect(waiting.length).toBe(2);
  for (const workout of waiting) SportSourceORM.deleteSport(workout);
  expect(waiting.length).toBe(0);
});
