import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { AppStorage } from '@/app/store/AppStorage';
import { AppDatabase } from '@/app/db/AppDatabase';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { emailAuthAction } from '@/services/account/signIn/emailAuthAction';
import type { Mishap } from '../../sim/devices/Manners';
import { mira } from '../../sim/scenes/parts/people';
import { DATABASE } from '../../sim/phone/sqlite';
import { thePhone } from '../../sim/testing/phone';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { press, settled } from './testing/fingers';
import { endApp, moveToNewPhone } from './testing/phones';
import { startApp } from './testing/startApp';

const service = await serviceOfTheFile();
afterEach(() => ble.unPair('the test is over'));

const local = () => stateStore.getState().local;
const isLinked = () => waitFor(() => expect(local().device.isConnect).toBe(true));

test('a new iPhone finds the watches of the old one, and then knows them by names of its own', async () => {
  enterScene(service, 'several devices', { os: 'ios' });
  await startApp();
  await isLinked();
  await endApp();
  const { devices } = moveToNewPhone();
  await startApp();
  await isLinked();
  const names = () => local().deviceStorage.map(({ uuid }) => uuid);
  const [first, second] = local().deviceStorage.map(({ name }) => devices.get(name).record.uuid);
  expect(names()[0]).toBe(first);
  expect((await AppStorage.getStorage())?.device).toMatchObject({ uuid: first });

  await press('SETTINGS', 'PAIRED DEVICES');
  await press(screen.getAllByText('USE')[0]!, 'OK');
  await isLinked();
  await waitFor(() => expect(names().slice(0, 2)).toEqual([second, first]));
});

/** Mira installs the app on another phone, and takes up the watch that her account lists. */
async function signInAnew(mishap?: Mishap): Promise<void> {
  await endApp();
  const { disk } = moveToNewPhone({}, false);
  disk.texts.clear();
  disk.files.delete(DATABASE);
  AppDatabase.open();
  thePhone()
    .module<Record<'setCalendar', (events: []) => void>>('CalendarUtilsModule')
    .setCalendar([]);
  await startApp('SIGN UP WITH YOUR EMAIL');
  await act(
    async () => void (await stateStore.dispatch(emailAuthAction(mira.email, mira.password))),
  );
  thePhone().devices.get('Virell+ 07DE').nextCall(mishap, 'getUnit');
  await press('SETTINGS', 'PAIRED DEVICES', 'USE');
}

async function resetByButtons(): Promise<void> {
  await act(async () => {
    thePhone().devices.inHand.reset();
    thePhone().devices.inHand.loseLink();
  });
  await waitFor(() => expect(thePhone().devices.linked).toBeDefined());
}

test.each([
  ["its owner's sign-in on a new phone", () => signInAnew()],
  ['one whose first link breaks off', () => signInAnew('loses the link')],
  ['a reset by its own buttons', resetByButtons],
])(
  'a Virell Plus has the clock that was chosen, and the calendar, after %s',
  async (_, happens) => {
    enterScene(service, 'virell plus');
    await startApp();
    await press('SETTINGS', 'ADVANCED', 'TIME', /^Time, /, '12 hours');
    const shown = () => {
      const { timeFormat, calendar } = thePhone().devices.inHand.memory;
      return { ...timeFormat, events: calendar.length };
    };
    const before = shown();
    expect(before).toMatchObject({ is12Hours: true, events: 20 });
    await happens();
    await isLinked();
    await settled();
    expect(shown()).toEqual(before);
  },
);
