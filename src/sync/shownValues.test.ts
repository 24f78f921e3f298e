import dayjs from 'dayjs';
import { afterEach, expect, test, vi } from 'vitest';
import { DATETYPE } from '@/app/config/activityTypes';
import { DeviceType } from '@/app/config/DeviceType';
import type { ProductId } from '@/app/config/productIds';
import { SportEventType } from '@/app/config/workouts';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import { heartRateAt } from '../../sim/devices/wearer/heartRateAt';
import { nightBefore } from '../../sim/devices/wearer/nightBefore';
import { stepsInHour } from '../../sim/devices/wearer/stepsInHour';
import { noel } from '../../sim/scenes/parts/people';
import { newPhone, thePhone } from '../../sim/testing/phone';
import { serviceOfTheFile } from '../../sim/testing/service';
import { loadActivity } from './home/loadActivity';
import { loadSummary } from './summary/loadSummary';
import { openApp } from './testing/openApp';

const service = await serviceOfTheFile();
afterEach(async () => {
  await ble.unPair('the test is over');
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** What the wearer did on the day. */
function lived(wearer: string, day: dayjs.Dayjs) {
  const hours = Array.from({ length: 24 }, (_, hour) => day.hour(hour).toDate());
  const night = nightBefore(wearer, day.hour(12).toDate());
  const slept = dayjs(night.at(-1)?.date).diff(night[0]?.date, 'hour', true);
  const steps = hours.map((hour) => stepsInHour(wearer, hour));
  return {
    steps,
    home: {
      STEPS: sum(steps),
      SLEEP: Math.round(10 * slept) / 10,
      AVGRATE: heartRateAt(wearer, day.hour(23).minute(50).toDate()),
    },
  };
}

test.each<[DeviceType, ProductId, zone: string, today: string]>([
  [DeviceType.Halvo, 'halvo', 'America/New_York', '2024-03-13'],
  [DeviceType.Virell, 'virell', 'Europe/London', '2024-04-02'],
  [DeviceType.Corvik3, 'corvik3', 'Asia/Kolkata', '2024-04-02'],
  [DeviceType.TamsaPlus, 'tamsaPlus', 'Pacific/Auckland', '2024-04-09'],
])('what a %s measured is what the pages show (%s, %s)', async (model, type, zone, today) => {
  vi.stubEnv('TZ', zone);
  vi.useFakeTimers({ toFake: ['Date'], now: dayjs(today).hour(20).valueOf() });
  service.reset();
  newPhone({}, service.address);
  const app = await openApp(noel.id, service.production.signIn(noel.id).access_token, type);
  const watch = thePhone().devices.get(model);
  watch.wear(4);
  watch.workOut(SportEventType.Cycling);
  await ble.connect({ device: watch.paired, log: 'test' });
  ble.refreshHome({ deviceType: type });

  const yesterday = dayjs(today).subtract(1, 'day').format('YYYY-MM-DD');
  const expected = lived(watch.memory.counted.wearer, dayjs(yesterday));
  await vi.waitFor(
    async () => {
      await app.dispatch(loadActivity([yesterday], DATETYPE.DAY));
      expect(app.getState().cache.activity).toMatchObject(expected.home);
    },
    { timeout: 8000 },
  );
  await app.dispatch(loadActivity([today], DATETYPE.DAY));
  expect(app.getState().cache.activity.STEPS).toBe(watch.histories.today().step);

  const detail = async (activity: 'STEPS' | 'SLEEP') => {
    const page = { activity, period: [yesterday], dateType: DATETYPE.DAY };
    app.dispatch(AppActions.replaceCacheSummary(page));
    await app.dispatch(loadSummary([yesterday], DATETYPE.DAY));
    return app.getState().cache.summary.result;
  };
  const steps = await detail('STEPS');
  expect(steps).toMatchObject({ value: expected.home.STEPS });
  expect(steps?.data.map(({ value }) => value)).toEqual(expected.steps);
  expect(await detail('SLEEP')).toMatchObject({ value: expected.home.SLEEP });

  const ride = { mode: 2, distance: 14_800 };
  const workouts = () => app.getState().cache.sportsList[today.slice(0, 7)];
  await vi.waitFor(() => expect(workouts()).toMatchObject([ride]));
});
