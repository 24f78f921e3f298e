import { afterEach, expect, it } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { stateStore } from '@/app/store/stateStore';
import { thePhone } from '../../../sim/testing/phone';
import { ble } from '../ble';
import { connected } from '../testing/connected';
import { watchSettings } from '../testing/watchSettings';

afterEach(() => ble.unPair('the test is over'));

/** What the app needn't send or ask for twice. */
const remembered = {
  halvo: 'largeText powerOffMode nightMode calories inactivity sleep tracking',
  pemra: 'wristFlick calories inactivity sleep timeAndDate',
  both: 'heartRate notifications',
};

it.each([
  [DeviceType.Halvo, 17, `${remembered.halvo} ${remembered.both}`],
  [DeviceType.Corvik4, 13, ''],
  [DeviceType.VirellPlus, 9, '', { inactivity: { mode: [] }, sleep: { repeat: undefined } }],
  [DeviceType.Pemra4Hr, 8, `${remembered.pemra} ${remembered.both}`],
])('a %s keeps its %i settings, and those whose change it refuses stay', async (...row) => {
  const [type, count, sentOnce, unknown = {}] = row;
  const watch = thePhone().devices.get(type);
  await connected(watch);
  const kept: string[] = [];

  for (const [name, setting] of Object.entries(watchSettings)) {
    const { protocol, write, read, values, sends } = setting;
    const [value, refused] = values;
    const [operation, ...args] = sends;
    const told = { ...(value as object), ...(unknown as Record<string, object>)[name] };
    watch.calls = [];
    await write(value);
    if (!ble.isSupportProtocol(protocol)) {
      expect(watch.calls, name).toEqual([]);
      continue;
    }
    kept.push(name);
    expect(watch.got(operation), name).toEqual([args]);
    expect(await read(), name).toMatchObject(told);
    await write(value);
    expect(watch.got(operation), name).toHaveLength(sentOnce.split(' ').includes(name) ? 1 : 2);

    const { cache, local } = stateStore.getState();
    watch.nextCall('fails', operation);
    await write(refused).catch(() => {});
    expect(stateStore.getState(), name).toMatchObject({ cache, local });
    expect(await read(), name).toMatchObject(told);
  }
  expect(kept).toHaveLength(count);
  expect(stateStore.getState().control.loading).toBe(0);
});
