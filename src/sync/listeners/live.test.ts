import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { DateType } from '@/app/config/activityTypes';
import type { ProductId } from '@/app/config/productIds';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { RealtimeActivityCacheORM } from '@/app/db/accessors/RealtimeActivityCacheORM';
import { AppActions } from '@/app/store/actions/AppActions';
import { HeartRateType } from '@/app/config/watchAnswers';
import { newPhone } from '../../../sim/testing/phone';
import * as home from '../home/refreshHomeUI';
import { openApp } from '../testing/openApp';
import { HealthProData } from '../today/HealthProData';
import { updteLocalLatestTimestampWithValue } from '../uploads/latestDates';
import { bodyTemperatureListener } from './bodyTemperatureListener';
import { hrateHistoryListener } from './hrateHistoryListener';
import { realStepListener } from './realStepListener';

const owner = 'somebody';
const now = new Date(2024, 2, 5, 14, 25);
const refreshHomeUI = vi.spyOn(home, 'refreshHomeUI').mockResolvedValue();

const wears = async (type: ProductId) => openApp(owner, '', type);
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now });
  newPhone().network.set('off');
  HealthProData.clear();
  refreshHomeUI.mockClear();
});
afterEach(() => vi.useRealTimers());

const live = () =>
  RealtimeActivityCacheORM.RACFind(owner).rows.map(({ date, dataType, values, LLTS }) => [
    date,
    dataType,
    values,
    LLTS,
  ]);

const today = ['2024-03-05'];
const yesterday = ['2024-03-04'];
const lastMonth = ['2024-02-01'];
test.each<[type: ProductId, shown: [string[], DateType], keepsTotals: boolean, refreshes: boolean]>(
  [
    ['dashel2', [today, '1d'], false, true],
    ['corvik3', [today, '1d'], true, true],
    ['corvik3', [yesterday, '1d'], true, false],
    ['tamsaPlus', [lastMonth, '1m'], true, true],
    ['pemra4', [today, '1d'], true, false],
  ],
)('%s tells its totals while the home screen shows %j', async (type, shown, keeps, refreshes) => {
  const app = await wears(type);
  app.dispatch(AppActions.activityHome({ period: shown[0], dateType: shown[1] }));
  updteLocalLatestTimestampWithValue(owner, 'step', new Date(5000));
  await realStepListener({ step: 800, distance: 600, calorie: 950, duration: 630 });
  expect(live()).toEqual([
    ['2024-03-05', 'step', '800', 5000],
    ['2024-03-05', 'distance', '600', 0],
    ['2024-03-05', 'duration', '630', 0],
    ['2024-03-05', 'calorie', '950', 0],
  ]);
  const totals = { STEPS: 800, DISTANCE: 0.6, CAL: 0, DURATION: 10 };
  expect(HealthProData.getData()).toEqual(
    keeps ? totals : { STEPS: 0, DISTANCE: 0, CAL: 0, DURATION: 0 },
  );
  expect(refreshHomeUI.mock.calls).toEqual(refreshes ? [[true]] : []);
});

const at = (hours: number) => new Date(2024, 2, 4, hours).toISOString();
const stored = (type: string) =>
  ActivityHistoryORM.findByAppId(owner, type).rows.map(({ value }) => value);

test('only temperatures of a body are kept, and the latest of the day is shown', async () => {
  await wears('corvik4');
  const readings = [34.9, 35, 36.6, 41, 41.1];
  await bodyTemperatureListener(
    readings.map((bodyTemperature, hours) => ({ date: at(hours), bodyTemperature })),
  );
  expect(stored('bodytemp')).toEqual([35, 36.6, 41]);
  expect(live()).toEqual([['2024-03-04', 'bodytemp', '41', 0]]);
});

test('a watch that tells nothing all day has no live value', async () => {
  await wears('halvo');
  await hrateHistoryListener([{ date: at(7), heartRate: 62, type: HeartRateType.AUTO }]);
  await hrateHistoryListener([]);
  expect(stored('heartrate')).toEqual([62]);
  expect(live()).toEqual([]);
});
