import dayjs from 'dayjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DATETYPE } from '@/app/config/activityTypes';
import { AppActions } from '@/app/store/actions/AppActions';
import { noel } from '../../../sim/scenes/parts/people';
import { newPhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { openApp } from '../testing/openApp';
import { extractGoals } from './extractGoals';
import { reverseUnit } from './goalUnits';
import { syncAllGoals, syncSingleGoal } from './submitGoals';

const { DAY, WEEK, MONTH } = DATETYPE;

let app: Awaited<ReturnType<typeof openApp>>;
const service = await serviceOfTheFile();
beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-03-06T10:00') });
  service.reset();
  newPhone({}, service.address);
  app = await openApp(noel.id, service.production.signIn(noel.id).access_token, 'halvo');
});
afterEach(() => vi.useRealTimers());

/** What the service was told, and how often it was asked, since the last look. */
function sent() {
  const goals = service.journal.splice(0).filter(({ path }) => path.includes('/goals/'));
  const puts = goals.filter(({ method }) => method === 'PUT');
  const told = puts.map(({ path, body }) => [
    path.split('/').slice(3, -4).join(' '),
    (body as { value: number }).value,
  ]);
  return { told: Object.fromEntries(told) as object, reads: goals.length - puts.length };
}

test('goals go out in the service’s units, and again only when they changed', async () => {
  await syncAllGoals();
  const all = { 'tracking step': 7000, 'tracking distance': 5000, 'tracking duration': 3600 };
  expect(sent().told).toEqual({ ...all, 'tracking calorie': 350_000, sleep: 28_800 });
  await syncAllGoals();
  expect(sent().told).toEqual({});

  app.dispatch(AppActions.localUnit('IMPERIAL'));
  app.dispatch(AppActions.goals({ step: '0' }));
  service.faults.push({ path: '/goals/', answer: 500 });
  await syncAllGoals();
  expect(sent().told).toEqual({ 'tracking distance': 8045 });
  await syncAllGoals();
  expect(sent().told).toEqual({ 'tracking distance': 8045 });
  await syncSingleGoal('sleep', true);
  expect(sent().told).toEqual({ sleep: 28_800 });
});

test('a period’s goal is that of its days, in what the page shows', async () => {
  const goal = (
    key: Parameters<typeof extractGoals>[0],
    kind: (typeof DATETYPE)[keyof typeof DATETYPE],
    day = '2024-03-06',
  ) => extractGoals(key, kind, dayjs(day));
  // Before any goal was sent: the phone's own.
  expect([await goal('step', WEEK), await goal('sleep', DAY)]).toEqual([49_000, 8]);
  await syncAllGoals();
  expect([await goal('step', WEEK), await goal('distance', WEEK)]).toEqual([49_000, 35]);
  expect([await goal('sleep', MONTH), await goal('calorie', DAY)]).toEqual([26 * 8, 350]);

  sent();
  expect(await goal('step', WEEK)).toBe(49_000);
  expect(sent().reads).toBe(0);
  vi.setSystemTime(new Date('2024-03-08T10:00'));
  app.dispatch(AppActions.goals({ step: '10000' }));
  await syncSingleGoal('step', true);
  expect(await goal('step', WEEK)).toBe(2 * 7000 + 5 * 10_000);
});

test('a month that couldn’t be read is asked for again', async () => {
  await syncAllGoals();
  sent();
  service.faults.push({ path: '/goals/of-month/2024-04', answer: 500 });
  const week = () => extractGoals('step', WEEK, dayjs('2024-03-27'));
  expect([await week(), await week()]).toEqual([49_000, 49_000]);
  expect([sent().reads, await week(), sent().reads]).toEqual([4, 49_000, 0]);
});

test('what has no goal keeps its value', () => {
  expect(reverseUnit(36.6, 'bodytemp')).toBe(36.6);
});
