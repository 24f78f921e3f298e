import { afterEach, describe, expect, it, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { SportEventType } from '@/app/config/workouts';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { stateStore } from '@/app/store/stateStore';
import { thePhone } from '../../../../sim/testing/phone';
import { ble } from '../../ble';
import { needs, type DayTotals } from '../../needs';
import { connected } from '../../testing/connected';
import { requestSportData } from '../workouts/actions';
import { uploadGS } from './uploadGS';

const before = { ...needs };
afterEach(async () => {
  Object.assign(needs, before);
  await ble.unPair('the test is over');
});

it('brings steps, workouts and battery to whoever keeps them', async () => {
  const heard: unknown[] = [];
  needs.realStepListener = async ({ step }) => void heard.push(step);
  needs.sportSourceListener = async ({ type }) => void heard.push(SportEventType[type]);
  const watch = thePhone().devices.get(DeviceType.Halvo);
  const store = await connected(watch);
  const { battery } = watch.memory;
  expect(await ble.getBattery()).toBe(battery);
  watch.nextCall('fails', 'getBattery');
  expect(await ble.getBattery()).toBe(0);
  expect(store.getState().local.battery).toBe(battery);
  watch.change({ battery: 12 });
  expect(store.getState().local.battery).toBe(12);

  watch.walk(300);
  await ble.getRealStep(() => heard.push(`reloads: ${store.getState().control.reload}`));
  await ble.realStepsMonitor();
  watch.walk(200);
  await vi.waitFor(() => expect(heard).toEqual([300, 'reloads: 0', 500]));
  ble.removeRealStepsMonitor();
  watch.walk(100);
  watch.workOut(SportEventType.Cycling);
  await requestSportData();
  await vi.waitFor(() => expect(heard.slice(3)).toEqual(['Cycling']));
});

describe('the day’s walk', () => {
  const now: DayTotals = { DISTANCE: 2, DURATION: 30, CAL: 120, STEPS: 2500 };
  const last: DayTotals = { DISTANCE: 1.5, DURATION: 25, CAL: 90, STEPS: 1900 };

  function day({ totals = now, threshold = last, asked = true }) {
    const { store } = createAppStore();
    stateStore.register(store);
    store.dispatch(AppActions.manualSync(asked));
    const held = { threshold };
    needs.HealthProData = {
      getData: () => totals,
      getThreshold: () => held.threshold,
      setThreshold: (changed) => void (held.threshold = changed),
    };
    const uploads: unknown[][] = [];
    needs.uploadActivity = async (...upload) => uploads.push(upload);
    return { store, held, uploads };
  }

  it('goes to the health platforms once, however many totals come meanwhile', async () => {
    const { store, held, uploads } = day({});
    await Promise.all([uploadGS('halvo'), uploadGS('halvo')]);
    const walk = { totalTimeInSeconds: 1800, distanceInMeters: 2000, calories: 120, step: 2500 };
    expect(uploads).toEqual([[[expect.objectContaining(walk)], 'Halvo']]);
    const [[sent]] = uploads[0] as [[{ startTime: string }]];
    expect(Math.round((Date.now() - Date.parse(sent.startTime)) / 60_000)).toBe(30);
    expect(held.threshold).toEqual(now);
    expect(store.getState().control.manualSync).toBe(false);
  });

  it.each([
    ['nobody asked for a sync', { asked: false }],
    ['it grew by less than 100 m', { threshold: { ...last, DISTANCE: 1.95 } }],
    ['no minute was added', { threshold: { ...last, DURATION: 30 } }],
    ['no step was counted', { totals: { ...now, STEPS: 0 } }],
  ])('stays here when %s', async (_, given) => {
    const { store, uploads } = day(given);
    await uploadGS('halvo');
    expect(uploads).toEqual([]);
    expect(store.getState().control.manualSync).toBe(false);
  });

  it('is tried again after a failure', async () => {
    const { store, held } = day({});
    needs.uploadActivity = () => Promise.reject(new Error('no network'));
    await expect(uploadGS('halvo')).rejects.toThrow('no network');
    expect([held.threshold, store.getState().control.manualSync]).toEqual([last, true]);
  });
});
