import { afterAll, afterEach, beforeAll, describe, expect, it, vi } from 'vitest';
import { setupQueue } from '@/app/calls/queue';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import { needs } from '@/device/needs';
import type { HostOS } from '@/platform/phonePort';
import type { Device } from '../../../sim/devices/Device';
import { ada } from '../../../sim/scenes/parts/people';
import { area as pairing } from '../../../sim/service/areas/pairing';
import { thePhone } from '../../../sim/testing/phone';
import { enterScene } from '../../../sim/testing/scene';
import { startService } from '../../../sim/testing/service';
import { appWithoutScreens } from '../account/testing/appWithoutScreens';
import { forDevice } from '../firmware/forDevice';
import { notBegun, UPDATE_STATE } from '../firmware/updateState';
import { finishNativeUpdate } from './finishNativeUpdate';
import {
  CheckingState,
  checkVersionWhetherCanUpdate,
  OryneOtaManager,
  type Earbud,
} from './OryneOtaManager';
import { updateEarbud } from './updateEarbud';

const { haveUpdate, noUpdate, error, versionUnsupport, batteryLow } = CheckingState;
const { UPDATING, SUCCESS, FAILED } = UPDATE_STATE;
const LEFT = 'Oryne_1BLEL_5C12';
const RIGHT = 'Oryne_1BLER_5C13';

let service: Awaited<ReturnType<typeof startService>>;
let app: ReturnType<typeof appWithoutScreens>;
beforeAll(async () => void (service = await startService()));
afterAll(() => service.close());
afterEach(async () => {
  vi.useRealTimers();
  OryneOtaManager.manager().exitFota();
  await ble.unPair('the test is over');
  app.end();
});

const until = (isSo: () => unknown) => vi.waitUntil(isSo, { interval: 5 });
const records = () => service.production.of(pairing);
const earbud = (name: string) => thePhone().devices.get(name);
const hasPackage = () => thePhone().disk.files.has('firmware.zip');

async function start(os: HostOS = 'ios') {
  enterScene(service, 'earbuds', { os });
  Object.assign(needs, forDevice);
  setupQueue(true, true, 0);
  app = appWithoutScreens();
  await until(() => app.persistor.getState().bootstrapped);
  ble.setDelaySync(true);
}

async function check(name: string) {
  const manager = OryneOtaManager.manager();
  expect(await manager.connect(earbud(name).record)).toBe(true);
  return manager.checkingNewUpdate(app.getState().local.device);
}

function update() {
  const page = { ...notBegun, isRightsTurn: false };
  const leave = updateEarbud(
    (change) => Object.assign(page, change),
    () => (page.isRightsTurn = true),
  );
  return { page, leave };
}

async function updateLeft() {
  await check(LEFT);
  const { page } = update();
  await until(() => page.isRightsTurn);
}

const scan = () =>
  new Promise<Earbud[]>((resolve) =>
    OryneOtaManager.manager().scanDevices((found, isFinished) => isFinished && resolve(found)),
  ).then((found) => found.map(({ name }) => name));

describe('the check', () => {
  const recorded = (version: string) => (device: Device) =>
    records().installed.set(device.record.uuid ?? '', [{ item: 'PixArt', version }]);
  const battery = (level: number) => (device: Device) => device.change({ battery: level });

  it.each<[string, string, (device: Device) => unknown, CheckingState]>([
    ['nothing recorded', LEFT, () => {}, haveUpdate],
    ['the same first field', LEFT, recorded('1.0.1'), noUpdate],
    ['a first field that is only less as a text', 'Oryne_2BLEL_7E21', recorded('10.0'), noUpdate],
    [
      'Premium earbuds, which have their own firmware',
      'Oryne_2BLEL_7E21',
      recorded('1.0.5'),
      haveUpdate,
    ],
    ['old earbuds', 'Oryne_1BLEL_0A01', () => {}, versionUnsupport],
    ['a battery at the limit', LEFT, battery(3500), batteryLow],
    ['a battery just above it', LEFT, battery(3501), haveUpdate],
    [
      'no answer of the service',
      LEFT,
      () => service.faults.push({ path: 'versions/last', answer: 500 }),
      error,
    ],
  ])('with %s', async (_, name, prepare, state) => {
    await start();
    prepare(earbud(name));
    expect(await check(name)).toBe(state);
  });

  it('needs one field of the serial number above its threshold', async () => {
    await start();
    const serials = ['010202020801', '010202020901', '000000000002', '99999999999', 'x90202020801'];
    expect(serials.filter(checkVersionWhetherCanUpdate)).toEqual(['010202020901', '000000000002']);
  });
});

