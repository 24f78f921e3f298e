/*
 * Runs loadSummary against a simulated service and checks what the store's summary holds
 * afterwards. Each test calls begin first: it sets the clock, resets the service and opens a
 * signed-in app on a new phone. Samples then go into the service through has and night, and open
 * points the summary at an activity and a period, loads it and answers the result. Faults pushed
 * to the service make requests fail or come late, and said collects the toasts, which tell a
 * failure from an empty answer.
 */
import dayjs from 'dayjs';
import { afterEach, expect, test, vi } from 'vitest';
import { ACTTYPE, DATETYPE, type ActivityName, type DateType } from '@/app/config/activityTypes';
import type { ProductId } from '@/app/config/productIds';
import { needs } from '@/app/needs';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { RealtimeActivityCacheORM } from '@/app/db/accessors/RealtimeActivityCacheORM';
import { AppActions } from '@/app/store/actions/AppActions';
import { noel } from '../../../sim/scenes/parts/people';
import { area as sleep } from '../../../sim/service/areas/sleep';
import { area as tracking } from '../../../sim/service/areas/tracking';
import { wallTime } from '../../../sim/service/tracking/wallTime';
import { newPhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { openApp } from '../testing/openApp';
import { loadSummary } from './loadSummary';

const { STEPS, DISTANCE, HRATE, BODY_TEMPERATURE, SLEEP } = ACTTYPE;
const { DAY, WEEK, MONTH } = DATETYPE;

let app: Awaited<ReturnType<typeof openApp>>;
/**
 * One service serves the whole file, so samples and faults of one test would reach the next if
 * begin didn't reset it.
 */
const service = await serviceOfTheFile();
let said: string[];
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

async function begin(now: string, productId: ProductId = 'halvo') {
  // Timers stay real while Date is faked, so answers that are held back for some milliseconds
  // still arrive.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(now) });
  service.reset();
  newPhone({}, service.address);
  app = await openApp(noel.id, service.production.signIn(noel.id).access_token, productId);
  said = [];
  needs.showToast = (text) => said.push(text);
}

const has = (
  type: 'step' | 'distance' | 'heartrate' | 'bodytemp',
  ...samples: [string, number][]
) =>
  service.production
    .of(tracking)
    .ledger(noel.id, type)
    .add(samples.map(([time, value]) => ({ datetime: wallTime(time), value })));

/** Opens the detail page as the home screen does, and answers what it shows. */
async function open(activity: ActivityName, day: string, dateType: DateType) {
  const period = [day];
  // loadSummary takes the activity from the store and ends before asking the service when there is
  // none, so it has to be put there first.
  app.dispatch(AppActions.replaceCacheSummary({ activity, period, dateType }));
  await app.dispatch(loadSummary(period, dateType));
  return app.getState().cache.summary.result;
}

test('a day by its hours, a week by its days, and the limits of what was measured', async () => {
  await begin('2024-03-07T20:00');
  // The sample at midnight belongs to the day it begins: the 5th adds up to 100 + 300 = 400, and
  // the 6th has 50.
  has('step', ['2024-03-05T08:10', 100], ['2024-03-05T09:10', 300], ['2024-03-06T00:00', 50]);
  has('distance', ['2024-03-04T08:00', 1234], ['2024-03-05T08:00', 2345]);
  has('heartrate', ['2024-03-05T01:00', 60], ['2024-03-05T01:07', 80], ['2024-03-06T09:00', 170]);
  has('bodytemp', ['2024-03-05T01:00', 36.2], ['2024-03-06T09:00', 36.8]);

  const day = await open(STEPS, '2024-03-05', DAY);
  expect(day).toMatchObject({ value: 400 });
  expect(day?.data).toHaveLength(24);
  expect(day?.data[9]).toEqual({ hour: 9, value: 300 });

  // The total is that of the days as shown, 1.2 + 2.3 = 3.5. The raw sum, 3579, would round to
  // 3.6.
  const week = await open(DISTANCE, '2024-03-04', WEEK);
  expect(week).toMatchObject({ value: 3.5 });
  expect(week?.data.map(({ value }) => value)).toEqual([1.2, 2.3, 0, 0, 0, 0, 0]);
  expect((await open(STEPS, '2024-03-01', MONTH))?.data[5]).toEqual({
    date: '2024-03-06',
    value: 50,
  });

  // Minutes count from midnight in steps of five, so 01:07 is found at 65. The value is the mean,
  // (60 + 80) / 2 = 70.
  expect(await open(HRATE, '2024-03-05', DAY)).toEqual({
    value: 70,
    data: [
      { minute: 60, value: 60 },
      { minute: 65, value: 80 },
    ],
    maxRate: 80,
    minRate: 60,
  });
  // A week's value is the mean of its days' means: (70 + 170) / 2 = 120. The mean of the three
  // samples would be 103. The limits still come from single samples.
  expect(await open(HRATE, '2024-03-04', WEEK)).toMatchObject({
    value: 120,
    maxRate: 170,
    minRate: 60,
  });
  expect(await open(BODY_TEMPERATURE, '2024-03-04', WEEK)).toMatchObject({
    maxRate: 36.8,
    minRate: 36.2,
  });
  expect(said).toEqual([]);
});

test('an empty answer is no failure, and a failure keeps what is shown', async () => {
  await begin('2024-03-07T20:00');
  expect(await open(HRATE, '2024-03-05', DAY)).toEqual({
    value: 0,
    data: [],
    maxRate: 0,
    minRate: 0,
  });
  expect(await open(SLEEP, '2024-03-05', DAY)).toMatchObject({
    value: 0,
    startTime: '00:00',
    data: [],
  });
  // A week without any sleep still lists its seven days, each with zero.
  expect(await open(SLEEP, '2024-03-04', WEEK)).toMatchObject({
    data: Array(7).fill({ value: 0 }),
  });
  expect(said).toEqual([]);

  service.faults.push({ path: '/of-day/2024-03-04', answer: 500, times: 2 });
  expect(await open(STEPS, '2024-03-04', DAY)).toBeUndefined();
  expect(await open(SLEEP, '2024-03-04', DAY)).toBeDefined();
  // The sleep of that day loads in spite of the fault, so the steps alone cause a toast.
  expect(said).toHaveLength(1);
  expect(app.getState().control.reload).toBe(0);
});

test.each<[body: object | string, isGood: boolean]>([
  [{ data: [] }, true],
  [{}, true],
  ['The service is being looked after.', false],
])('the answer %j lists no day: an empty page, or a failure', async (body, isGood) => {
  await begin('2024-03-07T20:00');
  // Each call makes a new Response, because a body can be read only once.
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () =>
    typeof body === 'string' ? new Response(body) : Response.json(body),
  );
  for (const activity of [STEPS, HRATE, SLEEP])
    for (const kind of [DAY, WEEK])
      expect((await open(activity, '2024-03-04', kind))?.data).toEqual(isGood ? [] : undefined);
  // Three activities in two kinds of period make six loads, and each failed one is told once.
  expect(said).toHaveLength(isGood ? 0 : 6);
});

