import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { AppActions } from '@/app/store/actions/AppActions';
import type { AppStore } from '@/app/store/createAppStore';
import type { SecondTimeZone } from '@/app/store/types/local';
import type { Device } from '../../../../sim/devices/Device';
import { thePhone } from '../../../../sim/testing/phone';
import { ble } from '../../ble';
import { connected } from '../../testing/connected';
import { updateSecondTimeZone } from './actions';

let watch: Device;
let store: AppStore;
const stored = () => store.getState().local.secondTimeZone;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2024-07-03T12:00:00Z') });
  watch = thePhone().devices.get(DeviceType.Halvo);
  store = await connected(watch);
});
afterEach(async () => {
  vi.useRealTimers();
  await ble.unPair('the test is over');
});

const geneva = { city: 'Geneva', timezone: 'Europe/Zurich' };

it.each<[what: string, zone: Partial<SecondTimeZone>, sent: [string, number][]]>([
  ['the city that a new app shows', geneva, [['Geneva', 7200]]],
  [
    'a city picked in another language',
    { city: 'Nuova York', timezone: 'America/New_York', id: '10167' },
    [['Nuova York', -14_400]],
  ],
  [
    'a city stored without its zone',
    { city: 'New York', time: -18_000, id: '10167', timezone: undefined },
    [['New York', -14_400]],
  ],
  ['a city that nobody knows', { city: 'Atlantis', timezone: undefined }, []],
])('%s goes to the watch with the time that it has today', async (_, zone, sent) => {
  store.dispatch(AppActions.localSecondeTime(zone));
  const { id } = stored();
  await updateSecondTimeZone();
  // Calls reach the watch in order.
  await ble.getBattery();
  const cities = sent.map(([city, timeZone]) => [{ city, timeZone }]);
  expect(watch.got('setSecondCity')).toEqual(cities);
  expect(stored()).toMatchObject({ id, ...(sent[0] && { time: sent[0][1] }) });
});

it.each([
  ['2024-12-03', { city: 'New York', timeZone: -18_000 }, 0],
  ['2024-07-03', { city: 'New York', timeZone: -14_400 }, 1],
])("on %s the watch's own stays until another is chosen, %j", async (day, held, sent) => {
  vi.setSystemTime(`${day}T12:00:00Z`);
  const settled = async () => {
    await updateSecondTimeZone();
    await ble.getBattery();
  };
  await settled();
  expect([watch.memory.secondTimeZone, stored().city]).toEqual([held, 'New York']);
  expect(watch.got('setSecondCity')).toHaveLength(sent);
  // Another phone chose it.
  watch.memory.secondTimeZone = { city: 'Tokyo', timeZone: 32_400 };
  await settled();
  expect([watch.memory.secondTimeZone.city, stored().city]).toEqual(['Tokyo', 'Tokyo']);
  await ble.setSecondTimeZoneConfig({ ...geneva, time: 3600, id: '10167' });
  watch.memory.secondTimeZone = { city: 'Tokyo', timeZone: 32_400 };
  await settled();
  expect(watch.memory.secondTimeZone.city).toBe('Geneva');
});

it('goes to a watch that has none, once', async () => {
  watch.memory.secondTimeZone = { city: '', timeZone: 0 };
  for (let syncs = 0; syncs < 2; syncs += 1) {
    await updateSecondTimeZone();
    await ble.getBattery();
  }
  expect(watch.got('setSecondCity')).toEqual([[{ city: 'Geneva', timeZone: 7200 }]]);
});

it('is in winter what its clocks then say', async () => {
  store.dispatch(AppActions.localSecondeTime(geneva));
  vi.setSystemTime('2024-12-03T12:00:00Z');
  await updateSecondTimeZone();
  await ble.getBattery();
  expect(watch.memory.secondTimeZone).toEqual({ city: 'Geneva', timeZone: 3600 });
});

it('that was chosen on a watch is found by its name, and one picked in the app stays though the watch refuses it', async () => {
  store.dispatch(AppActions.localSecondeTime(geneva));
  const chosen = stored();
  await ble.getSecondTimeZoneConfig();
  expect(stored()).toEqual(chosen);
  await ble.setSecondTimeZoneConfig(chosen);
  watch.memory.secondTimeZone = { city: 'Tokyo', timeZone: 32_400 };
  await ble.getSecondTimeZoneConfig();
  const tokyo = { city: 'Tokyo', time: 32_400, timezone: 'Asia/Tokyo', id: expect.any(String) };
  expect(stored()).toEqual(tokyo);
  watch.memory.secondTimeZone = { city: 'Atlantis', timeZone: 0 };
  await ble.getSecondTimeZoneConfig();
  expect(stored()).toEqual({ city: 'Atlantis', time: 0 });
  watch.nextCall('fails', 'setSecondCity');
  await ble.setSecondTimeZoneConfig({ city: 'Geneva', time: 7200, id: '10167' });
  expect(stored()).toEqual({ ...geneva, time: 7200, id: '10167' });
});
