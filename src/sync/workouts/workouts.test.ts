import dayjs from 'dayjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { SportEventType, StravaSportType } from '@/app/config/workouts';
import { SportSourceORM } from '@/app/db';
import { AppActions } from '@/app/store/actions/AppActions';
import type { WorkoutRecord } from '@/device/contract/activity';
import { workoutRecord } from '../../../sim/devices/wearer/workoutRecord';
import { ada, robin, type Person } from '../../../sim/scenes/parts/people';
import { answerFor } from '../../../sim/testing/answerFor';
import { atRest } from '../../../sim/testing/atRest';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { openApp } from '../testing/openApp';
import { loadSportsDetails } from './loadSportsDetails';
import { loadSportsList } from './loadSportsList';
import { sportSourceListener } from './sportSourceListener';

const service = await serviceOfTheFile();
let store: Awaited<ReturnType<typeof openApp>>;

beforeEach(async () => {
  service.reset();
  newPhone({}, service.address);
  store = await openApp(robin.id, tokenOf(robin), 'halvo');
});

const month = dayjs('2024-03-05');
const workout = (type: SportEventType, start: string): WorkoutRecord =>
  workoutRecord({ type, minutes: 40, start: new Date(start).getTime() });
const load = (value = month) =>
  store.dispatch(loadSportsList({ year: value.format('YYYY'), value }));
const listed = (key = '2024-03') => store.getState().cache.sportsList[key];
const waiting = (owner = robin.id) => SportSourceORM.findAllById(owner).length;

const tokenOf = ({ id }: Person) => service.production.signIn(id).access_token;

const kinds = [0, 1, 2, 3, 4, 5, 6, 7] as SportEventType[];

test('workouts of all kinds come back from the service as the watch measured them', async () => {
  for (const type of kinds) await sportSourceListener(workout(type, `2024-03-0${type + 1}T17:30`));
  expect(waiting()).toBe(0);
  await vi.waitFor(() => expect(listed()).toHaveLength(8));
  expect(listed()?.map(({ mode }) => mode)).toEqual([0, 4, 1, 6, 6, 2, 3, 5]);
  expect(listed()?.[2]).toMatchObject({
    startTime: '2024-03-03T17:30:00',
    endTime: '2024-03-03T18:10:00',
    distance: 6720,
    steps: 6720,
    calories: 480_000,
    avg_heartrate: 152,
  });

  const run = listed()?.[2]?.id ?? '';
  const charts = ['elevation', 'speed', 'rate', 'steps', 'calories'];
  const page = { sportId: run, bar: { color: [], title: 'RUNNING' }, final: [[]], charts };
  store.dispatch(AppActions.replaceCacheSportsDetails(page));
  await store.dispatch(loadSportsDetails(run));
  const { charts: drawn = [], gps, bar } = store.getState().cache.sportDetails;
  expect(bar.title).toBe('RUNNING');
  expect(gps).toHaveLength(81);
  expect(drawn).toMatchObject([
    { name: 'elevation', type: 'bar', title: 'ELEVATION' },
    { name: 'speed', type: 'line', title: 'PACE' },
    { name: 'rate', type: 'line' },
    { name: 'steps', type: 'area', data: Array(8).fill({ value: 840 }) },
    { name: 'calories', unit: 'kcal', data: Array(8).fill({ value: 60 }) },
  ]);
});

test('a workout into the next month shows in the month of its start, and stays through a bad answer', async () => {
  await sportSourceListener(workout(SportEventType.Walking, '2024-03-31T23:40'));
  await vi.waitFor(() => expect(listed()).toHaveLength(1));
  service.faults.push({ path: '/v1/sport', answer: 'text' });
  await load();
  expect(listed()).toHaveLength(1);
});

