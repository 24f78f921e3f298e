import { afterEach, expect, it, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import type { BodyTemperatureData } from '../contract/measuring';
import { answerFor } from '../../../sim/testing/answerFor';
import { thePhone } from '../../../sim/testing/phone';
import { ble } from '../ble';
import { needs } from '../needs';
import { connected } from '../testing/connected';
import { setHrAlertConfig } from './heartRate/actions';

afterEach(() => ble.unPair('the test is over'));

it('heart rate limits are chosen from what the watch tells, where it tells it', async () => {
  const watch = thePhone().devices.get(DeviceType.Corvik4);
  const store = await connected(watch);
  answerFor('HeartRateProtocolModule', { getAlertMinConfig: () => ({ min: 30, max: 100 }) });
  await ble.getHeartAlertConfig();
  const { minAlert } = store.getState().local.heartAlert;
  expect(minAlert).toEqual({ isList: false, step: 1, min: 30, max: 100 });
  // Pickers give texts.
  await setHrAlertConfig(true, '55', '170');
  expect(watch.got('setAlert')).toEqual([[true, 55, 170]]);
});

it('body temperature comes when asked for, and its settings stay as they are', async () => {
  const heard: BodyTemperatureData[][] = [];
  needs.bodyTemperatureListener = async (readings) => void heard.push(readings);
  const watch = thePhone().devices.get(DeviceType.Corvik4);
  const store = await connected(watch);
  watch.memory.temperatureAlert = { isEnable: true, alertRate: 38.25 };
  const { temperatureTimer, temperatureAlert } = watch.memory;
  expect(await ble.getBodyTempConfig()).toEqual([temperatureTimer, temperatureAlert]);
  const settings = { autoTrack: false, every: 60, rangeAlert: true, highTemp: 38.3 };
  expect(store.getState().local.bodyTemp).toEqual(settings);
  await ble.measuringTemperature();
  await vi.waitFor(() => expect(heard).toHaveLength(1));
  expect(store.getState().local.bodyTemp).toEqual(settings);

  const limit = (100.5 - 32) / 1.8;
  await ble.setBodyTempAlertConfig(true, limit);
  for (const alertRate of [limit, 38.1]) {
    watch.memory.temperatureAlert = { isEnable: true, alertRate };
    await ble.getBodyTempConfig();
    expect(store.getState().local.bodyTemp.highTemp).toBe(limit);
  }

  const reading = { date: '2024-05-01T08:00:00Z', bodyTemperature: 36.6 };
  watch.measured({ bodyTemperature: [reading] });
  await Promise.all([ble.getBodyTempHistory(), ble.getBodyTempHistory()]);
  await ble.getBattery();
  expect(heard.slice(1)).toEqual([[reading]]);
  watch.nextCall('fails', 'getTimer');
  expect(await ble.getBodyTempConfig()).toBeUndefined();
});
