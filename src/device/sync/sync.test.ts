/*
 * Connects simulated watches through ble and checks which calls reach them, in what order and how
 * often. Time is faked, so scheduled work runs only when pass moves the clock; that is why connect
 * and leave start their work, let time pass and only then wait for the result.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { setupQueue } from '@/app/calls/queue';
import { AppDatabase } from '@/app/db/AppDatabase';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { prepareDatabase } from '@/platform/storage/sqlite';
import type { Device } from '../../../sim/devices/Device';
import { thePhone } from '../../../sim/testing/phone';
import { ble } from '../ble';
import { needs } from '../needs';

const { store } = createAppStore();
const checkFotaVersion = vi.spyOn(needs, 'checkFotaVersion');
const HOUR = 3_600_000;

const pass = (ms = 200) => vi.advanceTimersByTimeAsync(ms);
const watchOf = (name: string) => thePhone().devices.get(name);

async function connect(watch: Device): Promise<void> {
  const answer = ble.connect({ device: watch.paired, log: 'test' });
  await pass();
  await answer;
}
async function leave(): Promise<void> {
  const left = ble.unPair('enough');
  await pass();
  await left;
}

beforeEach(async () => {
  await prepareDatabase();
  AppDatabase.open();
  // Month 4 is May, in which clocks don't change, so a connection tells the second time zone once
  // unless a test sets another date.
  vi.useFakeTimers({ now: new Date(2026, 4, 12, 9) });
  setupQueue(true, true, 0);
  ble.register(store);
  store.dispatch(AppActions.account({ lacks: [] }));
  store.dispatch(AppActions.localSecondeTime({ city: 'Geneva' }));
  ble.setDelaySync(false);
  checkFotaVersion.mockResolvedValue(undefined);
});
afterEach(async () => {
  // Has to come before the real timers return, because leave moves the faked clock.
  await leave();
  vi.useRealTimers();
});

const toEveryWatch = ['getAllRemind', 'setPersonalInfo', 'setUnit'];
const ofEverySync = ['getBattery', 'getRealStep'];

it.each([
  [
    'Halvo 3F2A',
    [...toEveryWatch, 'setSecondCity', 'setTarget', 'getNotifySetting', ...ofEverySync],
    ['requestData', 'setTime'],
  ],
  [
    'Tamsa+ C9A4',
    [
      ...['getAllRemind', 'getUnit', 'getPersonalInfo', 'setPersonalInfo', 'setUnit'],
      ...['setTimeFormat', 'setSecondCity', 'setTarget', 'getRealStep', ...ofEverySync],
    ],
    ['getHistory', 'requestData', 'setTime', 'setTimer', 'setTimer', 'enableHandup'],
  ],
  ['Oryne_1BLE_5C11', ['getBattery'], []],
])(
  '%s is brought up to date in order, though its firmware could not be checked',
  async (name, first, then) => {
    // The rejection ends only its own step; the settings after it must still arrive.
    checkFotaVersion.mockRejectedValue(new Error('no answer'));
    await connect(watchOf(name));
    // Long enough for the steps that wait 1500 ms after connecting. For the Tamsa+ these are the
    // two setTimer calls and enableHandup at the end of its list.
    await pass(5000);
    const calls = watchOf(name).calls.map(({ operation }) => operation);
    expect(calls).toEqual(['getFirmwareVersion', ...first, ...then]);
  },
);

const count = (watch: Device, operation: string) => watch.got(operation).length;

it('syncs every hour since the last sync, for as long as the watch is connected', async () => {
  const watch = watchOf('Halvo 3F2A');
  await connect(watch);
  await pass(HOUR / 2);
  ble.refreshHome({ deviceType: 'halvo' });
  await pass(HOUR / 2 + 1);
  // One setTime came from connecting and one from the refresh half an hour later. A full hour
  // after connecting there is still no third, so the refresh has put off the hourly sync; it comes
  // half an hour later, an hour after the refresh.
  expect(count(watch, 'setTime')).toBe(2);
  await pass(HOUR / 2);
  expect(count(watch, 'setTime')).toBe(3);
  await leave();
  await pass(2 * HOUR);
  expect(count(watch, 'setTime')).toBe(3);
});

it.each([
  [2, 2],
  [4, 1],
])('in month %s tells the second time zone %s times', async (month, times) => {
  vi.setSystemTime(new Date(2026, month, 1));
  const watch = watchOf('Halvo 3F2A');
  await connect(watch);
  // Connecting always tells it once. In month 2, March, the data sync that follows tells it again;
  // in month 4, May, it doesn't.
  expect(count(watch, 'setSecondCity')).toBe(times);
});

it('leaves a new watch alone while it is being paired, and hears it all the same', async () => {
  const watch = watchOf('Halvo 3F2A');
  ble.setDelaySync(true);
  await connect(watch);
  // Only the version is read while the sync is held back; no setting has been sent yet.
  expect(watch.calls.map(({ operation }) => operation)).toEqual(['getFirmwareVersion']);
  watch.change({ battery: 55 });
  expect(store.getState().local.battery).toBe(55);
  ble.setDelaySync(false);
  void ble.syncConfigActions();
  await pass();
  expect(count(watch, 'setTime')).toBe(1);
});

it('never goes on with the next watch what it began for the one before', async () => {
  let answer = () => {};
  // Leaves the first watch's list of steps waiting at the firmware check until answer is called,
  // by which time the second watch is connected.
  checkFotaVersion.mockReturnValueOnce(
    new Promise((resolve) => (answer = () => resolve(undefined))),
  );
  await connect(watchOf('Halvo 3F2A'));
  const watch = watchOf('Corvik4 9B1C');
  await connect(watch);
  answer();
  await pass(5000);
  // If the first list went on after its late answer, these two would be sent a second time.
  expect(count(watch, 'setPersonalInfo')).toBe(1);
  expect(count(watch, 'setTime')).toBe(1);
});

describe('what a new watch is set to', () => {
  // Gives two counts: the setTimer calls with an interval of 360, and the enableHandup calls.
  // Refused calls count too, and timers with another interval don't.
  const isSet = (watch: Device) =>
    [watch.got('setTimer').filter(([, every]) => every === 360), watch.got('enableHandup')].map(
      ({ length }) => length,
    );
  // Leaves first, so each call is a new connection, and then waits until the delayed steps are
  // through.
  const again = async (watch: Device) => {
    await leave();
    await connect(watch);
    await pass(5000);
  };

  it('it is set to once, and again after a reset', async () => {
    const watch = watchOf('Tamsa+ C9A4');
    await again(watch);
    await again(watch);
    expect(isSet(watch)).toEqual([1, 1]);
    void ble.resetProtocol();
    await pass();
    await again(watch);
    // The reset clears the mark of the temperature timer but not that of the wrist flick, so only
    // the timer is set a second time.
    expect(isSet(watch)).toEqual([2, 1]);
  });

  it('it is set to at the next connection when it refused', async () => {
    const watch = watchOf('Tamsa+ C9A4');
    watch.nextCall('fails', 'enableHandup');
    await again(watch);
    await again(watch);
    await again(watch);
    // The first enableHandup failed and left no mark, the second went through and left one, and
    // the third connection sent none. The timer was accepted at once and stays at 1.
    expect(isSet(watch)).toEqual([1, 2]);
  });

  it('it is asked to measure by itself until it agreed', async () => {
    const watch = watchOf('Corvik4 9B1C');
    watch.behave({ refusesEvery: 1 });
    await again(watch);
    watch.behave({ refusesEvery: 0 });
    await again(watch);
    await again(watch);
    // Refused at the first connection, accepted at the second and skipped at the third. The wrist
    // flick default is for the Tamsa+ only, hence the 0.
    expect(isSet(watch)).toEqual([2, 0]);
  });
});
