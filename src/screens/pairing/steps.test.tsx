import { act, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { NavigationHelper, type RouteEntry } from '@/app/navigation/NavigationHelper';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { ble } from '@/device/ble';
import { connected } from '@/device/testing/connected';
import type { HostOS } from '@/platform/phonePort';
import { Toast } from '@/ui';
import { alertOperations, alertState } from '@/ui/alerts/alertState';
import type { Device } from '../../../sim/devices/Device';
import { answerFor } from '../../../sim/testing/answerFor';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { readyForBluetooth } from './BlueToothConfirm/readyForBluetooth';
import { DeviceSelect } from './DeviceSelect/DeviceSelect';
import { Scan } from './Scan/Scan';
import { Setup } from './Setup/Setup';
import { press, showPage } from './testing/showPage';
import { Update } from './Update/Update';

let opened: RouteEntry | undefined;
let said: string[];

beforeEach(() => {
  newPhone({ os: 'android' });
  vi.useFakeTimers({ shouldAdvanceTime: true });
  opened = undefined;
  said = [];
  vi.spyOn(Toast, 'show').mockImplementation((text) => void said.push(text));
  NavigationHelper.registerStackNavigator(
    'App',
    { Calibration: true, PairingDone: true },
    {
      getRootState: () => undefined,
      resetRoot: ({ routes }) => void (opened = routes.at(-1) as RouteEntry),
    },
  );
});
afterEach(async () => {
  vi.useRealTimers();
  act(alertOperations.closeAlert);
  await ble.unPair('the test is over');
});

function withoutWatch() {
  const { store } = createAppStore();
  ble.register(store);
  return store;
}

const pass = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(1000 * seconds));
const card = () => alertState.shown()?.options.labels?.join(' ');
const backKey = () => act(() => thePhone().emit('BackKey', 'press'));

describe('the camera', () => {
  async function hold(code: string): Promise<void> {
    await pass(0.1);
    thePhone().emit('Camera', 'code', code);
    await pass(0.1);
  }

  it('refuses a wrong code once while that is said, and again later', async () => {
    showPage(withoutWatch(), Scan, { type: 'tamsa' });
    await hold('a menu');
    await hold('a menu');
    expect(said).toHaveLength(1);
    await pass(3);
    await hold('a menu');
    expect(said).toHaveLength(2);
  });

  it.each([
    ['its button', () => press('OK')],
    ['the back key', backKey],
  ])('reads on once the card about Bluetooth is closed with %s', async (_, close) => {
    const mac = 'AA:BB:CC:DD:EE:FF';
    showPage(withoutWatch(), Scan, { type: 'tamsa' });
    thePhone().devices.link.setBluetooth(false);
    await hold(mac);
    expect(card()).toMatch('Bluetooth');
    thePhone().devices.link.setBluetooth(true);
    await close();
    await hold(mac);
    expect(opened).toBeUndefined();
    await pass(1);
    await hold(mac);
    expect(opened).toMatchObject({ name: 'PairingDone', params: { device: { mac } } });
  });
});

it.each<[HostOS, boolean, 'granted' | 'denied', string]>([
  ['android', true, 'granted', 'ready'],
  ['android', false, 'granted', 'off'],
  ['android', true, 'denied', 'refused'],
  ['ios', false, 'granted', 'off'],
  ['ios', true, 'denied', 'refused'],
])('on %s with Bluetooth on: %s, and %s, a scan is %s', async (os, isOn, answer, state) => {
  newPhone({ os });
  withoutWatch();
  const { devices, permissions, dialogs } = thePhone();
  devices.link.setBluetooth(isOn);
  permissions.set('Nearby devices', answer);
  const outcome = readyForBluetooth('virell');
  await pass(0.1);
  expect(dialogs.open).toHaveLength(state === 'refused' ? 1 : 0);
  dialogs.open[0]?.close();
  expect(await outcome).toBe(state);
});

it('a search that the phone refuses says so before the page goes', async () => {
  const refuse = () => {
    throw new Error('Not now');
  };
  answerFor('WearableModule', { init: refuse });
  showPage(withoutWatch(), DeviceSelect, { type: 'pemra4' });
  await pass(1);
  expect([said, screen.queryByRole('button')]).toEqual([['Connection failed'], null]);
});

it('the list says why it finds nothing, and hands on the watch that was chosen', async () => {
  const { link } = thePhone().devices;
  link.setBluetooth(false);
  showPage(withoutWatch(), DeviceSelect, { type: 'virellPlus' });
  await screen.findByText('No device was found');
  await press('SEARCH');
  expect(card()).toMatch('Bluetooth');
  act(alertOperations.closeAlert);
  link.setBluetooth(true);
  await press('SEARCH');
  await press('Virell+ 5150');
  await pass(1);
  await press('OK');
  expect(opened?.params).toMatchObject({ device: { name: 'Virell+ 5150' }, linkConfirm: false });
  expect(link.isScanning).toBe(false);
});

describe('the choice of a hand', () => {
  async function choose(hand: string, mishap?: (watch: Device) => void): Promise<Device> {
    const watch = thePhone().devices.get('Halvo 3F2A');
    showPage(await connected(watch), Setup);
    mishap?.(watch);
    await pass(1);
    await press(hand);
    await pass(1);
    return watch;
  }

  it('is told to the watch, and the right one is confirmed first', async () => {
    const watch = await choose('RIGHT');
    expect(watch.got('enableLeftHand')).toEqual([[false]]);
    expect([card(), opened]).toEqual([expect.stringMatching('right hand'), undefined]);
    await press('OK');
    expect(opened).toMatchObject({ name: 'Calibration', params: { isAfterConnecting: true } });
    expect(said).toEqual([]);
  });

  it.each<[string, string, (watch: Device) => void]>([
    ['is gone', 'RIGHT', (watch) => watch.behave({ inRange: false })],
    ['refuses', 'LEFT', (watch) => watch.nextCall('fails', 'enableLeftHand')],
  ])('is not said to be set on a watch that %s', async (_, hand, mishap) => {
    await choose(hand, mishap);
    expect([said, card(), opened?.name]).toEqual([['Connection failed'], undefined, 'Calibration']);
  });
});

it('the first update of a watch that is too weak for it can be left after the back key too', async () => {
  const watch = thePhone().devices.get('Halvo 3F2A');
  watch.memory.battery = 49;
  const store = await connected(watch);
  store.dispatch(AppActions.device.update({ fota: { globalUrl: '', firmwares: [] } }));
  showPage(store, Update, { isFromOpenBox: true });
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  await pass(1);
  expect(card()).toMatch('50');
  await backKey();
  await press('Close');
  await vi.waitFor(() => expect(screen.queryByText('DOWNLOADING')).toBeNull());
});
