import { screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { AppStorage } from '@/app/store/AppStorage';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { press } from './testing/fingers';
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
