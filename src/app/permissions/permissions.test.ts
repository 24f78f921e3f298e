import { beforeEach, expect, test, vi } from 'vitest';
import { needs } from '@/app/needs';
import { androidPermissions } from '@/platform/permissions';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import type { PermissionGroup } from '../../../sim/phone/permissions';
import {
  androidRequireCameraForWatchface,
  androidRequireLocationPermissions,
  LocationPermission,
  newBluetoothPermissions,
  writeExtPermission,
} from './androidPrompts';
import { iosPermissions } from './iosPermissions';
import { smartWatchPermissions } from './permissions';

const toasts: string[] = [];
beforeEach(() => {
  toasts.length = 0;
  needs.showToast = (text) => toasts.push(text);
});

/** The dialog that the phone shows, once it does. */
const dialog = () =>
  vi.waitFor(() => thePhone().dialogs.open[0] ?? Promise.reject(new Error('none')));

const refuse = (...groups: PermissionGroup[]) => {
  for (const group of groups) thePhone().permissions.set(group, 'denied');
};

test.each<[string, number, PermissionGroup[], () => Promise<unknown>, string]>([
  ['nearby devices on Android 12', 31, ['Nearby devices'], newBluetoothPermissions, 'Nearby'],
  ['the location for Bluetooth before', 30, ['Location'], newBluetoothPermissions, 'use bluetooth'],
  [
    'the location for Wi-Fi',
    34,
    ['Location'],
    () => androidRequireLocationPermissions(true),
    'wifi SSID',
  ],
  [
    'only the camera when both are refused',
    30,
    ['Camera', 'Photos'],
    androidRequireCameraForWatchface,
    'access your camera',
  ],
])('a refusal explains %s and leads to the settings', async (_, apiLevel, groups, ask, words) => {
  newPhone({ apiLevel });
  refuse(...groups);
  const answer = ask();
  const shown = await dialog();
  expect(shown.message).toContain(words);
  expect(shown.buttons).toEqual(['CANCEL', 'OK']);
  shown.press('OK');
  expect(await answer).toBeFalsy();
  expect(thePhone().permissions.settingsAreOpen).toBe(true);
});

test('pictures need no permission from Android 13 on, which would never give it', async () => {
  newPhone({ apiLevel: 33 });
  refuse('Photos');
  expect(await writeExtPermission()).toBe(true);
  expect(await androidRequireCameraForWatchface()).toBe(true);
});

test('Android 12 asks for the precise location', async () => {
  newPhone({ apiLevel: 31 });
  expect(await LocationPermission()).toBe(true);
});

test('Android is asked one question at a time', async () => {
  const ask = vi.spyOn(androidPermissions, 'request');
  const answers: ((granted: Record<string, never>) => void)[] = [];
  ask.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const both = [smartWatchPermissions(), newBluetoothPermissions()];
  await vi.waitFor(() => expect(answers).toHaveLength(1));
  answers[0]!({});
  await vi.waitFor(() => expect(answers).toHaveLength(2));
  answers[1]!({});
  await Promise.all(both);
  ask.mockRestore();
});

test('location services that stay off end in a toast', async () => {
  thePhone().permissions.setLocationServices(false);
  const answer = androidRequireLocationPermissions();
  (await dialog()).press('CANCEL');
  expect(await answer).toBe(false);
  expect(toasts).toEqual(['Positioning is not available, please check it!']);
});

test('a watch asks for its relays without a dialog, whatever the answers', async () => {
  refuse('Calendar', 'Calls and messages');
  await smartWatchPermissions();
  expect(thePhone().dialogs.open).toEqual([]);
});

test('iOS explains a refused camera, and not a refused calendar', async () => {
  newPhone({ os: 'ios' });
  refuse('Camera', 'Calendar');
  expect(await iosPermissions.readCalendarIOS()).toBe(false);
  const answer = iosPermissions.cameraIOS();
  const shown = await dialog();
  expect(shown.buttons).toEqual(['OK', 'CANCEL']);
  shown.press('CANCEL');
  expect(await answer).toBe(false);
  expect(thePhone().permissions.settingsAreOpen).toBe(false);
});
