// @vitest-environment jsdom
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { productIds } from '@/app/config/products';
import { AppActions } from '@/app/store/actions/AppActions';
import type { DeviceInformation } from '@/app/store/types/local';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { pairDeviceAction } from '@/device/pairing/pairDeviceAction';
import { updateCurrentInstalledFirmwares } from '@/device/pairing/pairingService';
import { emailAuthAction } from '@/services/account/signIn/emailAuthAction';
import { unauthorizedAction } from '@/services/account/signOut';
import { appWithoutScreens } from '@/services/account/testing/appWithoutScreens';
import { ada, mira, noel, robin, type Person } from '../../../sim/scenes/parts/people';
import type { Fault } from '../../../sim/service/faults';
import { atRest } from '../../../sim/testing/atRest';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { deleteDeviceAction } from './deleteDeviceAction';
import { switchDeleteMode } from './deleteModes';
import { getDeviceTypeList } from './getDeviceTypeList';

const service = await serviceOfTheFile();
let app: ReturnType<typeof appWithoutScreens>;

beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
  app = appWithoutScreens();
  return () => app.end();
});

async function signIn({ email, password }: Person, category = 'WATCH'): Promise<void> {
  app.dispatch(AppActions.deviceCategory(category));
  await app.dispatch(emailAuthAction(email, password));
  await atRest();
  service.journal.length = 0;
}
const local = () => app.getState().local;
const control = () => app.getState().control;
const registered = () => service.journal.filter(({ method }) => method === 'POST').at(-1)?.body;

const mac = 'AA:BB:CC:DD:EE:FF';
const serial = '204518300417';

describe('a device is registered', () => {
  it.each<[string, Partial<WearableDevice>, DeviceInformation, object]>([
    [
      'by its serial number',
      { type: 'corvik4', name: 'Corvik4 EEFF' },
      { serialNumber: serial, deviceId: '7', macAddress: mac },
      { serialNumber: serial, product: 'Corvik4', deviceName: 'Corvik4 EEFF', macAddress: mac },
    ],
    [
      'by its address when it has none, written large',
      { type: 'dashel2' },
      { serialNumber: '000000000000', macAddress: mac.toLowerCase() },
      {
        serialNumber: mac.toLowerCase(),
        product: 'Dashel2',
        deviceName: 'Dashel2',
        macAddress: mac,
      },
    ],
    [
      'by its own id when the phone pulls its history',
      { type: 'halvo', name: 'Halvo EEFF' },
      { deviceId: '123453512345', serialNumber: serial, macAddress: 'none' },
      { serialNumber: '123453512345', product: 'HalvoPetite', macAddress: '00:00:00:00:00:00' },
    ],
    [
      'as earbuds by what the phone calls them',
      { type: 'oryne', name: 'ORYNE_2BLE_5C11', uuid: '7C1B' },
      { serialNumber: serial, macAddress: mac },
      { serialNumber: '7C1B', product: 'OrynePremium', deviceName: 'ORYNE_2BLE_5C11' },
    ],
  ])('%s', async (_, device, information, body) => {
    await signIn(noel);
    app.dispatch(AppActions.deviceInformation(information));
    await app.dispatch(pairDeviceAction(device));
    expect(registered()).toMatchObject(body);
    expect(app.getState().account.lacks).not.toContain('registrations');
  });

  it("again later, when the service didn't take it", async () => {
    await signIn(noel);
    service.faults.push({ path: '/devices', answer: 'none' });
    app.dispatch(AppActions.deviceInformation({ serialNumber: serial }));
    await app.dispatch(pairDeviceAction({ type: 'tamsa' }));
    expect(app.getState().account.lacks).toContain('registrations');
  });
});

describe('a device is deleted', () => {
  it.each<[string, string, Fault[], boolean]>([
    ['that the account has', serial, [], true],
    ['whose id is no plain text', 'E8:07/../22?', [], true],
    ["unless the service can't", serial, [{ path: '/devices', answer: 500 }], false],
  ])('%s', async (_, id, faults, isGone) => {
    await signIn(robin);
    const device: WearableDevice = { id, type: 'corvik3', name: 'Corvik3 0417', mac, uuid: mac };
    app.dispatch(AppActions.deviceStorage.rep([device]));
    app.dispatch(switchDeleteMode('device'));
    service.faults.push(...faults);
    expect(await app.dispatch(deleteDeviceAction(id))).toBe(isGone);
    expect(service.journal.at(-1)?.path).toContain(`/devices/${encodeURIComponent(id)}`);
    expect(local().deviceStorage).toHaveLength(isGone ? 0 : 1);
    expect(control().deleteMode.device).toBe(!isGone);
    expect(app.said).toEqual(isGone ? [] : ['Delete failed']);
  });
});

it('tells the firmware of a device under its id, whatever that holds', async () => {
  await signIn(robin);
  await updateCurrentInstalledFirmwares(robin.id, '../22?', { MTK: '1.10.1' });
  expect(service.journal.at(-1)).toMatchObject({
    path: expect.stringMatching(/\/devices\/\.\.%2F22%3F\/firmwares$/),
    body: { firmwares: [{ item: 'MTK', version: '1.10.1' }] },
  });
});

it("offers the products of the service in the app's own order", async () => {
  await signIn(noel);
  await app.dispatch(getDeviceTypeList());
  expect(local().deviceTypeList).toEqual(productIds);
  service.faults.push({ path: '/products', answer: 'none' });
  await app.dispatch(getDeviceTypeList());
  expect(local().deviceTypeList).toEqual(productIds);
  expect(app.said).toEqual(['Network is unavailable, please try again later']);
});

it.each<[string, string, () => StoreOperation<Promise<unknown>>]>([
  ['a list of products', '/products', () => getDeviceTypeList()],
  ['a deleted device', '/devices/', () => deleteDeviceAction(serial)],
])('%s that answers late reaches nobody else', async (_, path, operation) => {
  await signIn(robin);
  const answer = service.hold(path);
  const asked = app.dispatch(operation());
  await answer.reached;
  await app.dispatch(unauthorizedAction());
  await signIn(noel);
  const before = app.getState();
  answer.release();
  await asked;
  expect(app.getState() === before).toBe(true);
});

describe('after a sign-in', () => {
  it.each<[string, Person, string, string, string[]]>([
    ['the home', robin, 'WATCH', 'Main', ['Corvik3 0417']],
    ["the earbuds' home", ada, 'EARBUDS', 'OryneOTAMain', ['Oryne_2209']],
    ['the choice of a watch', mira, 'WATCH', 'SelectDevice', []],
    ['the choice of earbuds', mira, 'EARBUDS', 'SelectEarPhone', []],
    ['the set-up of a scale', mira, 'IOT_DEVICES', 'SetupByRole', []],
  ])('%s opens', async (_, person, category, page, names) => {
    await signIn(person, category);
    expect(app.opened).toEqual([page]);
    expect(local().deviceStorage.map(({ name }) => name)).toEqual(names);
  });

  it('the phone reaches for the watch that it used last', async () => {
    const watch = thePhone().devices.get('Corvik3 0417');
    const device = { ...watch.record, id: serial, type: 'corvik3' };
    thePhone().disk.texts.set('AppStorage', JSON.stringify({ id: robin.id, device }));
    await signIn(robin);
    await vi.waitFor(() =>
      expect(local().device).toMatchObject({ name: watch.name, isConnect: true }),
    );
  });
});
