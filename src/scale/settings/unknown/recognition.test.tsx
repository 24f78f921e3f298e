import { fireEvent } from '@testing-library/react';
import { expect, test } from 'vitest';
import { today } from '@/app/utils/dates/days';
import { found, press, turn } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { robin } from '../../../../sim/scenes/parts/people';
import { area as weighIns } from '../../../../sim/service/areas/weighIns';
import { thePhone } from '../../../../sim/testing/phone';
import { enterScene } from '../../../../sim/testing/scene';
import { serviceOfTheFile } from '../../../../sim/testing/service';

const service = await serviceOfTheFile();

async function correctProfile() {
  await press('PROFILE', 'Weight, 78 kg');
  turn('Weight', 2);
  await press('OK');
}

async function signInAgain() {
  await correctProfile();
  await press('LOG OUT', 'OK');
  fireEvent.change(await found('Password'), { target: { value: robin.password } });
  await press('OK', 'SETTINGS');
}

const on = (network: 'slow' | 'off') => async () => thePhone().network.set(network);

test.each<[string, string, number[], number, (() => Promise<void>)?]>([
  ['weighs 84 kg by now', 'scale', [90, 84], 84],
  ['weighs 84 kg by now, and reads pounds', 'scale pounds', [84], 84],
  ['corrected their profile since', 'scale', [84], 80, correctProfile],
  ['corrected it before they signed in again', 'scale', [84], 80, signInAgain],
  ['was never weighed', 'scale', [], 78],
  ['weighs 84 kg by now, on a slow network', 'scale', [84], 84, on('slow')],
  ['weighs 84 kg by now, without a network', 'scale', [84], 60, on('off')],
])('a scale that is to know somebody again who %s', async (_, scene, weighed, told, before) => {
  const phone = enterScene(service, scene);
  phone.devices.pace = 0.01;
  const scale = phone.scales.inHand;
  const me = () => scale.memory.users[0]!;
  scale.remember({ ...me(), weight: 60 });
  const ledger = service.production.of(weighIns).of(robin.id);
  const own = weighed.map((weight, at) => {
    return { id: `own ${at}`, datetime: `${today()}T00:0${at}:00+00:00`, weight };
  });
  ledger.splice(0, ledger.length, ...own);
  await startApp();
  await press('SETTINGS');
  await before?.();
  await press('ADVANCED SETTINGS', 'Assign weigh-ins', 'USER RECOGNITION', 'OK');
  await found(told === 60 ? /^Network is unavailable/ : 'Sucessful update');
  expect(me().weight).toBe(told);
});
