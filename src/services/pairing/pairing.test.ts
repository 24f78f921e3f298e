// @vitest-environment jsdom
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import { productIds } from '@/app/config/products';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import { ble } from '@/device/ble';
import { needs } from '@/device/needs';
import { completeAccount } from '@/services/account/completeAccount';
import { forDevice } from '@/services/firmware/forDevice';
import { openApp } from '@/sync/testing/openApp';
import type { Device } from '../../../sim/devices/Device';
import { noel, robin } from '../../../sim/scenes/parts/people';
import { area as firmwareArea } from '../../../sim/service/areas/firmware';
import { area as pairingArea } from '../../../sim/service/areas/pairing';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { dropLeftPairing } from './dropLeftPairing';
import { pairDevice } from './pairDevice';
import { settleRegistrations } from './settleRegistrations';

const service = await serviceOfTheFile();
let app: Awaited<ReturnType<typeof openApp>>;

beforeEach(async () => {
  service.reset();
  service.production.of(firmwareArea).latest.clear();
  newPhone({}, service.address);
  app = await openApp(noel.id, service.production.signIn(noel.id).access_token);
  Object.assign(needs, forDevice);
});
afterEach(async () => {
  await ble.unPair('the test is over');
  // What this app still has to tell the service must not reach that of the next test.
  await app.dispatch(settleRegistrations());
});

const local = () => app.getState().local;
const registered = () =>
  (service.production.of(pairingArea).registered.get(noel.id) ?? []).map(
    ({ serialNumber }) => serialNumber,
  );

/** Pairs with the device, whose wearer was asked before. */
function pair(device: Device, answer: 'accept' | 'refuse' = 'accept', givenUp?: AbortSignal) {
  device.answerConfirm(answer);
  const wanted = { device: device.record, type: device.productId, linkConfirm: true };
  return app.dispatch(pairDevice(wanted, givenUp ?? new AbortController().signal));
}

/** Pairs with a new watch as far as its update, which ends without a result. */
async function failInUpdate(watch: Device, meanwhile?: () => unknown): Promise<boolean> {
  const parts = [{ item: 'MTK', version: '9.0.0', versionTxt: '9.0.0' }];
  service.production.of(firmwareArea).latest.set('Corvik4', parts);
  const page = { getRootState: () => undefined, resetRoot: vi.fn() };
  NavigationHelper.registerStackNavigator('App', { Update: true }, page);
  const outcome = pair(watch);
  await vi.waitFor(() => expect(page.resetRoot).toHaveBeenCalled());
  expect(registered()).toContain(watch.unit.serial);
  await meanwhile?.();
  page.resetRoot.mock.calls[0]?.[0].routes[0].params.afterUpdate();
  return outcome;
}

it('pairs with one device of every product, and registers it', async () => {
  const shop = thePhone().devices.all.filter(({ unit }) => !unit.owner);
  expect(new Set(shop.map(({ productId }) => productId))).toEqual(new Set(productIds));
  for (const device of shop) {
    expect(await pair(device), device.name).toBe(true);
    const [first] = local().deviceStorage;
    expect(first).toMatchObject({ name: device.name, type: device.productId });
    await vi.waitFor(() => expect(registered(), device.name).toContain(first?.id));
    await ble.unPair('the next one');
  }
  expect(local().deviceStorage).toHaveLength(shop.length);
});

it.each(['Pemra4HR 6A08', 'Halvo 3F2A'])(
  'a %s that was reset by its own buttons is told everything again',
  async (name) => {
    const watch = thePhone().devices.get(name);
    const told = async () => {
      await pair(watch);
      ble.setDelaySync(false);
      await ble.syncConfigActions();
      await vi.waitFor(() => expect(watch.memory.calendar).not.toEqual([]));
      const { goals, personalInfo, calendar } = watch.memory;
      return { goals, personalInfo, calendar };
    };
    app.dispatch(AppActions.localProfile({ height: 191, weight: 88 }));
    const before = await told();
    expect(before).toMatchObject({ goals: { step: 7000 }, personalInfo: { height: 191 } });
    watch.reset();
    await ble.unPair('it is paired anew');
    expect(await told()).toEqual(before);
  },
);