it('finds the earbuds of the side, also one that is still linked', async () => {
  await start();
  await check(LEFT);
  thePhone().devices.pace = 0.01;
  expect(await scan()).toEqual([LEFT, 'Oryne_1BLEL_0A01', 'Oryne_2BLEL_7E21']);
});

it('updates both with one package, records the version for each, and then has nothing to do', async () => {
  await start();
  await updateLeft();
  expect(await check(RIGHT)).toBe(haveUpdate);
  await until(() => records().registered.get(ada.id)?.length === 3);
  const { page } = update();
  await until(() => page.updateState >= SUCCESS);
  thePhone().devices.link.setBluetooth(false);
  expect(page.updateState).toBe(SUCCESS);
  thePhone().devices.link.setBluetooth(true);
  for (const name of [LEFT, RIGHT])
    expect(records().installed.get(earbud(name).record.uuid ?? '')).toEqual([
      { item: 'PixArt', version: '1.0.5' },
    ]);
  await until(() => !hasPackage());
  expect(await check(LEFT)).toBe(noUpdate);
});

it.each<[string, () => unknown]>([
  [
    'an error page in place of the package',
    () => service.faults.push({ path: '.zip', answer: 'text' }),
  ],
  ['an earbud that is gone', () => earbud(LEFT).behave({ inRange: false })],
  ['Bluetooth going off', () => queueMicrotask(() => thePhone().devices.link.setBluetooth(false))],
])('hands nothing over after %s', async (_, mishap) => {
  await start();
  await check(LEFT);
  mishap();
  const { page } = update();
  await until(() => page.updateState === FAILED);
  expect(earbud(LEFT).got('fota')).toEqual([]);
});

it('gives the watch that was in use its link back, however the update ends', async () => {
  await start();
  const watch = earbud('Halvo 3F2A');
  app.dispatch(AppActions.deviceStorage.add([watch.paired]));
  await ble.connect({ device: watch.paired, log: 'test' });
  await updateLeft();
  expect(watch.isLinked).toBe(false);
  OryneOtaManager.manager().exitFota();
  await until(() => watch.isLinked);
  await until(() => app.getState().local.device.isConnect);
  expect(app.getState().local.device.name).toBe(watch.name);
});

it('says when the right earbud fails, and records nothing', async () => {
  await start();
  await updateLeft();
  await check(RIGHT);
  earbud(RIGHT).behave({ transferCode: 7 });
  const { page } = update();
  await until(() => page.updateState === FAILED);
  expect(records().installed.size).toBe(0);
});

it('can be left when the earbud is silent, and fails when it is gone', async () => {
  await start();
  await updateLeft();
  await check(RIGHT);
  vi.useFakeTimers({ shouldAdvanceTime: true });
  earbud(RIGHT).install = async () => {};
  const { page } = update();
  await vi.advanceTimersByTimeAsync(125_000);
  expect(page).toMatchObject({ updateState: UPDATING, isSilent: true });
  earbud(RIGHT).behave({ inRange: false });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(page.updateState).toBe(FAILED);
});

it("after Android's own page the version is recorded before the earbuds are deleted", async () => {
  await start('android');
  const { record, mac } = earbud('Oryne_2209');
  await ble.connect({ device: { ...record, type: 'oryne' }, log: 'test' });
  await forDevice.checkFotaVersion('oryne');
  await app.dispatch(finishNativeUpdate(app.getState().local.device));
  expect(records().installed.get(mac)).toEqual([{ item: 'PixArt', version: '1.0.5' }]);
  expect(records().registered.get(ada.id)).toEqual([]);
  expect(app.getState().local.deviceStorage).toEqual([]);
  expect(ble.isConnected()).toBe(false);

  await ble.connect({ device: { ...record, type: 'oryne' }, log: 'test' });
  await forDevice.checkFotaVersion('oryne');
  expect(app.getState().local.device.fota).toBeUndefined();
});
