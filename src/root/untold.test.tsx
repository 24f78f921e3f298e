import { Blob, File } from 'node:buffer';
import { act, fireEvent, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { stateStore } from '@/app/store/stateStore';
import { signOut } from '@/services/account/signOut';
import { ada, robin, type Person } from '../../sim/scenes/parts/people';
import { area as scaleProfile } from '../../sim/service/areas/scaleProfile';
import type { Fault } from '../../sim/service/faults';
import { answerFor } from '../../sim/testing/answerFor';
import { takePhone, thePhone } from '../../sim/testing/phone';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { press, settled, tap, turn, type } from './testing/fingers';
import { run, signIn } from './testing/operations';
import { endApp, moveToNewPhone } from './testing/phones';
import { startApp } from './testing/startApp';

// What the service has yet to be told of a person waits for them, whoever uses the phone meanwhile.

// Node's `fetch` sends only forms of its own.
const { constructor: FormData } = await new Response(new URLSearchParams()).formData();
Object.assign(globalThis, { Blob, File, FormData });

const service = await serviceOfTheFile();

const isWhole = () => waitFor(() => expect(stateStore.getState().account.lacks).toEqual([]));

/** Somebody else uses the phone for a while. */
async function lend(): Promise<void> {
  await run(signOut());
  service.faults.length = 0;
  thePhone().network.set('on');
  await signIn(ada);
  await run(signOut());
}

const profileOf = ({ email }: Pick<Person, 'email'>) =>
  [...service.production.people.values()].find((person) => person.email === email)?.profile;

const goalSent = () =>
  service.journal.findLast(({ method, path }) => method === 'PUT' && /step.*goals/.test(path));

test.each<[what: string, change: () => Promise<void>, told: () => unknown, expected: object]>([
  [
    'A daily goal',
    async () => {
      await press('Steps, 7000');
      turn('Steps', 5);
    },
    goalSent,
    { status: 204, body: { value: 12_000 } },
  ],
  [
    'The system of units',
    () => press('Distance, 5 km', 'MILE'),
    () => [profileOf(robin), stateStore.getState().local.unit],
    [{ height: 72, heightUnit: 'IN', weight: 172, weightUnit: 'LB' }, 'IMPERIAL'],
  ],
  [
    'The system of a weight',
    () => press('PROFILE', /^Weight/, 'lbs'),
    () => [profileOf(robin), stateStore.getState().local.unit],
    [{ height: 72, heightUnit: 'IN', weight: 172, weightUnit: 'LB' }, 'IMPERIAL'],
  ],
  [
    'The later of two systems of units',
    () => press('Distance, 5 km', 'MILE', 'OK', 'PROFILE', /^Weight/, 'kg'),
    () => [profileOf(robin), stateStore.getState().local.unit],
    [{ height: 182, heightUnit: 'CM', weight: 78, weightUnit: 'KG' }, 'METRIC'],
  ],
])('%s that was chosen without a network is there at the next sign-in', async (...row) => {
  const [, change, told, expected] = row;
  enterScene(service, 'watch');
  await startApp();
  await waitFor(() => expect(stateStore.getState().local.device.isConnect).toBe(true));
  thePhone().network.set('off');
  await press('SETTINGS', 'GOALS');
  await change();
  await press('OK');
  await lend();
  await signIn(robin);
  await isWhole();
  await waitFor(() => expect(told()).toMatchObject(expected));
});

test('a goal that is set on the watch is told at once', async () => {
  const { devices } = enterScene(service, 'watch');
  await startApp();
  await waitFor(() => expect(stateStore.getState().local.device.isConnect).toBe(true));
  const { memory } = devices.inHand;
  await act(async () => devices.inHand.change({ goals: { ...memory.goals, step: 12_000 } }));
  await waitFor(() => expect(goalSent()).toMatchObject({ status: 204, body: { value: 12_000 } }));
});

test('miles that were set back on the watch before the service had answered stay away', async () => {
  const { devices } = enterScene(service, 'watch');
  await startApp();
  await waitFor(() => expect(stateStore.getState().local.device.isConnect).toBe(true));
  const answer = service.hold('/weight');
  await act(async () => devices.inHand.change({ unit: false }));
  await answer.reached;
  await act(async () => devices.inHand.change({ unit: true }));
  await settled();
  answer.release();
  await settled();
  expect(profileOf(robin)).toMatchObject({ height: 182, weight: 78, weightUnit: 'KG' });
});

test.each<[what: string, Fault['answer'], paths: string[]]>([
  ['the height is refused', 500, ['/height']],
  ['the answers are lost', 'lost', ['/height', '/weight']],
])('a weight and the system that was chosen with it stay when %s', async (_, answer, paths) => {
  enterScene(service, 'watch');
  await startApp();
  service.faults.push(...paths.map((path) => ({ path, answer })));
  await press('SETTINGS', 'PROFILE', /^Weight/, 'lbs');
  turn('Weight', 8);
  await press('OK');
  await lend();
  await signIn(robin);
  await isWhole();
  expect(stateStore.getState().local.unit).toBe('IMPERIAL');
  expect(profileOf(robin)).toMatchObject({ height: 72, weight: 180, weightUnit: 'LB' });
});

test('kilograms that come back on the watch while a weight in pounds is on its way stay', async () => {
  const { devices } = enterScene(service, 'watch');
  await startApp();
  await waitFor(() => expect(stateStore.getState().local.device.isConnect).toBe(true));
  const answer = service.hold('/weight');
  await press('SETTINGS', 'PROFILE', /^Weight/, 'lbs');
  await tap('OK');
  await answer.reached;
  await act(async () => devices.inHand.change({ unit: true }));
  answer.release();
  await settled();
  await lend();
  await signIn(robin);
  await isWhole();
  expect(profileOf(robin)).toMatchObject({ heightUnit: 'CM', weight: 78, weightUnit: 'KG' });
});

test('a system that waited is told with the weight that another phone gave since', async () => {
  enterScene(service, 'watch');
  await startApp();
  thePhone().network.set('off');
  await press('SETTINGS', 'GOALS', 'Distance, 5 km', 'MILE', 'OK');
  await endApp();
  thePhone().network.set('on');
  Object.assign(profileOf(robin)!, { weight: 70 });
  await startApp();
  await isWhole();
  expect(profileOf(robin)).toMatchObject({ height: 72, weight: 154, weightUnit: 'LB' });
});

test('the goals of a backup give way to those that were set since', async () => {
  const phone = enterScene(service, 'watch');
  await startApp();
  await endApp();
  // It goes without the keychain.
  const restored = moveToNewPhone({}, false);
  takePhone(phone);
  await startApp();
  await press('SETTINGS', 'GOALS', 'Steps, 7000');
  turn('Steps', 5);
  await press('OK');
  await endApp();
  takePhone(restored);
  await startApp(/./);
  await signIn(robin);
  await isWhole();
  expect(stateStore.getState().local.goals.step).toBe('12000');
  expect(goalSent()).toMatchObject({ status: 204, body: { value: 12_000 } });
});

const sam = { email: 'sam@example.com', password: 'secret1' };

test('what a sign-up entered is told at the next sign-in, and never again', async () => {
  enterScene(service, 'first start');
  const picture = { path: 'data:image/jpeg;base64,/9j/', width: 1, height: 1, data: '/9j/' };
  answerFor('Pictures', { choose: () => ({ ...picture, mime: 'image/jpeg' }) });
  await startApp('SIGN UP WITH YOUR EMAIL');
  fireEvent.click(document.querySelector('[role=checkbox]')!);
  await press('SIGN UP WITH YOUR EMAIL', 'Smart devices', 'OK');
  await type({ 'First name': 'Sam', 'Last name': 'Keller', 'Alias (2 to 5 letters)': 'SAM' });
  await press('OK', 'CHOOSE YOUR AVATAR', 'FROM LIBRARY', 'Next', 'Next', 'OK', 'OK', 'OK');
  await type({ Email: sam.email, Password: sam.password });
  await press('OK', 'SET YOUR GOALS', 'WEIGHT LOSS');
  service.faults.push({ path: '/profile', answer: 503, times: 99, method: 'PUT' });
  await press('OK');
  await lend();
  await signIn(sam);
  await isWhole();
  const profile = profileOf(sam)!;
  expect(profile).toMatchObject({ firstname: 'Sam', weight: 65, avatar: expect.any(String) });
  const { profiles } = service.production.of(scaleProfile);
  const { account_id } = stateStore.getState().account;
  expect(profiles.get(account_id)).toMatchObject({ pseudonym: 'SAM', goalWeightType: 'LOSE' });

  await endApp();
  profile.weight = 71;
  thePhone().disk.texts.delete('persist:root');
  await startApp(/./);
  await isWhole();
  expect([profileOf(sam)?.weight, stateStore.getState().local.profile.weight]).toEqual([71, 71]);
});
