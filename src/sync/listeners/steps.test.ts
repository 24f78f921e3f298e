import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { HealthKitType } from '@/app/config/healthKit';
import type { ProductId } from '@/app/config/productIds';
import { SleepState } from '@/app/config/SleepState';
import { HeartRateType } from '@/app/config/watchAnswers';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { AppDatabase } from '@/app/db/AppDatabase';
import { AppActions } from '@/app/store/actions/AppActions';
import { takeOver } from '@/app/store/olderVersion';
import { accountStart } from '@/app/store/slices/account';
import type { LocalProfile } from '@/app/store/types/local';
import type { HealthEntry } from '../../../sim/phone/modules/healthKit';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { AppleHealthKit } from '../healthPlatforms/AppleHealthKit';
import { openApp } from '../testing/openApp';
import { updteLocalLatestTimestampWithValue } from '../uploads/latestDates';
import { hrateHistoryListener } from './hrateHistoryListener';
import { sleepHistoryListener } from './sleepHistoryListener';
import { stepHistoryListener } from './stepHistoryListener';
import { countHoursAnew } from './storeHourlyIncrements';

let app: Awaited<ReturnType<typeof openApp>>;
const owner = 'somebody';

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 2, 5, 14, 25) });
  newPhone({ os: 'ios' }).network.set('off');
  app = await openApp(owner, '');
  await AppleHealthKit.requestAuthorization();
});
afterEach(() => vi.useRealTimers());

const wears = (type: ProductId, profile: Partial<LocalProfile> = {}) => {
  app.dispatch(AppActions.device.fill({ type }));
  app.dispatch(AppActions.localProfile(profile));
};
const hour = (hours: number, step: number, minutes = 0) => ({
  date: new Date(2024, 2, 5, hours, minutes).toISOString(),
  step,
  distance: step * 0.7,
  calorie: step * 40,
  duration: 600,
});
const clock = (hours: number, minutes: number) =>
  vi.setSystemTime(new Date(2024, 2, 5, hours, minutes, 30));

const stored = (type = 'step') =>
  ActivityHistoryORM.findByAppId(owner, type).rows.map(({ value, date }) => [
    date.toTimeString().slice(0, 8) + `.${String(date.getMilliseconds()).padStart(3, '0')}`,
    value,
  ]);
const inHealth = (kind: HealthKitType) =>
  thePhone()
    .module<{ entries: () => HealthEntry[] }>('HealthKitModule')
    .entries()
    .filter((entry) => entry.kind === kind);
const sum = (entries: { value: number }[]) => entries.reduce((all, { value }) => all + value, 0);

test('a watch that tells everything is believed', async () => {
  wears('halvo');
  await stepHistoryListener([hour(10, 500)]);
  expect(['step', 'distance', 'calorie', 'duration'].map((type) => stored(type)[0])).toEqual([
    ['10:00:00.000', 500],
    ['10:00:00.000', 350],
    ['10:00:00.000', 20_000],
    ['10:00:00.000', 600],
  ]);
  expect(inHealth(HealthKitType.ActiveEnergyBurned)).toMatchObject([
    {
      value: 20,
      startDate: `${new Date(2024, 2, 5, 9, 50).toISOString().slice(0, 19)}Z`,
      endDate: hour(10, 0).date,
    },
  ]);
  expect(inHealth(HealthKitType.DistanceWalkingRunning)).toMatchObject([{ value: 350 }]);
});

test('a record that lacks a value costs neither its others nor the rest of the delivery', async () => {
  wears('halvo');
  await stepHistoryListener([{ ...hour(10, 500), duration: undefined }, hour(11, 70)]);
  expect(stored().map(([, value]) => value)).toEqual([500, 70]);
});

test.each<ProductId>(['halvo', 'virell'])('nor does one without a date, of a %s', async (type) => {
  wears(type);
  await stepHistoryListener([hour(9, 30), { ...hour(10, 500), date: '0000-00' }, hour(11, 70)]);
  expect(stored().map(([, value]) => value)).toEqual([30, 70]);
});

