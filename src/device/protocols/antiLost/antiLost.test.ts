import { afterEach, expect, it, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import type { Device } from '../../../../sim/devices/Device';
import { thePhone } from '../../../../sim/testing/phone';
import { ble } from '../../ble';
import { connected } from '../../testing/connected';
import { findMyPhoneMonitor } from './actions';

afterEach(() => ble.unPair('the test is over'));

it('makes a watch ring that can, and only that', async () => {
  for (const [type, can] of [
    [DeviceType.Corvik4, true],
    [DeviceType.Halvo, false],
  ] as const) {
    const watch = thePhone().devices.get(type);
    await connected(watch);
    expect(ble.isSupportFindDevice()).toBe(can);
    await ble.findDevice(true);
    expect(watch.rings).toBe(can);
    await ble.findDevice(false);
    expect(watch.rings).toBe(false);
    await ble.unPair('the next one');
  }
  expect(ble.isSupportFindDevice()).toBe(false);
});

it('shows how the watch keeps its alert, whatever was refused on the way', async () => {
  const watch = thePhone().devices.get(DeviceType.Corvik4);
  const store = await connected(watch);
  const shown = () => store.getState().local.notification.antiLost;
  await ble.antiLostStatusListener();

  watch.nextCall('fails', 'enableAntiLost');
  const refused = ble.enableAntiLost(true);
  expect(shown()).toBe(true);
  await expect(refused).rejects.toThrow('refused');
  expect(shown()).toBe(false);
  await ble.enableAntiLost(true);
  await ble.enableAntiLost(true);
  expect(watch.got('enableAntiLost')).toHaveLength(2);
  expect([shown(), watch.memory.antiLost]).toEqual([true, true]);

  watch.change({ antiLost: false });
  expect(shown()).toBe(false);

  watch.nextCall('loses the link', 'enableAntiLost');
  const pressed = await Promise.allSettled([true, false].map((on) => ble.enableAntiLost(on)));
  expect(pressed.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect(shown()).toBe(false);
});

it.each<[string, (watch: Device) => unknown]>([
  ['is lost', (watch) => watch.loseLink()],
  ['is left', () => ble.unPair('enough')],
  ['gives way to another model', () => ble.scan('corvik4', () => {}, undefined, true)],
])('rings the phone until the watch says stop or %s', async (_, end) => {
  const watch = thePhone().devices.get(DeviceType.Halvo);
  await connected(watch);
  const rings = () => thePhone().module<{ rings: () => boolean }>('Alarm').rings();
  await findMyPhoneMonitor();
  for (const on of [true, false, true]) {
    watch.findPhone(on);
    expect(rings()).toBe(on);
  }
  await end(watch);
  await vi.waitFor(() => expect(rings()).toBe(false));
});
