/*
 * Checks that the day's totals last as long as their day and stay apart by account and by watch.
 * The clock stands shortly before midnight, so a test can step into the next day, and compareDate
 * is what makes the app notice it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { today } from '@/app/utils/dates/days';
import { thePhone } from '../../../sim/testing/phone';
import { compareDate } from '../compareDate';
import { HealthProData } from './HealthProData';
import { HomeActData } from './HomeActData';

beforeEach(() => {
  // Months count from zero, so this is 5 March, ten minutes before midnight.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 2, 5, 23, 50) });
});
afterEach(() => vi.useRealTimers());

/** The app of somebody who is signed in. */
function somebody() {
  const { store } = createAppStore();
  store.dispatch(AppActions.account({ account_id: 'somebody' }));
  store.dispatch(AppActions.cacheDate(today()));
  return store;
}

const kept = () => JSON.parse(thePhone().disk.texts.get('somebody:homedata') ?? 'null');
const none = { CAL: 0, AVGRATE: 0, DISTANCE: 0, SLEEP: 0, STEPS: 0, DURATION: 0 };

test("the totals that come back are today's, and a new day begins with none", async () => {
  const store = somebody();
  expect(await HomeActData.init('somebody')).toEqual({});
  // init reads and writes nothing; the first setData puts the record on the disk.
  expect(kept()).toBeNull();
  HomeActData.setData({ STEPS: 1200 });
  expect(await HomeActData.init('somebody')).toEqual({ ...none, STEPS: 1200 });
  // Another account's init replaces the totals in memory, so the next line has to bring back the
  // first one's from the disk.
  expect(await HomeActData.init('another')).toEqual({});
  await HomeActData.init('somebody');
  HealthProData.setData({ CAL: 1, DURATION: 2, STEPS: 3, DISTANCE: 4 });

  // On the same day compareDate leaves the totals alone.
  store.dispatch(compareDate());
  expect(kept()).toMatchObject({ STEPS: 1200, date: '2024-03-05' });
  vi.setSystemTime(new Date(2024, 2, 6, 0, 10));
  expect(await HomeActData.init('somebody')).toEqual({});
  store.dispatch(compareDate());
  expect(kept()).toEqual({ ...none, date: '2024-03-06' });
  expect(HealthProData.getData().STEPS).toBe(0);
  expect(store.getState().cache.cacheDate).toBe('2024-03-06');
});

test('a journey to where another day has begun begins a new one', async () => {
  vi.stubEnv('TZ', 'Europe/Zurich');
  vi.setSystemTime(new Date('2024-03-05T23:00'));
  const store = somebody();
  await HomeActData.init('somebody');
  HomeActData.setData({ STEPS: 9000 });
  vi.stubEnv('TZ', 'Asia/Tokyo');
  // Half an hour has passed since 23:00 in Zurich, but in Tokyo the date is already the 6th.
  vi.setSystemTime(new Date('2024-03-06T07:30'));
  store.dispatch(compareDate());
  expect(kept()).toEqual({ ...none, date: '2024-03-06' });
  vi.unstubAllEnvs();
});

test("each watch's walk is measured by what the platforms took of that watch", () => {
  const totals = (STEPS: number) => ({ CAL: 1, DURATION: 2, STEPS, DISTANCE: 4 });
  HealthProData.clear();
  // The watch is remembered for the very object that setData answers. A copy of it would count as
  // told by no watch.
  HealthProData.setThreshold(HealthProData.setData(totals(8000), 'Halvo 1'));
  const second = HealthProData.setData(totals(500), 'Pemra 2');
  // The platforms took nothing of the second watch yet, so its threshold is zero and not the first
  // one's 8000.
  expect(HealthProData.getThreshold().STEPS).toBe(0);
  HealthProData.setData(totals(8200), 'Halvo 1');
  // Its upload ends when the first watch is there again.
  HealthProData.setThreshold(second);
  // The late threshold of 500 went to the second watch, whose totals it was made from, though the
  // first is current.
  expect(HealthProData.getThreshold().STEPS).toBe(8000);
});
