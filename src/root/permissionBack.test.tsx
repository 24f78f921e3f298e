import { act } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { syncNow } from '@/screens/home/pullDown/syncNow';
import type { AppStateName } from '@/platform/phonePort';
import { mira, robin, type Person } from '../../sim/scenes/parts/people';
import { thePhone } from '../../sim/testing/phone';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { found, press, settled, type } from './testing/fingers';
import { startApp } from './testing/startApp';

const service = await serviceOfTheFile();
afterEach(() => ble.unPair('the test is over'));

const show = async (appState: AppStateName) => {
  await act(async () => thePhone().set({ appState }));
  await settled();
};

const linked = () => thePhone().devices.linked?.name;

/** On a phone that doesn't let the app reach the devices around, and whose owner leaves it at that. */
async function startWithout() {
  const phone = enterScene(service, 'watch');
  phone.permissions.set('Nearby devices', 'denied');
  phone.dialogs.show = async () => 0;
  await startApp();
  expect(linked()).toBeUndefined();
  return phone;
}

/** In the phone's settings. */
async function allow(): Promise<void> {
  await show('background');
  thePhone().permissions.set('Nearby devices', 'granted');
  await show('active');
}

async function signIn({ email, password }: Person): Promise<void> {
  await type({ Email: email, Password: password });
  await press('OK');
}

test('a watch is linked, without a question, when the phone lets the app reach it again', async () => {
  const { devices, dialogs, permissions } = await startWithout();
  const asks = [vi.spyOn(dialogs, 'show'), vi.spyOn(permissions, 'ask')];
  const connect = vi.spyOn(devices.link, 'connect');
  await show('background');
  await show('active');
  expect(connect).not.toHaveBeenCalled();
  await allow();
  expect(linked()).toBe('Corvik3 0417');
  await show('background');
  await show('active');
  await act(() => stateStore.dispatch(syncNow()));
  await press('SETTINGS', 'PAIRED DEVICES', 'IN USE');
  expect(connect).toHaveBeenCalledOnce();
  for (const ask of asks) expect(ask).not.toHaveBeenCalled();
});

test('it is also linked when the question was still open', async () => {
  const phone = enterScene(service, 'watch');
  phone.permissions.set('Nearby devices', 'denied');
  phone.dialogs.show = async () => {
    phone.set({ appState: 'background' });
    phone.permissions.set('Nearby devices', 'granted');
    phone.set({ appState: 'active' });
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(linked()).toBeUndefined();
    return 0;
  };
  await startApp();
  expect(linked()).toBe('Corvik3 0417');
});

test('a watch that could not be set up at the start is linked when the app comes to the front again', async () => {
  enterScene(service, 'watch').devices.inHand.nextCall('fails', 'getFirmwareVersion');
  await startApp();
  expect(linked()).toBeUndefined();
  await show('background');
  await show('active');
  expect(linked()).toBe('Corvik3 0417');
});

test('one that the phone has linked by itself since keeps its link', async () => {
  const { inHand, link } = enterScene(service, 'watch').devices;
  inHand.nextCall('fails', 'getFirmwareVersion');
  await startApp();
  await act(async () => link.join(inHand));
  const connect = vi.spyOn(link, 'connect');
  await show('background');
  await show('active');
  expect(connect).not.toHaveBeenCalled();
});

/** By the phone's question, after which the app comes to the front and reaches for the watch while another one stands. */
async function allowWhenAsked(): Promise<void> {
  const phone = thePhone();
  phone.devices.get('Corvik3 0417').behave({ connects: 'never' });
  vi.spyOn(phone.permissions, 'ask').mockImplementationOnce(() => {
    phone.set({ appState: 'background' });
    phone.permissions.set('Nearby devices', 'granted');
    phone.set({ appState: 'active' });
    return 'granted';
  });
  phone.permissions.setLocationServices(false);
  phone.dialogs.show = () => vi.waitUntil(ble.isTaken).then(() => 0);
}

test.each([
  ["in the phone's settings", () => press('OK').then(allow)],
  ['when the phone asks', allowWhenAsked],
])('another watch can be paired where that is allowed on the way, %s', async (_, allowNow) => {
  await startWithout();
  await press('SETTINGS', 'LOG OUT', 'OK');
  await signIn(robin);
  await press('SETTINGS', 'PAIRED DEVICES', i18n.t('setYourDevice').join(' '));
  await press('Virell+', 'OK');
  await allowNow();
  // The search, and giving up the watch that comes back.
  await press('OK', 'OK');
  await found('Virell+ 07DE');
  expect(linked()).toBeUndefined();
});

test('the watch of somebody who has signed out meanwhile waits for them', async () => {
  await startWithout();
  await press('SETTINGS', 'LOG OUT', 'OK');
  await allow();
  await signIn(mira);
  await show('active');
  expect(linked()).toBeUndefined();
});

test('a sign-in leaves the watch alone too until the phone lets the app reach it', async () => {
  const { devices } = await startWithout();
  await press('SETTINGS', 'LOG OUT', 'OK');
  const connect = vi.spyOn(devices.link, 'connect');
  await signIn(robin);
  expect(connect).not.toHaveBeenCalled();
  await allow();
  expect(linked()).toBe('Corvik3 0417');
});

test('without the location, an older phone reaches the watch that it knows', async () => {
  const { permissions, dialogs } = enterScene(service, 'watch', { apiLevel: 30 });
  permissions.set('Location', 'denied');
  dialogs.show = async () => 0;
  await startApp();
  expect(linked()).toBe('Corvik3 0417');
});
