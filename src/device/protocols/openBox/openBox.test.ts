// @vitest-environment jsdom
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { NavigationHelper, type RouteEntry } from '@/app/navigation/NavigationHelper';
import { thePhone } from '../../../../sim/testing/phone';
import { ble } from '../../ble';
import { needs } from '../../needs';
import { connected } from '../../testing/connected';

const { checkFotaVersion, isSeniorVersion } = needs;
let page: RouteEntry | undefined;

beforeEach(() => {
  page = undefined;
  NavigationHelper.registerStackNavigator(
    'App',
    { Update: true },
    {
      getRootState: () => undefined,
      resetRoot: ({ routes }) => {
        page = routes.at(-1) as RouteEntry;
      },
    },
  );
});
afterEach(async () => {
  Object.assign(needs, { checkFotaVersion, isSeniorVersion });
  await ble.unPair('the test is over');
});

const setUp = ['setLanguage', 'setTimeFormat', 'getDeviceInfo', 'setBoxOpen'];

it.each([
  [DeviceType.Halvo, 'halvo', setUp],
  [DeviceType.TamsaPlus, 'tamsaPlus', setUp.filter((call) => call !== 'setTimeFormat')],
] as const)('sets a new %s up once, also without the service', async (type, product, calls) => {
  const watch = thePhone().devices.get(type);
  await connected(watch);
  needs.checkFotaVersion = () => Promise.reject(new Error('The service is out of reach'));
  expect(await ble.openBox(product)).toBe(true);
  await vi.waitFor(() => expect(watch.memory.boxOpened).toBe(true));
  expect(setUp.filter((call) => watch.got(call).length > 0)).toEqual(calls);

  watch.calls = [];
  expect(await ble.openBox(product)).toBe(true);
  expect(watch.calls.map(({ operation }) => operation)).toEqual(['isBoxOpened']);
});

it.each([
  ['went well', [true], true],
  ['failed', [false], false],
  ['could not begin', [], false],
])('waits for the update that a new watch is offered: it %s', async (_, outcome, answer) => {
  const watch = thePhone().devices.get(DeviceType.Dashel);
  await connected(watch);
  const offer = { type: 'dashel2', fota: { globalUrl: 'http://files/dashel2.zip', firmwares: [] } };
  needs.checkFotaVersion = async () => offer;

  const answered = vi.fn();
  const opening = ble.openBox('dashel2').then(answered);
  await vi.waitFor(() => expect(page?.params).toMatchObject({ ...offer, isFromOpenBox: true }));
  expect(answered).not.toHaveBeenCalled();
  (page?.params as { afterUpdate: (isUpdated?: boolean) => void }).afterUpdate(...outcome);
  await opening;
  expect(answered).toHaveBeenCalledWith(answer);
  expect(watch.got('setBoxOpen')).toEqual([]);
});

it('cannot use a watch that does not tell whether it is new; without one there is nothing to do', async () => {
  const watch = thePhone().devices.get(DeviceType.Halvo);
  await connected(watch);
  watch.nextCall('fails', 'isBoxOpened');
  expect(await ble.openBox('halvo')).toBe(false);
  await ble.unPair('the test goes on without it');
  expect([await ble.openBox('halvo'), await ble.bindQR()]).toEqual([true, true]);
});

it('binds a watch whose firmware knows that, and then reads all of it anew', async () => {
  const watch = thePhone().devices.get(DeviceType.Halvo);
  await connected(watch);
  await ble.getNightMode();
  expect(await ble.bindQR()).toBe(true);
  await ble.getNightMode();
  expect(watch.got('getAnalogMode')).toHaveLength(1);

  needs.isSeniorVersion = async () => true;
  expect(await ble.bindQR()).toBe(true);
  await ble.getNightMode();
  expect(watch.got('getAnalogMode')).toHaveLength(2);
  const binding = watch.calls.filter(({ operation }) => operation.endsWith('Bind'));
  expect(binding.map(({ operation }) => operation)).toEqual(['startQRBind', 'endBind']);

  watch.nextCall('fails', 'endBind');
  expect(await ble.bindQR()).toBe(false);
});
