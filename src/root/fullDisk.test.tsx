import { act, cleanup, fireEvent, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import type { AppStateName } from '@/platform/phonePort';
import * as sqlite from '@/platform/storage/sqlite';
import { syncNow } from '@/screens/home/pullDown/syncNow';
import { hasRoomForHistory } from '@/sync/uploads/deliveries';
import { mira } from '../../sim/scenes/parts/people';
import { area as tracking } from '../../sim/service/areas/tracking';
import { thePhone } from '../../sim/testing/phone';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { found, press } from './testing/fingers';
import { endApp } from './testing/phones';
import { startApp } from './testing/startApp';

const service = await serviceOfTheFile();
afterEach(() => ble.unPair('the test is over'));

const local = () => stateStore.getState().local;
const isLinked = () => waitFor(() => expect(local().device.isConnect).toBe(true));
const timesTold = () =>
  thePhone().dialogs.open.filter(({ message }) => message?.includes('is full')).length;

test('a start on a full disk says so once, and reaches for the watch', async () => {
  enterScene(service, 'watch', { os: 'ios' });
  await startApp();
  await isLinked();
  const { deviceStorage } = local();
  await ble.unPair('the app ends', false);
  cleanup();
  thePhone().disk.isFull = true;
  await startApp(/^Last sync/);
  await isLinked();
  await waitFor(() => expect(thePhone().devices.linked?.got('setWeather')).toHaveLength(2));
  expect(timesTold()).toBe(1);
  expect(local().deviceStorage).toEqual(deviceStorage);
});

test.each<[string, room?: 'in time' | 'too late', startsFull?: boolean]>([
  ['once there was room', 'in time'],
  ['when there is room only then', 'too late', true],
  ['while it is still full'],
])('a watch that was paired on a full disk is there at the next start %s', async (...how) => {
  const [, room, startsFull] = how;
  const { disk, devices, dialogs } = enterScene(service, 'no device', { os: 'android' });
  await startApp();
  expect(hasRoomForHistory()).toBe(true);
  disk.isFull = true;
  if (startsFull) {
    cleanup();
    await startApp();
  }
  const watch = devices.get('Halvo 3F2A');
  watch.answerConfirm('accept');
  await press('SETTINGS', 'PAIRED DEVICES', 'SELECT YOUR DEVICE', 'Halvo');
  await press('Pair without a QR code', 'OK', watch.name, 'OK');
  await found('SUCCESSFUL PAIRING');
  expect(timesTold()).toBe(startsFull ? 2 : 1);
  expect(dialogs.open.at(-1)?.message).toContain('leave Rivanta running');

  // Room is made in another app.
  const show = (appState: AppStateName) => act(async () => thePhone().set({ appState }));
  await show('background');
  disk.isFull = room !== 'in time';
  await show('active');
  const isWritten = (text: string) => expect(disk.texts.get(text)).toContain(watch.name);
  if (!disk.isFull) await vi.waitFor(() => ['AppStorage', 'persist:root'].forEach(isWritten));
  await ble.unPair('the app ends', false);
  cleanup();
  if (room) disk.isFull = false;
  await startApp();
  await waitFor(() => expect(local().deviceStorage).toMatchObject([{ name: watch.name }]));
  if (room === 'in time') await isLinked();
});

function updateWithoutRoom(): void {
  const old = sqlite.openSqlite('rivanta.db');
  old.run('pragma user_version = 12');
  old.close();
  thePhone().disk.isFull = true;
}

test.each<[string, spoil: () => void, goesOn?: boolean]>([
  ['after an update that finds no room for its new database', updateWithoutRoom],
  ['after such an update, until there is room', updateWithoutRoom, true],
  [
    'while the database cannot be opened',
    () => {
      const refuse = () => {
        throw new Error('unable to open database file');
      };
      vi.spyOn(sqlite, 'openSqlite').mockImplementationOnce(refuse);
    },
  ],
])('a watch keeps its steps %s', async (_, spoil, goesOn) => {
  const { disk, devices, network } = enterScene(service, 'dashel');
  const watch = devices.inHand;
  watch.wear(0);
  watch.takeOff();
  watch.walk(700);
  await sqlite.prepareDatabase();
  spoil();
  network.set('off');
  await startApp();
  await isLinked();
  await act(() => stateStore.dispatch(syncNow()));
  if (!goesOn) await endApp();

  disk.isFull = false;
  network.set('on');
  if (goesOn) await act(() => stateStore.dispatch(syncNow()));
  else await startApp();
  const { samples } = service.production.of(tracking).ledger(mira.id, 'step');
  await waitFor(() => expect(samples.at(-1)?.value).toBe(700));
});

test('a Corvik3 gives up a face on a full disk, where its files make room', async () => {
  const { devices, disk } = enterScene(service, 'own faces');
  await startApp();
  await isLinked();
  disk.isFull = true;
  const { size } = disk.files;
  await press('Watch faces', 'MY CREATIONS');
  const [, sent] = devices.inHand.faces.all;
  const face = await found('Stored watch face 2');
  fireEvent.mouseDown(face);
  await found('X');
  // The next press begins as a touch of its own.
  for (const move of ['mouseUp', 'mouseDown', 'mouseUp'] as const) fireEvent[move](face);
  await press('Stored watch face 2', 'OK');
  expect(devices.inHand.faces.all).not.toContain(sent);
  expect(local().savedInWatchList).toHaveLength(1);
  expect(disk.files.size).toBeLessThan(size - 2);
});