it('a watch that was just paired changes nobody from miles to kilometres', async () => {
  const watch = thePhone().devices.get('Halvo 3F2A');
  app.dispatch(AppActions.localUnit('IMPERIAL'));
  await pair(watch);
  await ble.realStepsMonitor();
  watch.walk(100);
  await vi.waitFor(() => expect(needs.HealthProData.getData().STEPS).toBe(100));
  await ble.getBattery();
  expect(local().unit).toBe('IMPERIAL');
  ble.setDelaySync(false);
  await ble.syncConfigActions();
  expect(watch.memory.unit).toBe(false);
});

it('a watch gets its clock once, and again when it is paired anew or someone else puts it on', async () => {
  const watch = thePhone().devices.get('Tamsa+ C9A4');
  const is12Hours = async () => {
    await ble.getBattery();
    return watch.memory.timeFormat.is12Hours;
  };
  const choose12Hours = () => ble.setTimeAndDateConfig({ is12hours: true, date: 0 });
  const pairAndSync = async () => {
    await pair(watch);
    ble.setDelaySync(false);
    await ble.syncConfigActions();
  };
  const linkAgain = async () => {
    await ble.unPair('out of reach', false);
    await ble.connect({ device: watch.paired, log: 'test' });
    await ble.syncConfigActions();
  };
  app.dispatch(AppActions.localProfile({ height: 182 }));
  watch.memory.timeFormat.is12Hours = true;
  await pairAndSync();
  expect(await is12Hours()).toBe(false);
  await choose12Hours();
  await linkAgain();
  expect(await is12Hours()).toBe(true);
  await pairAndSync();
  expect(await is12Hours()).toBe(false);

  await choose12Hours();
  // Another phone of the same person went over to miles, and then the clock was chosen there.
  Object.assign(watch.memory, { unit: false, timeFormat: { is12Hours: false, format: 1 } });
  app.dispatch(AppActions.localUnit('IMPERIAL'));
  app.dispatch(AppActions.localProfile({ height: 72, heightUnit: 'IMPERIAL' }));
  await linkAgain();
  expect(await is12Hours()).toBe(false);
  await choose12Hours();

  app.signIn(robin.id, service.production.signIn(robin.id).access_token);
  app.dispatch(AppActions.localProfile({ height: 191, heightUnit: 'METRIC' }));
  app.dispatch(AppActions.localUnit('METRIC'));
  await linkAgain();
  expect(await is12Hours()).toBe(false);
});

it('a watch that is paired shows nothing more of the calendar of whoever had it', async () => {
  const watch = thePhone().devices.get('Halvo 3F2A');
  const { getCalendar, setCalendar } =
    thePhone().module<Record<string, (events?: object) => []>>('CalendarUtilsModule');
  watch.memory.calendar = getCalendar!().slice(0, 20);
  setCalendar!([]);
  await pair(watch);
  ble.setDelaySync(false);
  await ble.syncConfigActions();
  await vi.waitFor(() => expect(watch.memory.calendar).toEqual([]));
});

it.each(['', '000000000000'])(
  'a watch of the number "%s" is known by its address',
  async (serial) => {
    const mac = 'AA:BB:CC:DD:00:01';
    const watch = thePhone().devices.get('Dashel2 7C40');
    const name = 'Dashel2 0001';
    await pair(thePhone().devices.add({ ...watch.unit, name, mac, serial }));
    expect(local().deviceStorage).toMatchObject([{ id: mac, name }]);
    await vi.waitFor(() => expect(registered()).toContain(mac));
  },
);

it('without the service a watch is paired, and registered later', async () => {
  thePhone().network.set('off');
  expect(await pair(thePhone().devices.get('Tamsa B830'))).toBe(true);
  expect(local().deviceStorage).toHaveLength(1);
  await vi.waitFor(() => expect(app.getState().account.lacks).toEqual(['registrations']));
  expect(registered()).toEqual([]);
  thePhone().network.set('on');
  await vi.waitFor(() => expect(registered()).toHaveLength(1));
});

