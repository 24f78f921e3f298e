import { act, fireEvent, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { signOut } from '@/services/account/signOut';
import type { Device } from '../../sim/devices/Device';
import { noel, robin } from '../../sim/scenes/parts/people';
import type { Fault } from '../../sim/service/faults';
import { thePhone } from '../../sim/testing/phone';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { found, named, press, settled, turn, type } from './testing/fingers';
import { run, signIn } from './testing/operations';
import { startApp } from './testing/startApp';

const service = await serviceOfTheFile();

/** As when someone leaves a lift. */
async function findNetwork(): Promise<void> {
  act(() => {
    thePhone().network.set('off');
    thePhone().network.set('on');
  });
  await settled();
}

/** Enters everything for a watch, up to the page that offers to pair it. */
async function signUp(email = 'mia@example.com', password = 'secret1'): Promise<void> {
  await startApp('SIGN UP WITH YOUR EMAIL');
  fireEvent.click(document.querySelector('[role=checkbox]')!);
  await press('SIGN UP WITH YOUR EMAIL', 'Smartwatches and trackers', 'OK');
  await type({ 'First name': 'Mia', 'Last name': 'Lund' });
  await press('OK', 'Next', 'Next', 'OK', 'OK', 'OK');
  await type({ Email: email, Password: password });
  await press('OK', 'SET YOUR GOALS', 'OK', 'OK', 'OK', 'OK');
}

const mia = () =>
  [...service.production.people.values()].find(({ email }) => email === 'mia@example.com')?.profile;

test.each<[string, Fault[]]>([
  ['was sent', []],
  ['is sent again and again', [{ path: '/profile', answer: 503, times: 9, method: 'PUT' }]],
  ['was refused', [{ path: '/profile', answer: 400, method: 'PUT' }]],
])('what is corrected after the profile %s counts', async (_, faults) => {
  enterScene(service, 'first start');
  await signUp();
  service.faults.push(...faults);
  await press('OK');
  await found('SKIP');
  fireEvent.keyDown(document, { key: 'Escape' });
  await press('170 cm');
  turn('SELECT YOUR HEIGHT', 8);
  await press('OK');
  service.faults.length = 0;
  await press('OK');
  await waitFor(() => expect(mia()).toMatchObject({ firstname: 'Mia', height: 178 }));
  expect(stateStore.getState().local.profile.height).toBe(178);
});

test('a profile that the service refuses for good looks like no missing network', async () => {
  enterScene(service, 'first start');
  await signUp();
  service.faults.push({ path: '/profile', answer: 400, times: 99 });
  await press('OK', 'SKIP');
  await found('Mia');
  await findNetwork();
  expect(named(/Network is unavailable/)).toBeUndefined();
  service.faults.length = 0;
  await run(signOut());
  await signIn({ ...noel, email: 'mia@example.com', password: 'secret1' });
  expect(mia()).toMatchObject({ firstname: 'Mia', height: 170 });
});

test('an account of which the service knows no more than the time zone is asked for its profile', async () => {
  enterScene(service, 'no device');
  await startApp();
  expect(service.production.people.get(noel.id)?.profile).toHaveProperty('timezone');
  await run(signOut());
  await type({ Email: noel.email, Password: noel.password });
  await press('OK');
  await found('Smartwatches and trackers');
});

test('what the service knows of someone is offered when they are asked for their profile', async () => {
  enterScene(service, 'first start');
  const measures = { height: 182, heightUnit: 'CM', weight: 78, weightUnit: 'KG' } as const;
  service.production.people.set(noel.id, { ...noel, profile: measures });
  await startApp('SKIP');
  await signIn(noel);
  await press('Smartwatches and trackers', 'OK');
  await type({ 'First name': 'Noel', 'Last name': 'Roth' });
  await press(
    'OK',
    'Next',
    'Next',
    'OK',
    'OK',
    'OK',
    'SET YOUR GOALS',
    'OK',
    'OK',
    'OK',
    'OK',
    'OK',
  );
  expect(service.production.people.get(noel.id)?.profile).toMatchObject({
    firstname: 'Noel',
    ...measures,
  });
});

test('goals that a sign-up chose reach the service before any watch', async () => {
  enterScene(service, 'first start');
  await signUp();
  await press('OK', 'SKIP');
  const told = service.journal.filter(({ method, path }) => method === 'PUT' && /goals/.test(path));
  expect(told.map(({ status }) => status)).toEqual([204, 204, 204, 204]);
});

test('a sign-up with the address of an old account leaves its watch and goals', async () => {
  enterScene(service, 'first start');
  service.production.people.set(robin.id, { ...robin, profile: {} });
  await signUp(robin.email, robin.password);
  await press('OK');
  const { local } = stateStore.getState();
  expect([local.deviceStorage.map(({ name }) => name), local.goals.step]).toEqual([
    ['Corvik3 0417'],
    '10000',
  ]);
});

const onWatch = (step: number) => (watch: Device) =>
  act(async () => watch.change({ goals: { ...watch.memory.goals, step } }));

test.each<[string, (watch: Device) => Promise<void>, step?: number]>([
  [
    'in the app',
    async () => {
      await press('SETTINGS', 'GOALS', 'Steps, 7000');
      turn('Steps', 5);
      await press('OK');
    },
  ],
  ['on the watch', onWatch(12_000)],
  ['on the watch, to what this phone began with,', onWatch(7000), 7000],
])('a goal that is set %s while the service can tell none stays', async (_, set, step = 12_000) => {
  enterScene(service, 'first start');
  await startApp('SKIP');
  service.faults.push({ path: '/goals/', answer: 503, times: 99 });
  await signIn(robin);
  const watch = thePhone().devices.get('Corvik3 0417');
  watch.memory.goals.calorie = 300;
  await act(() => ble.connect({ device: watch.paired, log: 'test' }));
  await set(watch);
  service.faults.length = 0;
  await findNetwork();
  await waitFor(() => expect(stateStore.getState().account.lacks).toEqual([]));
  const goals = { step, calorie: 400 };
  await waitFor(() => expect(watch.memory.goals).toMatchObject(goals));
  expect(stateStore.getState().local.goals).toMatchObject({ step: `${step}`, calorie: '400' });
  expect(
    service.journal.findLast(({ method, path }) => method === 'PUT' && /step.*goals/.test(path)),
  ).toMatchObject({ status: 204, body: { value: step } });
});
