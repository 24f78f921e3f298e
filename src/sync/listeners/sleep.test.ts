import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HealthKitType } from '@/app/config/healthKit';
import { SleepState } from '@/app/config/SleepState';
import { SleepDashelORM } from '@/app/db/accessors/SleepDashelORM';
import { SleepHistoryORM } from '@/app/db/accessors/SleepHistoryORM';
import type { SleepData } from '@/device/contract/activity';
import type { HealthEntry } from '../../../sim/phone/modules/healthKit';
import { noel } from '../../../sim/scenes/parts/people';
import { area as sleep } from '../../../sim/service/areas/sleep';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { AppleHealthKit } from '../healthPlatforms/AppleHealthKit';
import { openApp } from '../testing/openApp';
import { sleepHistoryListener } from './sleepHistoryListener';
import { wholeNights } from './wholeNights';

const evening = new Date();
evening.setDate(evening.getDate() - 2);
evening.setHours(23, 0, 0, 0);

const states = {
  S: SleepState.START,
  L: SleepState.LIGHT_SLEEP,
  D: SleepState.DEEP_SLEEP,
  E: SleepState.END,
};
/** A night as words: the state and how many quarters of an hour after eleven it began. */
const night = (words: string): SleepData[] =>
  words.split(' ').map((word) => ({
    state: states[word[0] as keyof typeof states],
    date: new Date(evening.getTime() + Number(word.slice(1)) * 900_000).toISOString(),
  }));

test.each<[what: string, states: string, nights: string[]]>([
  ['a night', 'S0 L1 D2 E3', ['S0 L1 D2 E3']],
  ['two nights', 'S0 E3 S4 L5 E6', ['S0 E3', 'S4 L5 E6']],
  ['a night after one without an end', 'S0 L1 S2 L3 E4', ['S2 L3 E4']],
  ['a night without a start', 'L1 E2', []],
  ['a night without an end', 'S0 L1', []],
  ['a stage at the start itself', 'S0 L0 E2', ['S0 E2']],
  ['an end before its start', 'S2 L3 E2', []],
])('%s', (_, given, nights) => {
  expect(wholeNights(night(given))).toEqual(nights.map(night));
});

test('a start and an end at one time are half a second apart', () => {
  const [[start, end] = []] = wholeNights(night('S0 E0'));
  expect(Date.parse(end?.date ?? '') - Date.parse(start?.date ?? '')).toBe(500);
});

const service = await serviceOfTheFile();
afterEach(() => vi.useRealTimers());
beforeEach(async () => {
  service.reset();
  newPhone({ os: 'ios' }, service.address);
  await openApp(noel.id, service.production.signIn(noel.id).access_token, 'dashel2');
});

const ledger = () => service.production.of(sleep).ledger(noel.id);
const held = () => ledger().samples.map(({ value }) => value);
const stored = () => SleepHistoryORM.findByAppId(noel.id).length;

test('the states that a watch tells one by one become a night at its end', async () => {
  await AppleHealthKit.requestAuthorization();
  for (const state of night('S0 L1 D2')) await sleepHistoryListener([state]);
  expect([held().length, SleepDashelORM.findAllById(noel.id).length]).toEqual([0, 3]);
  await sleepHistoryListener(night('E30'));
  await sleepHistoryListener(night('E30'));
  expect(held()).toEqual(['BEGIN', 'LIGHT', 'DEEP', 'END']);
  expect([stored(), SleepDashelORM.findAllById(noel.id).length]).toEqual([0, 0]);

  const { entries } = thePhone().module<{ entries: () => HealthEntry[] }>('HealthKitModule');
  const hours = entries().map(({ kind, value, startDate, endDate }) => [
    HealthKitType[kind],
    value,
    (Date.parse(endDate) - Date.parse(startDate)) / 900_000,
  ]);
  expect(hours).toEqual([
    ['SleepAnalysis', 0, 30],
    ['SleepAnalysis', 1, 1],
    ['SleepAnalysis', 1, 28],
  ]);
});

test('a night that ends ahead of the clock waits whole', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: evening.getTime() + 30 * 900_000 });
  await sleepHistoryListener(night('S0 L1 D2 E32'));
  expect(held()).toEqual([]);
  vi.setSystemTime(evening.getTime() + 32 * 900_000);
  await sleepHistoryListener([]);
  expect(held()).toEqual(['BEGIN', 'LIGHT', 'DEEP', 'END']);
});

test('nights that come while one is sent, or that are refused, hold nothing up', async () => {
  service.faults.push({ path: `/sleep/${noel.id}/data`, answer: 'late', ms: 100 });
  const first = sleepHistoryListener(night('S0 L1 E2'));
  await sleepHistoryListener(night('S3 L4 E5'));
  await first;
  await sleepHistoryListener();
  expect(held()).toHaveLength(6);

  vi.spyOn(ledger(), 'add').mockImplementationOnce(() => {
    SleepHistoryORM.batchInsert([night('S9 L10 E11')], noel.id);
    ledger().add('nothing');
  });
  await sleepHistoryListener([...night('S6 L7 E8'), ...night('S6 L7 E8')]);
  expect(stored()).toBe(3);
  await sleepHistoryListener();
  expect(held()).toHaveLength(9);
});