it.each<[string, (watch: Device) => Promise<boolean>]>([
  ['its wearer refuses', (watch) => pair(watch, 'refuse')],
  [
    'it is away',
    (watch) => {
      watch.behave({ inRange: false });
      return pair(watch);
    },
  ],
  [
    'it cannot be set up',
    (watch) => {
      watch.nextCall('fails', 'isBoxOpened');
      return pair(watch);
    },
  ],
  [
    'it leaves during that and stays away',
    async (watch) => {
      vi.useFakeTimers({ shouldAdvanceTime: true });
      const outcome = pair(watch);
      watch.nextCall('never answers', 'isBoxOpened');
      await vi.waitFor(() => expect(watch.got('isBoxOpened')).toHaveLength(1));
      watch.behave({ inRange: false });
      await vi.advanceTimersByTimeAsync(60_000);
      vi.useRealTimers();
      return outcome;
    },
  ],
  [
    'it does not say who it is',
    (watch) => {
      watch.nextCall('fails', 'getDeviceInfo');
      watch.memory.boxOpened = true;
      return pair(watch);
    },
  ],
  ['the update fails that a new one needs', (watch) => failInUpdate(watch)],
  [
    'it leaves during that update',
    (watch) =>
      failInUpdate(watch, async () => {
        watch.behave({ inRange: false });
        await vi.waitFor(() => expect(local().device.isConnect).toBe(false));
      }),
  ],
  [
    'the service is lost during that update, and is there at the next start',
    async (watch) => {
      const isPaired = await failInUpdate(watch, () => thePhone().network.set('off'));
      await app.dispatch(settleRegistrations());
      expect(registered()).toContain(watch.unit.serial);
      thePhone().network.set('on');
      return isPaired;
    },
  ],
])('nothing is left of a watch when %s', async (_, attempt) => {
  const watch = thePhone().devices.get('Corvik4 9B1C');
  expect(await attempt(watch)).toBe(false);
  expect(local().deviceStorage).toEqual([]);
  expect(local().device.name).toBeUndefined();
  expect((await AppStorage.getStorage())?.device || undefined).toBeUndefined();
  expect(thePhone().devices.linked).toBeUndefined();
  await vi.waitFor(() => expect(registered()).not.toContain(watch.unit.serial));
});

it('a watch that was paired before stays so when pairing it again fails', async () => {
  const watch = thePhone().devices.get('Corvik4 9B1C');
  await pair(watch);
  await vi.waitFor(() => expect(registered()).toContain(watch.unit.serial));
  await ble.unPair('it is paired again');
  watch.nextCall('fails', 'isBoxOpened');
  expect(await pair(watch)).toBe(false);
  await app.dispatch(settleRegistrations());
  expect(local().deviceStorage).toHaveLength(1);
  expect(registered()).toContain(watch.unit.serial);
});

it('a paired watch stays registered though the phone has lost its list', async () => {
  const watch = thePhone().devices.get('Halvo 3F2A');
  await pair(watch);
  await vi.waitFor(() => expect(registered()).toContain(watch.unit.serial));
  await ble.unPair('it is put away');
  app.dispatch(AppActions.deviceStorage.rep([]));
  await app.dispatch(settleRegistrations());
  expect(registered()).toContain(watch.unit.serial);
});

it.each([true, false])(
  'nor does a failed pairing take back a registration that it found (set up before: %s)',
  async (boxOpened) => {
    const watch = thePhone().devices.get('Corvik4 9B1C');
    await pair(watch);
    await vi.waitFor(() => expect(registered()).toContain(watch.unit.serial));
    await ble.unPair('it is put away');
    app.dispatch(AppActions.deviceStorage.rep([]));
    watch.memory.boxOpened = boxOpened;
    if (boxOpened) watch.nextCall('fails', 'isBoxOpened');
    expect(await (boxOpened ? pair(watch) : failInUpdate(watch))).toBe(false);
    await app.dispatch(settleRegistrations());
    expect(registered()).toContain(watch.unit.serial);
  },
);

it('a pairing in whose middle the app was closed is taken back at the next start, and no other', async () => {
  const paired = thePhone().devices.get('Halvo 3F2A');
  await pair(paired);
  await app.dispatch(dropLeftPairing());
  expect(local().device.name).toBe(paired.name);

  await failInUpdate(thePhone().devices.get('Corvik4 9B1C'), async () => {
    await app.dispatch(dropLeftPairing());
    expect(local().device.name).toBeUndefined();
    await app.dispatch(completeAccount());
    await vi.waitFor(() => expect(registered()).toEqual([paired.unit.serial]));
  });
});