test('values stay under another period only while one of their kind loads', async () => {
  await begin('2024-03-07T20:00');
  has('step', ['2024-03-05T08:10', 100]);
  const shown = () => app.getState().cache.summary.result;
  const move = (day: string, kind: DateType) => app.dispatch(loadSummary([day], kind));
  await open(STEPS, '2024-03-05', DAY);

  service.faults.push({ path: '/tracking/', answer: 500, times: 2 });
  // The period that is shown fails to load again. Its values stay, because resultOf still names
  // that period.
  await move('2024-03-05', DAY);
  expect(shown()).toMatchObject({ value: 100 });
  // The promise is not awaited yet, so the next line sees the page while it loads: the other day's
  // 100 stays, being of the same kind. After the failure it goes, since it belongs to another
  // period.
  const failing = move('2024-03-04', DAY);
  expect(shown()).toMatchObject({ value: 100 });
  await failing;
  expect([shown(), said.length]).toEqual([undefined, 2]);

  await move('2024-03-05', DAY);
  // Values of a day can't stand in for a week, so they are gone as soon as loadSummary is
  // dispatched, before the service answers.
  const week = move('2024-03-03', WEEK);
  expect(shown()).toBeUndefined();
  await week;
  expect(shown()?.data).toHaveLength(7);
});

test('a late answer doesn’t land under another title', async () => {
  await begin('2024-03-07T20:00');
  has('step', ['2024-03-05T08:10', 100], ['2024-03-06T08:00', 50]);
  service.faults.push({ path: '/of-day/2024-03-05', answer: 'late', ms: 60 });
  // This load is still waiting when the 6th is opened. Its answer comes last and is dropped,
  // because the store's period no longer has the key it was asked for.
  const late = open(STEPS, '2024-03-05', DAY);
  expect(await open(STEPS, '2024-03-06', DAY)).toMatchObject({ value: 50 });
  await late;
  expect(app.getState().cache.summary.result).toMatchObject({ value: 50 });

  // Asked twice for one night, the service is asked once, and its answer counts.
  service.faults.push({ path: '/v2/sleep', answer: 'late', ms: 60 });
  const nights = [open(SLEEP, '2024-03-05', DAY), open(SLEEP, '2024-03-05', DAY)];
  // The second load ends with nothing while the first is still reading. That is neither stored nor
  // told as a failure, and the first one's answer then fills the page for both.
  expect(await Promise.all(nights)).toMatchObject([{ value: 0 }, undefined]);
  expect(app.getState().cache.summary.result).toMatchObject({ value: 0 });
  expect(said).toEqual([]);
});

