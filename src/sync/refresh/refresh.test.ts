import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { HeartRateType } from '@/app/config/watchAnswers';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import type { Device } from '../../../sim/devices/Device';
import { newPhone } from '../../../sim/testing/phone';
import * as home from '../home/refreshHomeUI';
import { openApp } from '../testing/openApp';
import { RefreshUIActions } from './RefreshUIActions';

let app: Awaited<ReturnType<typeof openApp>>;
let watch: Device;
const refreshHomeUI = vi.spyOn(home, 'refreshHomeUI').mockResolvedValue();

beforeEach(async () => {
  const { devices, network } = newPhone();
  network.set('off');
  devices.pace = 0;
  watch = devices.get(DeviceType.Halvo);
  app = await openApp('somebody', '', 'halvo');
  await ble.connect({ device: { ...watch.record, id: '1', type: 'halvo' }, log: 'test' });
  await vi.waitFor(() => expect(refreshHomeUI).toHaveBeenCalled());
  await vi.waitFor(() => expect(app.getState().control.reload).toBe(0));
  refreshHomeUI.mockClear();
});
afterEach(() => ble.unPair('the test is over'));

const stored = (type: string) =>
  ActivityHistoryORM.findByAppId('somebody', type).rows.map(({ value }) => value);

test('a sync ends with the histories stored, one failure of the watch apart, and the home screen new', async () => {
  watch.walk(120);
  watch.measured({
    heartRate: [{ date: new Date().toISOString(), heartRate: 71, type: HeartRateType.AUTO }],
  });
  watch.nextCall('fails', 'getHistory');
  app.dispatch(AppActions.reload(2));
  const refresh = RefreshUIActions.refreshUIWithGetHistory();
  const dropped = RefreshUIActions.refreshUI();
  await Promise.all([refresh, dropped]);
  expect([stored('step'), stored('heartrate')]).toEqual([[120], [71]]);
  expect(refreshHomeUI.mock.calls).toEqual([[]]);
  expect(app.getState().control.reload).toBe(0);

  refreshHomeUI.mockRejectedValueOnce(new Error('no home'));
  await RefreshUIActions.refreshUI();
  await RefreshUIActions.refreshUI();
  expect(refreshHomeUI).toHaveBeenCalledTimes(3);
  expect(app.getState().control.reload).toBe(0);
});
