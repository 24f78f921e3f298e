import { beforeEach, expect, test } from 'vitest';
import { prepareDatabase } from '@/platform/storage/sqlite';
import { AppDatabase, SLEEPDASHEL_SCHEMA, ANSWERS_SCHEMA, type NewRecord } from '.';

beforeEach(async () => {
  await prepareDatabase();
  expect(AppDatabase.open()).toEqual({ kind: 'ready' });
});

const sample = { id: 'a', appId: 'robin', state: 2, date: new Date(1000), createTime: 5 };

test('a collection follows later writes', () => {
  const samples = AppDatabase.queryRecords(SLEEPDASHEL_SCHEMA);
  expect(samples.length).toBe(0);
  AppDatabase.insertRecord(SLEEPDASHEL_SCHEMA, sample);
  expect([...samples]).toEqual([sample]);
  AppDatabase.updateRecord(SLEEPDASHEL_SCHEMA, { id: 'a', state: 3 });
  expect(samples.first).toEqual({ ...sample, state: 3 });
  AppDatabase.deleteRecords(samples);
  expect(samples.length).toBe(0);
});

test('a record without a required field is refused', () => {
  const { date, ...rest } = sample;
  expect(() => AppDatabase.insertRecord(SLEEPDASHEL_SCHEMA, rest as typeof sample)).toThrow('date');
  expect(() =>
    AppDatabase.insertRecord(ANSWERS_SCHEMA, {
      id: 'a',
      appId: 'robin',
      answerText: 'On my way',
      createTime: 5,
    } satisfies NewRecord<'PresetAnswer'>),
  ).toThrow('PresetAnswer');
});
