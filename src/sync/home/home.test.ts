import dayjs from 'dayjs';
import { afterEach, expect, test, vi } from 'vitest';
import { DATETYPE, type DateType } from '@/app/config/activityTypes';
import type { ProductId } from '@/app/config/productIds';
import { ActivityHistoryORM, type ActivitySample } from '@/app/db/accessors/ActivityHistoryORM';
import { RealtimeActivityCacheORM } from '@/app/db/accessors/RealtimeActivityCacheORM';
import { AppActions } from '@/app/store/actions/AppActions';
import { noel } from '../../../sim/scenes/parts/people';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { openApp } from '../testing/openApp';
import { isFinishAllPostTasks } from '../uploads/postTasks';
import { requestUpload } from '../uploads/requestUpload';
import { spanOf } from '../periods/spanOf';
import { loadActivity } from './loadActivity';
import { mayHaveChanged } from './mayHaveChanged';
import { refreshHomeUI } from './refreshHomeUI';

const { DAY, WEEK, MONTH } = DATETYPE;

let app: Awaited<ReturnType<typeof openApp>>;
const service = await serviceOfTheFile();
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/** The app of someone whose service is empty, at a moment of local time. */
async function begin(now: string, productId: ProductId = 'halvo') {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(now) });
  service.reset();
  newPhone({}, service.address);
  app = await openApp(noel.id, service.production.signIn(noel.id).access_token, productId);
}

const store = (dataType: string, ...samples: [time: string, value: number][]) =>
  ActivityHistoryORM.AHInsert(
    noel.id,
    samples.map(([time, value]): ActivitySample => ({ dataType, value, date: new Date(time) })),
  );

async function upload(type: 'step' | 'heartrate' = 'step') {
  requestUpload({ owner: noel.id, type, group: 'SPORT' });
  await vi.waitFor(() => expect(isFinishAllPostTasks('SPORT')).toBe(true));
}

const home = () => app.getState().cache.activity;
async function shown(day: string, kind: DateType) {
  await app.dispatch(loadActivity([day], kind));
  return home().STEPS;
}

test.each([
  ['America/New_York', '2024-03-10'],
  ['America/New_York', '2024-11-03'],
  ['Europe/London', '2024-03-31'],
  ['Europe/London', '2024-10-27'],
  ['Asia/Kolkata', '2024-03-31'],
  ['Pacific/Auckland', '2024-04-07'],
  ['Pacific/Auckland', '2024-09-29'],
])('in %s the steps of %s are that day’s, before and after their upload', async (zone, day) => {
  vi.stubEnv('TZ', zone);
  const dayBefore = dayjs(day).subtract(1, 'day').format('YYYY-MM-DD');
  const dayAfter = dayjs(day).add(1, 'day').format('YYYY-MM-DD');
  await begin(`${day}T23:55`);
  store('step', [`${dayBefore}T23:59:59.999`, 1], [`${day}T00:00`, 10], [`${day}T12:00`, 100]);
  store('step', [`${day}T12:00`, 100], [`${day}T23:30`, 1000]);
  thePhone().network.set('off');
  expect(await shown(day, DAY)).toBe(1110);
  thePhone().network.set('on');
  expect(await shown(day, DAY)).toBe(1110);
  await upload();
  await refreshHomeUI(true);
  expect(home().STEPS).toBe(1110);
  await refreshHomeUI(false, false);
  expect(home().STEPS).toBe(1110);

  expect(await shown(dayBefore, DAY)).toBe(1);
  expect(await shown(dayBefore, WEEK)).toBe(1111);
  expect(await shown(`${day.slice(0, 7)}-01`, MONTH)).toBe(1111);
  vi.setSystemTime(new Date(`${dayAfter}T00:01`));
  store('step', [`${dayAfter}T00:00`, 7]);
  expect(await shown(day, DAY)).toBe(1110);
  expect(await shown(dayAfter, DAY)).toBe(7);
});

test('steps that wait for the clock to reach them count already', async () => {
  await begin('2024-03-07T20:00');
  store('step', ['2024-03-07T19:00', 100], ['2024-03-07T20:20', 20]);
  await upload();
  expect(await shown('2024-03-07', DAY)).toBe(120);
});

