import { afterEach, beforeEach, expect, it } from 'vitest';
import { setupQueue } from '@/app/calls/queue';
import { DeviceType } from '@/app/config/DeviceType';
import { createAppStore } from '@/app/store/createAppStore';
import { thePhone } from '../../../sim/testing/phone';
import { ble } from '../ble';

const { store } = createAppStore();
const current = () => store.getState().local.device;

beforeEach(() => {
  setupQueue(true, true, 0);
  ble.register(store);
});
afterEach(() => ble.unPair('the test is over'));

it('connects', async () => {
  const watch = thePhone().devices.get(DeviceType.Halvo);
  const device = { ...watch.record, type: 'halvo', id: '1' };
  expect(await ble.connect({ device, log: 'test' })).toMatchObject(device);
  expect(ble.isConnected()).toBe(true);
  expect(current()).toMatchObject({ name: watch.name, isConnect: true });
});