test('a workout waits until the service has it, and for its own account', async () => {
  service.faults.push({ path: '/v1/sport', answer: 500 });
  await sportSourceListener(workout(SportEventType.Walking, '2024-03-01T08:00'));
  expect(waiting()).toBe(1);

  await store.signIn(ada.id, tokenOf(ada));
  await sportSourceListener(workout(SportEventType.Cycling, '2024-03-02T08:00'));
  expect([waiting(), waiting(ada.id)]).toEqual([1, 0]);

  await store.signIn(robin.id, tokenOf(robin));
  await sportSourceListener(workout(SportEventType.Climbing, '2024-03-03T08:00'));
  // The service has it already when the watch hands it over once more.
  await sportSourceListener(workout(SportEventType.Climbing, '2024-03-03T08:00'));
  expect(waiting()).toBe(0);
  await load();
  expect(listed()?.map(({ mode }) => mode)).toEqual([0, 3]);
});

test('a workout that the service took without a word shows in the list', async () => {
  service.faults.push({ path: '/v1/sport', method: 'POST', answer: 'lost' });
  await sportSourceListener(workout(SportEventType.Walking, '2024-03-01T08:00'));
  expect(waiting()).toBe(1);
  await sportSourceListener();
  await vi.waitFor(() => expect(listed()).toHaveLength(1));
  expect(waiting()).toBe(0);
});

test('a workout that the service refuses stays here, and isn’t sent with every sync', async () => {
  service.faults.push({ path: '/v1/sport', method: 'POST', answer: 422 });
  await sportSourceListener(workout(SportEventType.Walking, '2024-03-01T08:00'));
  await sportSourceListener();
  await sportSourceListener(workout(SportEventType.Cycling, '2024-03-02T08:00'));
  const sent = service.journal.filter(({ method }) => method === 'POST');
  expect(sent.map(({ status }) => status)).toEqual([422, 200]);
  expect(waiting()).toBe(1);
});

test('a second workout opened meanwhile keeps its own values', async () => {
  const open = (sportId: string) =>
    store.dispatch(
      AppActions.replaceCacheSportsDetails({
        sportId,
        bar: { color: [], title: sportId },
        final: [[]],
        charts: ['rate'],
      }),
    );
  await load(dayjs().subtract(1, 'month'));
  const [first, second] = Object.values(store.getState().cache.sportsList).flat();
  open(first?.id ?? '');
  const loading = store.dispatch(loadSportsDetails(first?.id ?? ''));
  expect(store.getState().control.sportLoad).toBe(1);
  open(second?.id ?? '');
  await loading;
  expect(store.getState().cache.sportDetails).toMatchObject({ charts: ['rate'] });
  expect(store.getState().control.sportLoad).toBe(0);
});

test('linked platforms get the workout too, and hold nothing up', async () => {
  const uploads: unknown[][] = [];
  answerFor('HealthProviderModule', {
    isLoginStrava: () => false,
    isLoginGoogleFit: () => true,
    uploadActivity: (...upload: unknown[]) => {
      uploads.push(upload);
      return new Promise(() => {});
    },
  });
  await sportSourceListener(workout(SportEventType.Cycling, '2024-03-02T08:00'));
  expect(waiting()).toBe(0);
  const ride = { sportType: StravaSportType.Biking, distanceInMeters: 14_800, calorie: 360 };
  await vi.waitFor(() => expect(uploads).toMatchObject([[[ride], 'Halvo']]));
});

test('a workout whose upload fails may have been taken, and is offered less and less often', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const offers: number[] = [];
  let hour = 0;
  answerFor('HealthProviderModule', {
    isLoginStrava: () => true,
    uploadActivity: () => {
      offers.push(hour);
      throw new Error('The network connection was lost');
    },
  });
  // What fails without a network wasn't taken.
  thePhone().network.set('off');
  const ride = workout(SportEventType.Cycling, '2024-03-05T08:00');
  for (; hour < 8 * 24; hour += 1) {
    if (hour === 3) thePhone().network.set('on');
    await sportSourceListener(hour === 0 ? ride : undefined);
    await atRest();
    vi.setSystemTime(Date.now() + 3_600_000);
  }
  vi.useRealTimers();
  expect(offers).toEqual([0, 1, 2, 3, 4, 6, 10, 18, 34, 58, 82, 106, 130, 154]);
});