const { METRIC, IMPERIAL } = { METRIC: 'METRIC', IMPERIAL: 'IMPERIAL' } as const;
test.each<[Partial<LocalProfile>, distance: number, calorie: number]>([
  [{ height: 180, heightUnit: METRIC, weight: 80, weightUnit: METRIC }, 810, 67_132.8],
  [{ height: null, weight: 0 }, 765, 51_515.1],
  [{ height: null, heightUnit: IMPERIAL, weight: null, weightUnit: IMPERIAL }, 765, 51_515.1],
  [{ height: 70, heightUnit: IMPERIAL, weight: 176, weightUnit: IMPERIAL }, 801, 66_386.88],
])('for %j, 1000 steps of a watch that counts only them', async (profile, distance, calorie) => {
  wears('dashel2', profile);
  await stepHistoryListener([hour(10, 1000)]);
  expect(stored('distance')[0]?.[1]).toBeCloseTo(distance);
  expect(stored('calorie')[0]?.[1]).toBeCloseTo(calorie);
});

describe('totals of whole hours, which come again and grow', () => {
  beforeEach(() => wears('virell'));

  test('are stored once, in their hour, each part after the one before', async () => {
    for (const [minutes, total] of [
      [10, 300],
      [25, 500],
      [25, 510],
      [50, 800],
      [55, 850],
    ] as const) {
      clock(10, minutes);
      await stepHistoryListener([hour(9, 400), hour(10, total)]);
    }
    clock(11, 5);
    await stepHistoryListener([hour(10, 900), hour(11, 20), hour(10, 900)]);
    expect(stored()).toEqual([
      ['09:00:00.000', 400],
      ['10:00:00.000', 300],
      ['10:25:00.010', 200],
      ['10:25:00.020', 10],
      ['10:50:00.010', 290],
      ['10:55:00.010', 50],
      ['10:55:00.020', 50],
      ['11:00:00.000', 20],
    ]);
    expect(stored('duration')).toEqual([]);
    expect(sum(inHealth(HealthKitType.StepCount))).toBe(400 + 900 + 20);
  });

  test('that grow in an hour long past stay in it', async () => {
    await stepHistoryListener([hour(10, 300)]);
    await stepHistoryListener([hour(10, 500)]);
    expect(stored()).toEqual([
      ['10:00:00.000', 300],
      ['10:00:00.010', 200],
    ]);
  });
});

test('what an older version noted of an hour without one of the activities costs no other', async () => {
  app.dispatch(AppActions.device.fill({ name: 'Virell 2', type: 'virell' }));
  const ten = hour(10, 300);
  const valueStr = JSON.stringify({ [Date.parse(ten.date)]: { step: 100, calorie: 4000 } });
  GlobalStatusCacheORM.GSCUpdate({ appId: '', key: 'HOURS_Virell 2', valueStr });
  await stepHistoryListener([ten]);
  const values = ['step', 'calorie', 'distance'].map((type) => stored(type)[0]?.[1]);
  expect(values).toEqual([200, 8000, 210]);
});

test('an hour of which an older version stored a part goes on after its update', async () => {
  wears('virell');
  await stepHistoryListener([hour(10, 300)]);
  // That version noted nothing.
  AppDatabase.deleteRecords(AppDatabase.queryRecords('GlobalStatusCache'));
  const account = { ...accountStart(), account_id: owner, settingsRestored: true };
  await takeOver({ account });
  await stepHistoryListener([hour(10, 500)]);
  expect(stored().map(([, value]) => value)).toEqual([300, 200]);
});

