import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { HeartRateType } from '@/app/config/watchAnswers';
import { SportEventType } from '@/app/config/workouts';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import type { HeartRateData } from '@/device/contract/activity';
import { HeartRateHistoryProtocol } from '@/device/protocols/history/HeartRateHistoryProtocol';
import * as dialog from '@/platform/dialog';
import { ada, noel } from '../../../sim/scenes/parts/people';
import { area as tracking } from '../../../sim/service/areas/tracking';
import { atRest } from '../../../sim/testing/atRest';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { Road } from '../../../sim/testing/Road';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { bodyTemperatureListener } from '../listeners/bodyTemperatureListener';
import { requestHistoryData } from '../refresh/requestHistoryData';
import { openApp } from '../testing/openApp';
import { isFinishAllPostTasks } from './postTasks';

const service = await serviceOfTheFile();
beforeEach(() => {
  service.reset();
  newPhone({}, service.address).devices.pace = 0;
});
afterEach(async () => {
  vi.restoreAllMocks();
  await ble.unPair('the test is over');
});

const eventually = (check: () => unknown) => vi.waitFor(check);

async function linked(model: DeviceType) {
  const watch = thePhone().devices.get(model);
  const app = await openApp(
    noel.id,
    service.production.signIn(noel.id).access_token,
    watch.productId,
  );
  ble.setDelaySync(true);
  await ble.connect({ device: watch.paired, log: 'test' });
  return { app, watch, sync: () => ble.refreshHome({ deviceType: watch.productId }) };
}

test('a fresh reading waits for the hours that are on their way into the database', async () => {
  await linked(DeviceType.TamsaPlus);
  const reading = (minutes: number, bodyTemperature: number) => [
    { date: new Date(Date.now() - minutes * 60_000).toISOString(), bodyTemperature },
  ];
  await bodyTemperatureListener(reading(1, 37));
  void bodyTemperatureListener(reading(60, 36));

  const { samples } = service.production.of(tracking).ledger(noel.id, 'bodytemp');
  await eventually(() => expect(samples.map(({ value }) => value)).toEqual([36, 37]));
  await eventually(() => expect(isFinishAllPostTasks('POST')).toBe(true));
});

test('what a watch was asked for one person stays theirs, though it answers when it is the next one’s', async () => {
  const { app, watch } = await linked(DeviceType.Halvo);
  let answer = (_: HeartRateData[]) => {};
  vi.spyOn(HeartRateHistoryProtocol, 'getHistory').mockReturnValueOnce(
    new Promise((resolve) => (answer = resolve)),
  );
  const reads = requestHistoryData();
  void ble.signOut();
  app.dispatch(AppActions.logout());
  app.signIn(ada.id, service.production.signIn(ada.id).access_token);
  await ble.connect({ device: watch.paired, log: 'test' });
  answer([{ date: new Date().toISOString(), heartRate: 61, type: HeartRateType.AUTO }]);
  await Promise.all(reads);
  const held = (owner: string) => ActivityHistoryORM.findByAppId(owner, 'heartrate').length;
  expect([held(noel.id), held(ada.id)]).toEqual([1, 0]);
});

test('what a full disk refuses is told once and kept, and the rest stays on the watch', async () => {
  const said = vi.spyOn(dialog, 'systemDialog').mockResolvedValue(0);
  const { app, watch, sync } = await linked(DeviceType.Halvo);
  const road = new Road(service, watch, () => noel.id, { height: 170, weight: 65 });
  watch.wear(1);
  // So long the simulated phone takes to write the database down, and asks for no more room meanwhile.
  await atRest(1100);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  thePhone().disk.isFull = true;
  await sync();
  expect(said.mock.calls).toMatchObject([[{ message: expect.stringContaining('is full') }]]);

  const taken = road.length;
  const { syncTime } = app.getState().local.device;
  watch.walk(300);
  await sync();
  expect([road.length, said.mock.calls.length]).toEqual([taken, 1]);
  expect(app.getState().local.device.syncTime).toBe(syncTime);

  thePhone().disk.isFull = false;
  await sync();
  expect(road.length).toBeGreaterThan(Math.max(taken, 100));
  await eventually(() => expect(road.differences()).toEqual([]));
});

