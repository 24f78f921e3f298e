import { act, cleanup, fireEvent, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { SportEventType, StravaSportType } from '@/app/config/workouts';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { closeAccountAction } from '@/services/account/closeAccountAction';
import { syncNow } from '@/screens/home/pullDown/syncNow';
import type { HealthPlatforms, Reception } from '../../sim/phone/modules/healthProvider';
import { mira, robin, type Person } from '../../sim/scenes/parts/people';
import { thePhone } from '../../sim/testing/phone';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { found, isOn, press, settled, tap } from './testing/fingers';
import { endApp } from './testing/phones';
import { startApp } from './testing/startApp';

const service = await serviceOfTheFile();

interface Strava extends Record<string, (...args: never[]) => unknown> {
  platforms: () => HealthPlatforms;
  setReception: (reception: Reception) => void;
  loginStrava: () => Promise<unknown>;
}
const strava = () => thePhone().module<Strava>('HealthProviderModule');
const received = () =>
  strava()
    .platforms()
    .received.map(({ workout }) => workout);
const allow = () => act(async () => thePhone().dialogs.open.at(-1)?.press('Allow'));

/** Robin with a watch that has counted nothing yet. */
async function start() {
  const { devices } = enterScene(service, 'watch');
  const watch = devices.inHand;
  watch.wear(0);
  watch.takeOff();
  await startApp();
  return watch;
}

async function sync(): Promise<void> {
  await act(() => stateStore.dispatch(syncNow()));
  await settled();
}

const logOut = () => press('SETTINGS', 'LOG OUT', 'OK');

async function deleteAccount(): Promise<void> {
  await act(() => stateStore.dispatch(closeAccountAction()));
  await press('I ALREADY HAVE AN ACCOUNT', 'Smartwatches and trackers', 'OK');
}

async function changeTo({ email, password }: Person, leave = logOut): Promise<void> {
  await leave();
  for (const [label, value] of Object.entries({ Email: email, Password: password }))
    fireEvent.change(await found(label), { target: { value } });
  await press('OK');
}

/** Mira has none yet, and takes Robin's. */
async function changeToMira(leave = logOut): Promise<void> {
  await changeTo(mira, leave);
  thePhone().devices.get('Corvik3 0417').answerConfirm('accept');
  await press(/^SELECT\s+YOUR\s+DEVICE$/, 'Corvik³', 'Pair without a QR code', 'OK');
  await press('Corvik3 0417', 'OK');
  await found('SUCCESSFUL PAIRING');
  await press('OK');
}

const openLinks = () => press('SETTINGS', 'ADVANCED', 'LINK ACTIVITY TRACKERS');

async function linkStrava(): Promise<void> {
  await openLinks();
  await tap('Strava');
  await allow();
  await settled();
  expect(isOn('Strava')).toBe(true);
}

test.each([
  ['signed out', logOut],
  ['deleted the account', deleteAccount],
])('whoever takes a watch over from someone who %s gets no walk of theirs', async (_, leave) => {
  const watch = await start();
  watch.walk(4000);
  await sync();
  await changeToMira(leave);
  await linkStrava();
  await sync();
  expect(received()).toEqual([]);
});

test('a link to Strava is that of whoever made it, though the app ended on its page', async () => {
  const watch = await start();
  await linkStrava();
  await changeToMira();
  await openLinks();
  await tap('Strava');
  await act(() => ble.unPair('the app ends', false));
  cleanup();
  thePhone().appEnded();
  void strava().loginStrava();
  await allow();

  await startApp();
  await openLinks();
  expect(isOn('Strava')).toBe(true);
  await changeTo(robin);
  await act(() => ble.connect({ device: watch.paired, log: 'test' }));
  await openLinks();
  expect(isOn('Strava')).toBe(false);
});

test('a damaged database leaves a link to Strava with whoever made it, also in an older version', async () => {
  await start();
  await linkStrava();
  await endApp();
  // There, the database alone knew.
  thePhone().disk.secrets.delete('LINK_strava');
  await startApp();
  await openLinks();
  await endApp();
  thePhone().disk.damaged.add('rivanta.db');
  await startApp();
  await openLinks();
  expect(isOn('Strava')).toBe(true);
  await changeToMira();
  await openLinks();
  expect(isOn('Strava')).toBe(false);
});

test('a workout that Strava fails to take gets there with a later sync, once', async () => {
  const watch = await start();
  // Nobody has asked for this one to go there.
  watch.workOut(SportEventType.Cycling);
  await sync();
  await linkStrava();
  strava().setReception('fail');
  watch.workOut(SportEventType.OutdoorRunning);
  await sync();
  await endApp();
  strava().setReception('accept');
  // Sooner it isn't offered again: Strava may have taken it.
  vi.setSystemTime(Date.now() + 86_400_000);
  // A full phone couldn't keep that it was taken.
  thePhone().disk.isFull = true;
  await startApp();
  await sync();
  await endApp();
  expect(received()).toEqual([]);

  thePhone().disk.isFull = false;
  await startApp();
  await waitFor(() => expect(received()).toHaveLength(1));
  await sync();
  expect(received()).toMatchObject([{ sportType: StravaSportType.Running }]);
});