test.each<[when: string, meanwhile: () => void]>([
  ['another person signs in', () => {}],
  ['the account is deleted', () => AppDatabase.deleteAccount(owner)],
  [
    'an app is updated that noted it for each account',
    () => {
      const noted = GlobalStatusCacheORM.GSCFindMore(null, ['HOURS_Virell 2']).first!;
      const { id: _, ...row } = noted;
      AppDatabase.deleteRecords(AppDatabase.queryRecords('GlobalStatusCache'));
      const older = { ...row, valueStr: '{}', date: row.dateMS - 60_000 };
      GlobalStatusCacheORM.GSCInsert({ ...older, appId: 'next' });
      GlobalStatusCacheORM.GSCInsert({ ...row, appId: owner });
    },
  ],
])('the next wearer gets nothing that the watch has told before: %s', async (_, meanwhile) => {
  app.dispatch(AppActions.device.fill({ name: 'Virell 2', type: 'virell' }));
  await stepHistoryListener([hour(10, 3000)]);
  meanwhile();
  app.signIn('next', '');
  for (const total of [3000, 3100, 3120]) await stepHistoryListener([hour(10, total)]);
  const theirs = ActivityHistoryORM.findByAppId('next', 'step').rows;
  expect(theirs.map(({ value }) => value)).toEqual([100, 20]);
});

test('a second watch counts the hour for itself, and the first one goes on where it was', async () => {
  const useWatch = (name: string, type: ProductId) =>
    app.dispatch(AppActions.device.fill({ name, type }));
  clock(10, 12);
  useWatch('Halvo 1', 'halvo');
  await stepHistoryListener([hour(10, 800, 10)]);
  clock(10, 30);
  useWatch('Virell 2', 'virell');
  countHoursAnew(owner, 'Virell 2');
  await stepHistoryListener([hour(10, 500)]);
  useWatch('Virell 3', 'virell');
  countHoursAnew(owner, 'Virell 3');
  clock(10, 40);
  await stepHistoryListener([hour(10, 30)]);
  useWatch('Virell 2', 'virell');
  clock(10, 50);
  await stepHistoryListener([hour(10, 520)]);
  expect(stored()).toEqual([
    ['10:10:00.000', 800],
    ['10:30:00.010', 500],
    ['10:40:00.010', 30],
    ['10:50:00.010', 20],
  ]);
});

test('carried into a zone of half hours and back, a watch counts nothing twice', async () => {
  wears('virell');
  const at = (time: string, step: number) => ({ ...hour(0, step), date: `2024-03-05T${time}Z` });
  await stepHistoryListener([at('04:30', 1000), at('05:30', 300)]);
  await stepHistoryListener([at('05:00', 1100), at('06:00', 250)]);
  await stepHistoryListener([at('04:30', 900), at('05:30', 450), at('06:30', 100)]);
  expect(stored().reduce((all, [, value]) => all + Number(value), 0)).toBe(1450);
});

const rate = (hours: number) => [
  { date: hour(hours, 0).date, heartRate: 70, type: HeartRateType.AUTO },
];
const nap = (hours: number) => [
  { date: hour(hours, 0).date, state: SleepState.START },
  { date: hour(hours, 0, 40).date, state: SleepState.END },
];
test.each<[type: string, HealthKitType, (hours: number[]) => Promise<void>]>([
  ['step', HealthKitType.StepCount, (at) => stepHistoryListener(at.map((one) => hour(one, 500)))],
  ['heartrate', HealthKitType.HeartRate, (at) => hrateHistoryListener(at.flatMap(rate))],
  ['sleep', HealthKitType.SleepAnalysis, (at) => sleepHistoryListener(at.flatMap(nap))],
])('Apple Health gets no %s again that is stored or uploaded', async (type, kind, deliver) => {
  wears('halvo');
  updteLocalLatestTimestampWithValue(owner, type, new Date(hour(9, 0).date));
  await deliver([10]);
  await deliver([8, 10, 11, 11]);
  expect(inHealth(kind).map(({ endDate }) => new Date(endDate).getHours())).toEqual([10, 11]);
});
