/*
 * Tests what the app and a simulated watch agree on after a time apart or a fresh start. `wearing`
 * enters a scene, patches the persisted state before the app starts and waits for the first sync.
 * The `meanwhile` it returns breaks the link, runs a change and waits for the watch to come back.
 * One service is shared by the tests of the file, while the pairing ends after each test.
 */
import { act, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { NotifySource } from '@/app/config/notifications';
import type { LocalState } from '@/app/store/types/local';
import { ble } from '@/device/ble';
import { found, isOn, press, settled } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { enterScene } from '../../../sim/testing/scene';
import { serviceOfTheFile } from '../../../sim/testing/service';

const service = await serviceOfTheFile();
afterEach(() => ble.unPair('the test is over'));

/** The app of somebody whose watch is linked and was synced, and what takes the watch away for a while. */
async function wearing(name: string, stored: Partial<LocalState> = {}) {
  const phone = enterScene(service, name);
  const { texts } = phone.disk;
  // The persisted root is JSON whose `local` entry is itself a JSON string, so it is parsed and
  // written in two layers. This has to happen before `startApp`, or the app would start from the
  // unpatched state.
  const root = JSON.parse(texts.get('persist:root')!);
  const local = JSON.stringify({ ...JSON.parse(root.local), ...stored });
  texts.set('persist:root', JSON.stringify({ ...root, local }));
  await startApp(/^Last sync/);
  const watch = phone.devices.linked!;
  const meanwhile = async (change: () => void) => {
    act(() => watch.behave({ inRange: false }));
    // The change waits until the app has noticed the loss; made earlier, it could still fall into
    // the old connection.
    await waitFor(() => expect(ble.isConnected()).toBe(false));
    change();
    act(() => watch.behave({ inRange: true }));
    await waitFor(() => expect(ble.isConnected()).toBe(true), { timeout: 8000 });
    await settled();
  };
  return { phone, watch, meanwhile };
}

test.each(['halvo', 'pemra'])(
  'what another phone set on a %s meanwhile stays when one thing is changed',
  async (name) => {
    const { watch, meanwhile } = await wearing(name);
    await press('SETTINGS', 'NOTIFICATIONS');
    expect([isOn('SMS'), isOn('Calls')]).toEqual([true, true]);
    // On Android, a Halvo's social media are never off: the phone has a switch for each app.
    const off = watch.memory.notifications.map((each) => ({
      ...each,
      isEnable: each.source === NotifySource.SOCIAL,
    }));
    await meanwhile(() => (watch.memory.notifications = off));
    await press('NOTIFICATIONS');
    expect([isOn('SMS'), isOn('Calls')]).toEqual([false, false]);
    // Calls was on when the app first read the list. Had the app written that old list back with
    // SMS changed, Calls would be on again below.
    await press('SMS');
    const on = watch.memory.notifications.filter(({ isEnable }) => isEnable);
    expect(on.map(({ source }) => source)).toEqual([NotifySource.SMS, NotifySource.SOCIAL]);
  },
);

test('a watch that was reset by its own buttons gets the calendar again', async () => {
  const { watch, meanwhile } = await wearing('halvo');
  expect(watch.memory.calendar).toHaveLength(20);
  await meanwhile(() => watch.reset());
  expect(watch.memory.calendar).toHaveLength(20);
});

const geneva = { city: 'Geneva', time: 3600, id: '10167', timezone: 'Europe/Zurich' };

test.each([
  ['keeps its second city on a new phone', {}, 'New York'],
  ['gets the one that the app had stored', { secondTimeZone: geneva }, 'Geneva'],
])('a watch %s', async (_, stored, city) => {
  const { watch } = await wearing('halvo', stored);
  // The watch's memory and the label on the page are checked separately, since either could be
  // right alone.
  expect(watch.memory.secondTimeZone.city).toBe(city);
  await press('SETTINGS', 'ADVANCED', 'SECOND TIME ZONE');
  await found(`City, ${city}`);
});