test('a watch that counts all day adds what the service doesn’t have yet', async () => {
  await begin('2024-03-07T14:35', 'corvik3');
  has('step', ['2024-03-07T08:00', 100], ['2024-03-07T09:00', 300]);
  has('heartrate', ['2024-03-07T08:00', 60]);
  const live = (dataType: string, value: string) =>
    RealtimeActivityCacheORM.RACUpdateValues([
      { appId: noel.id, dateType: DAY, date: '2024-03-07', dataType, value },
    ]);
  live('step', '1000');
  live('heartrate', '90');
  const steps = await open(STEPS, '2024-03-07', DAY);
  expect(steps).toMatchObject({ value: 1000 });
  // The service knows of 400 steps and the watch of 1000. The 600 that are left go to the present
  // hour, 14.
  expect(steps?.data[14]).toEqual({ hour: 14, value: 600 });
  // The live rate is placed at the present minute, 14 * 60 + 35 = 875, and counts in the mean: (60
  // + 90) / 2 = 75.
  expect(await open(HRATE, '2024-03-07', DAY)).toMatchObject({
    value: 75,
    data: [{ minute: 480 }, { minute: 875, value: 90 }],
    maxRate: 90,
  });

  // The latest temperature takes the place of the one of its five minutes.
  has('bodytemp', ['2024-03-07T08:00', 36.4], ['2024-03-07T14:30', 36.6]);
  ActivityHistoryORM.batchInsert(
    [{ date: new Date('2024-03-07T14:33'), bodyTemperature: 38.4 }],
    noel.id,
  );
  // Here minute counts steps of five: 14:30 and 14:33 both give 174, so 38.4 replaces 36.6. The
  // mean is then (36.4 + 38.4) / 2 = 37.4.
  const temperatures = await open(BODY_TEMPERATURE, '2024-03-07', DAY);
  expect(temperatures).toMatchObject({ value: 37.4, minRate: 36.4, maxRate: 38.4 });
  expect(temperatures?.data[174]).toEqual({ minute: 174, value: 38.4 });
});

const night = (...states: [time: string, value: string][]) =>
  service.production
    .of(sleep)
    .ledger(noel.id)
    .add(states.map(([time, value]) => ({ datetime: wallTime(time), value })));

test('a night on the dial ends after twelve hours, told by the clock where it was slept', async () => {
  await begin('2024-03-07T20:00');
  vi.stubEnv('TZ', 'Asia/Tokyo');
  night(
    ['2024-03-05T23:00', 'BEGIN'],
    ['2024-03-05T23:15', 'LIGHT'],
    ['2024-03-06T05:00', 'DEEP'],
    ['2024-03-06T12:30', 'END'],
  );
  // The night was written with Tokyo's offset and is read after the zone is set back. Its times
  // must still be those of the clock in Tokyo.
  vi.unstubAllEnvs();
  const shown = await open(SLEEP, '2024-03-06', DAY);
  // Only the drawing is cut, at 11:00, twelve hours after the start; value and endTime tell the
  // whole night. Of the dial, 15 minutes are 2 percent, 5.75 hours 48, and the deep sleep up to
  // the cut 50.
  expect(shown).toMatchObject({
    value: 13.5,
    awakeDuration: 15,
    startTime: '23:00',
    endTime: '12:30',
    data: [
      { percent: 2 },
      { percent: 48 },
      { percent: 50, type: 'DEEP' },
      { time: '2024-03-06T11:00:00', type: 'END', percent: 0 },
    ],
  });
  // The night belongs to the day on which it ended. The strip is 16 hours long and cuts nothing
  // here: the deep sleep's 7.5 hours are 47 percent, and the end stays at 12:30.
  const [before, after] = (await open(SLEEP, '2024-03-05', WEEK))?.data ?? [];
  expect(before).toEqual({ day: '2024-03-05', value: 0, data: [] });
  expect(after).toMatchObject({ day: '2024-03-06', value: 13.5 });
  expect(after).toHaveProperty('data.2.percent', 47);
  expect(after).toHaveProperty('data.3.time', '2024-03-06T12:30:00');
});

test.each([
  ['America/New_York', '2024-03-10', 7],
  ['America/New_York', '2024-11-03', 9],
  ['Europe/London', '2024-03-31', 7],
  ['Europe/London', '2024-10-27', 9],
  ['Asia/Kolkata', '2024-03-31', 8],
  ['Pacific/Auckland', '2024-04-07', 9],
  ['Pacific/Auckland', '2024-09-29', 7],
])('in %s the night to %s has its %i hours', async (zone, day, hours) => {
  // The zone is set before begin, which reads its time without an offset and so as local time.
  vi.stubEnv('TZ', zone);
  await begin(`${day}T20:00`);
  // An hour before midnight is 23:00 of the day before, so the clock is changed, where it is,
  // between the two ends of the night.
  const evening = dayjs(day).subtract(1, 'hour').format();
  night([evening, 'BEGIN'], [`${day}T00:00`, 'LIGHT'], [`${day}T07:00`, 'END']);
  const shown = await open(SLEEP, day, DAY);
  expect(shown).toMatchObject({ value: hours, startTime: '23:00', endTime: '07:00' });
  // On the dial the night ends at the hour at which the clock stood.
  expect(shown?.data[1]).toMatchObject({ percent: Math.round((100 * 7) / 12) });
});