test('a watch that gives its history unasked keeps it until a full disk has room again', async () => {
  vi.spyOn(dialog, 'systemDialog').mockResolvedValue(0);
  const { watch, sync } = await linked(DeviceType.Dashel);
  const road = new Road(service, watch, () => noel.id, { height: 170, weight: 65 });
  await ble.unPair('The watch is far away', false);
  watch.wear(1);
  await atRest(1100);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  thePhone().disk.isFull = true;
  await ble.connect({ device: watch.paired, log: 'test' });
  await sync();
  expect(road.length).toBe(0);

  thePhone().disk.isFull = false;
  await sync();
  await eventually(() => expect(road.length).toBeGreaterThan(100));
  await eventually(() => expect(road.differences()).toEqual([]));
});

test('two watches that are worn within one hour both count, the one that tells whole hours too', async () => {
  const { watch, sync } = await linked(DeviceType.Halvo);
  const second = thePhone().devices.get(DeviceType.Virell);
  const road = new Road(service, watch, () => noel.id, { height: 170, weight: 65 });
  road.follow(second);
  watch.walk(800);
  await sync();
  await ble.unPair('Another watch is put on');
  await ble.connect({ device: second.paired, log: 'test' });
  second.walk(500);
  await ble.refreshHome({ deviceType: second.productId });
  expect(road.stepsOn(noel.id, new Date()).all).toBe(1300);
  await eventually(() => expect(road.differences()).toEqual([]));
});

test.each([
  ['it goes on', DeviceType.Virell],
  ['the watch that takes its place begins', DeviceType.VirellPlus],
])('in the hour of a Virell’s reset, %s after what is uploaded', async (_, model) => {
  const { watch, sync } = await linked(DeviceType.Virell);
  const { samples } = service.production.of(tracking).ledger(noel.id, 'step');
  watch.walk(500);
  await sync();
  await eventually(() => expect(samples.map(({ value }) => value)).toEqual([500]));
  await ble.resetProtocol();
  const next = thePhone().devices.get(model);
  await ble.connect({ device: next.paired, log: 'test' });
  next.walk(200);
  await sync();
  await eventually(() => expect(samples.map(({ value }) => value)).toEqual([500, 200]));
});

test('what a watch told without a network goes out with the next one, which measures less', async () => {
  const { watch, sync } = await linked(DeviceType.TamsaPlus);
  const second = thePhone().devices.get(DeviceType.Dashel);
  const road = new Road(service, watch, () => noel.id, { height: 170, weight: 65 });
  watch.wear(0.25);
  thePhone().network.set('off');
  await sync();
  await atRest();
  const temperatures = () => road.differences().filter((place) => place.includes('bodytemp'));
  expect(temperatures()).toHaveLength(6);
  thePhone().network.set('on');
  await ble.unPair('Another watch is put on');
  await ble.connect({ device: second.paired, log: 'test' });
  second.walk(500);
  await ble.refreshHome({ deviceType: second.productId });
  await eventually(() => expect(temperatures()).toEqual([]));
});

test.each([DeviceType.Halvo, DeviceType.Dashel, DeviceType.TamsaPlus])(
  'what a %s told without a network goes out with the next sync, which brings nothing',
  async (model) => {
    const { watch, sync } = await linked(model);
    const road = new Road(service, watch, () => noel.id, { height: 170, weight: 65 });
    watch.wear(1.25);
    watch.workOut(SportEventType.Walking);
    thePhone().network.set('off');
    await sync();
    await atRest();
    watch.takeOff();
    const kinds = new Set(road.differences().map((place) => place.split(' ')[1]));
    expect([...kinds]).toEqual(expect.arrayContaining(['step', 'heartrate', 'sleep', 'workout']));
    thePhone().network.set('on');
    await sync();
    await eventually(() => expect(road.differences()).toEqual([]));
  },
);