test('heart rate and temperature are the day’s last, and the mean of more days', async () => {
  await begin('2024-03-07T20:00');
  store('heartrate', ['2024-03-04T08:00', 60], ['2024-03-06T08:00', 90], ['2024-03-06T09:00', 50]);
  store('bodytemp', ['2024-03-06T08:00', 36.9], ['2024-03-06T09:00', 36.4]);
  await upload('heartrate');
  await shown('2024-03-06', DAY);
  expect(home()).toMatchObject({ AVGRATE: 50, BODY_TEMPERATURE: 36.4 });
  store('heartrate', ['2024-03-06T10:00', 75]);
  await shown('2024-03-06', DAY);
  expect(home().AVGRATE).toBe(75);
  await shown('2024-03-04', WEEK);
  expect(home().AVGRATE).toBe(65);
});

test('a watch that counts all day tells today itself', async () => {
  await begin('2024-03-07T20:00', 'corvik3');
  store('step', ['2024-03-06T08:00', 100], ['2024-03-07T08:00', 4000]);
  await upload();
  expect(await shown('2024-03-07', DAY)).toBe(0);
  const today = { appId: noel.id, dateType: DAY, date: '2024-03-07', dataType: 'step' };
  RealtimeActivityCacheORM.RACUpdateValues([
    { ...today, value: '5000' },
    { ...today, dataType: 'bodytemp', value: '36.5999984' },
  ]);
  await refreshHomeUI(true);
  expect(home()).toMatchObject({ STEPS: 5000, BODY_TEMPERATURE: 36.6 });
  expect(await shown('2024-03-04', WEEK)).toBe(5100);
  vi.setSystemTime(new Date('2024-03-08T09:00'));
  expect(await shown('2024-03-07', DAY)).toBe(4000);
});

test('of a watch that this phone has only heard of, the service tells today until the watch does', async () => {
  await begin('2024-03-07T20:00');
  app.dispatch(AppActions.device.fill({}));
  app.dispatch(
    AppActions.deviceStorage.add([
      { id: '1', name: 'Corvik3 1', type: 'corvik3', mac: '', uuid: '' },
    ]),
  );
  store('step', ['2024-03-07T08:00', 4000]);
  await upload();
  expect(await shown('2024-03-07', DAY)).toBe(4000);
  const told = { appId: noel.id, dateType: DAY, date: '2024-03-07', dataType: 'step' };
  RealtimeActivityCacheORM.RACUpdateValues([{ ...told, value: '5000' }]);
  expect(await shown('2024-03-07', DAY)).toBe(5000);
});

test('who moves on before the answers come sees the values of where they are', async () => {
  await begin('2024-03-07T20:00');
  store('step', ['2024-03-04T08:00', 100], ['2024-03-06T08:00', 20]);
  await upload();
  service.faults.push({ path: 'of-month', answer: 'late', ms: 40, times: 4 });
  const day = shown('2024-03-06', DAY);
  const week = shown('2024-03-04', WEEK);
  await Promise.all([day, week]);
  expect(home()).toMatchObject({ dateType: WEEK, STEPS: 120 });
  expect(app.getState().control.reload).toBe(0);
});

test.each<[string, DateType, string, string, string, boolean]>([
  ['today', DAY, '2024-03-20', '2024-03-20T12:00', '2024-03-20T12:00', true],
  ['a day after which came more', DAY, '2024-03-19', '2024-03-20T00:00', '2024-03-20T12:00', false],
  [
    'an old day that nothing was added to',
    DAY,
    '2024-03-05',
    '2024-03-05T12:00',
    '2024-03-05T12:00',
    false,
  ],
  [
    'an old day that a late watch added to',
    DAY,
    '2024-03-05',
    '2024-03-05T12:00',
    '2024-03-20T12:00',
    true,
  ],
  ['a week that wasn’t over', WEEK, '2024-03-04', '2024-03-10T23:00', '2024-03-10T23:00', true],
  ['a month that was over', MONTH, '2024-02-01', '2024-03-01T00:00', '2024-03-20T12:00', false],
])('of %s the service is asked again or not', (_, kind, day, keptAt, latest, asks) => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-03-20T20:00') });
  const ms = (time: string) => new Date(time).getTime();
  const span = spanOf([day], kind);
  expect(mayHaveChanged({ LLTS: ms(keptAt) }, span, ms(latest))).toBe(asks);
  expect(mayHaveChanged(undefined, span, ms(latest))).toBe(true);
});
