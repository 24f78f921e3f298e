import { expect, test, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { SleepState } from '@/app/config/SleepState';
import { State } from '@/app/config/watchLink';
import { SportEventType } from '@/app/config/workouts';
import type { SleepData, StepData } from '@/device/contract/activity';
import type { FotaProgress } from '@/device/contract/device';
import type { FoundDevice } from '@/device/contract/link';
import { deviceModule } from '@/device/deviceModule';
import { onNativeEvent } from '@/platform/native';
import { newPhone, thePhone } from '../testing/phone';
import type { Device } from './Device';
import { workoutRecord } from './wearer/workoutRecord';

const wearable = deviceModule('WearableModule');
const steps = deviceModule('StepHistoryProtocolModule');

function heard<T>(module: string, event: string): T[] {
  const payloads: T[] = [];
  onNativeEvent<T>(module, event, (payload) => payloads.push(payload));
  return payloads;
}

async function link(type: DeviceType): Promise<Device> {
  const device = thePhone().devices.get(type);
  await wearable.init(type);
  await wearable.connect(device.record);
  await vi.waitFor(() => expect(device.isLinked).toBe(true));
  return device;
}

const counts = (records: StepData[]) => records.map(({ step }) => step);
const { CONNECTING, CONNECTED, DISCONNECTING, DISCONNECTED } = State;
const ending = [DISCONNECTING, DISCONNECTED];

test.each<[string, (watch: Device) => unknown, State[]]>([
  ['the app disconnects', () => wearable.disconnect(true), ending],
  ['the watch leaves', (watch) => watch.behave({ inRange: false }), ending],
  ['Bluetooth goes off', () => thePhone().devices.link.setBluetooth(false), ending],
  [
    'the app connects to another watch',
    () => wearable.connect({ name: 'Corvik4 9B1C' }),
    [...ending, CONNECTING, CONNECTED],
  ],
])('a link ends in order when %s', async (_, end, states) => {
  const watch = await link(DeviceType.Halvo);
  const told = heard<State>('WearableModule', 'ConnectStateEvent');
  const found: State[] = [];
  onNativeEvent('WearableModule', 'ConnectStateEvent', () => {
    found.push(thePhone().devices.link.state);
  });
  await end(watch);
  await vi.waitFor(() => expect(told).toEqual(states));
  expect(found).toEqual(states);
  expect(watch.isLinked).toBe(false);
});

test('a watch out of range refuses; one that never answers leaves the app to give up', async () => {
  const watch = thePhone().devices.get(DeviceType.Halvo);
  const told = heard<State>('WearableModule', 'ConnectStateEvent');
  watch.behave({ inRange: false });
  await wearable.connect(watch.record);
  await vi.waitFor(() => expect(told).toEqual([CONNECTING, DISCONNECTED]));

  watch.behave({ inRange: true, connects: 'never' });
  await wearable.connect(watch.record);
  await new Promise((resolve) => setTimeout(resolve, 40));
  expect(told.slice(2)).toEqual([CONNECTING]);
  await wearable.disconnect(true);
  await vi.waitFor(() => expect(told.slice(2)).toEqual([CONNECTING, DISCONNECTED]));
});

test('a scan finds the devices of the model, also those that come later, and ends by itself', async () => {
  const { devices } = thePhone();
  const late = devices.get('Virell+ 5150');
  late.behave({ inRange: false });
  await wearable.init(DeviceType.VirellPlus);
  const lists = heard<FoundDevice[]>('WearableModule', 'ScanDeviceEvent');
  const scans = heard('WearableModule', 'ScanStateEvent');
  await wearable.scan(true);
  await vi.waitFor(() => expect(lists).toHaveLength(1));
  late.behave({ inRange: true });
  expect(lists.at(-1)?.map(({ name }) => name)).toEqual(['Virell+ 07DE', 'Virell+ 5150']);
  await vi.waitFor(() => expect(scans).toEqual([{ isScanning: true }, { isScanning: false }]));
});

test('a watch that sends its history does so once the app listens, and sends no step twice', async () => {
  const watch = await link(DeviceType.Corvik4);
  const sent = heard<StepData[]>('StepHistoryProtocolModule', 'StepHistoryEvent');
  watch.walk(300);
  await deviceModule('SportProtocolModule').requestData();
  expect(sent).toEqual([]);
  await steps.enableEvent(true);
  await vi.waitFor(() => expect(sent.map(counts)).toEqual([[300]]));
  watch.walk(200);
  await deviceModule('SportProtocolModule').requestData();
  expect(sent.map(counts)).toEqual([[300], [200]]);
  expect(await deviceModule('RealStepProtocolModule').getRealStep()).toMatchObject({ step: 500 });
});

test.each([
  [DeviceType.Halvo, [[300], [200], []]],
  [DeviceType.Virell, [[300], [500], [500]]],
])('a %s is asked for its history', async (type, answers) => {
  vi.setSystemTime('2024-05-07T10:20:00');
  const watch = await link(type);
  const sent = heard('StepHistoryProtocolModule', 'StepHistoryEvent');
  await steps.enableEvent(true);
  watch.walk(300);
  const first = await steps.getHistory();
  watch.walk(200);
  const others = [await steps.getHistory(), await steps.getHistory()];
  vi.useRealTimers();
  expect([first, ...others].map(counts)).toEqual(answers);
  expect(sent).toEqual([]);
});

test('a worn watch tells whole nights, repeats a delivery and may miss an end', async () => {
  const watch = await link(DeviceType.Halvo);
  const { getHistory } = deviceModule('SleepHistoryProtocolModule');
  const ends = (states: SleepData[]) => states.filter(({ state }) => state === SleepState.END);
  watch.wear(5);
  const nights = await getHistory();
  expect(nights[0]?.state).toBe(SleepState.START);
  expect(ends(nights).length).toBeGreaterThan(2);
  expect(await getHistory()).toEqual([]);
  watch.histories.repeat();
  expect(await getHistory()).toEqual(nights);

  watch.wear(5);
  watch.histories.missEnd();
  expect(ends(await getHistory())).toHaveLength(ends(nights).length - 1);
});

test('what the app set, where the devices are and Bluetooth stay over a restart of the phone', async () => {
  await link(DeviceType.Halvo);
  await deviceModule('BacklightProtocolModule').setBacklight(4, 30);
  thePhone().devices.get(DeviceType.Tamsa).behave({ inRange: false });
  thePhone().devices.link.setBluetooth(false);
  const { files } = thePhone().disk;
  const again = newPhone();
  for (const [name, file] of files) again.disk.files.set(name, file);
  expect(again.devices.get(DeviceType.Tamsa).manners.inRange).toBe(false);
  expect(await wearable.isBluetoothOpen()).toBe(false);
  again.devices.link.setBluetooth(true);
  await link(DeviceType.Halvo);
  const backlight = await deviceModule('BacklightProtocolModule').getBacklight();
  expect(backlight).toEqual({ level: 4, duration: 30 });
});

test('a change on the watch reaches an app that listens, a call in the middle of a loss fails', async () => {
  const watch = await link(DeviceType.Corvik4);
  const goals = deviceModule('TargetProtocolModule');
  const told = heard('TargetProtocolModule', 'TargetEvent');
  const changed = { ...watch.memory.goals, step: 12_000 };
  watch.change({ goals: changed });
  await goals.enableEvent(true);
  expect(told).toEqual([]);
  watch.change({ goals: changed });
  expect(told).toEqual([changed]);

  watch.nextCall('loses the link', 'getTarget');
  await expect(goals.getTarget()).rejects.toThrow('was lost');
});

test('firmware goes in step by step, and the watch then names the new one', async () => {
  const watch = await link(DeviceType.Halvo);
  const fota = deviceModule('FotaProtocolModule');
  const told = heard<FotaProgress>('FotaProtocolModule', 'FotaEvent');
  const firmwares = [
    { item: 'Apollo', version: '1.8.12' },
    { item: 'Picture', version: '1.3.0' },
  ];
  await fota.fota('/cache/halvo.zip', JSON.stringify({ firmwares }));
  await vi.waitFor(() => expect(told.at(-1)).toEqual({ type: 1, event: { code: 0 } }));
  expect(told[0]).toEqual({ type: 0, event: { total: 100, progress: 0 } });
  expect(watch.memory.firmware).toBe('A1.8B1.2R1.3T1.0H1.1');
});

test('a watch that tells its totals all day reckons them for its wearer, as the app does', () => {
  const watch = thePhone().devices.get(DeviceType.Corvik3);
  watch.memory.personalInfo = { isMale: true, age: 30, height: 180, weight: 80 };
  watch.walk(1000);
  expect(watch.histories.today()).toMatchObject({ distance: 810, calorie: 67_133 });
});

test('the last pace of a workout, which the app shows, fits its time and distance', () => {
  const run = workoutRecord({ type: SportEventType.OutdoorRunning, start: 0, minutes: 40 });
  expect(run.event.distance).toBe(6720);
  expect(run.speedList?.at(-1)?.speedAlloc).toBe(Math.round((40 * 60) / 6.72));
});
