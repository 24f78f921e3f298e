import { act } from '@testing-library/react';
import { expect, test } from 'vitest';
import { credentials } from '@/app/store/credentials';
import { stateStore } from '@/app/store/stateStore';
import { signOut } from '@/services/account/signOut';
import { jonas, robin, type Person } from '../../sim/scenes/parts/people';
import { readToken } from '../../sim/service/tokens';
import { answerFor } from '../../sim/testing/answerFor';
import { thePhone } from '../../sim/testing/phone';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { found, press, settled, type } from './testing/fingers';
import { endApp, moveToNewPhone } from './testing/phones';
import { startApp } from './testing/startApp';

const service = await serviceOfTheFile();

const enter = ({ email, password }: Person) => type({ Email: email, Password: password });

async function signIn(person: Person): Promise<void> {
  await enter(person);
  await press('OK');
  await found('SETTINGS');
}

async function leave(): Promise<void> {
  act(() => stateStore.dispatch(signOut()));
  await settled();
}

/** Whose data the app shows, and for whom it asks the service. */
function inUse() {
  const { account, local } = stateStore.getState();
  return {
    shown: account.account_id,
    name: local.profile.firstName,
    devices: local.deviceStorage.map(({ name }) => name).sort(),
    asksFor: readToken(credentials.get('accessToken'))?.account,
  };
}

const isHome = ({ id, profile, devices }: Person) => ({
  shown: id,
  name: profile?.firstname,
  devices: devices.map(({ deviceName }) => deviceName).sort(),
  asksFor: id,
});

/** What the phone refuses to write, until the answered function is called. */
function refuse(what: 'state' | 'secrets'): () => void {
  let isFull = true;
  const { disk, port } = thePhone();
  const { ask } = port;
  const full = () => {
    throw new Error('database or disk is full');
  };
  if (what === 'secrets') {
    port.ask = (name, operation, args) =>
      isFull && name === 'Keychain' && operation === 'write' ? full() : ask(name, operation, args);
    answerFor('Keychain', { remove: (name) => (isFull ? full() : disk.secrets.delete(name)) });
  } else {
    answerFor('KeyValue', {
      setItem: (key, text) => (isFull ? full() : void disk.texts.set(key, text)),
      removeItem: (key) => (isFull ? full() : void disk.texts.delete(key)),
    });
  }
  return () => (isFull = false);
}

const signsIn = () => signIn(jonas);

test.each<[string, 'state' | 'secrets', () => Promise<unknown>]>([
  ['whose tokens alone found room', 'state', signsIn],
  ['whose tokens alone found no room', 'secrets', signsIn],
  [
    'whom the service had yet to name',
    'state',
    async () => {
      service.faults.push({ path: 'whoami', answer: 503, times: 99 });
      await enter(jonas);
      await press('OK');
    },
  ],
])('nobody goes on with the session of somebody %s', async (_, refused, comes) => {
  enterScene(service, 'watch');
  await startApp();
  const makeRoom = refuse(refused);
  await leave();
  await comes();
  await endApp();
  makeRoom();
  service.faults.length = 0;
  await startApp('Email');
  expect(inUse().asksFor).toBeUndefined();
  await signIn(jonas);
  expect(inUse()).toEqual(isHome(jonas));
  await leave();
  await signIn(robin);
  expect(inUse()).toEqual(isHome(robin));
});

test('an app that never noted whose tokens it had leaves its person signed in', async () => {
  const { secrets } = enterScene(service, 'watch').disk;
  secrets.delete('accountId');
  await startApp();
  expect(inUse()).toEqual(isHome(robin));
  expect(secrets.get('accountId')).toBe(robin.id);
});

test('a backup without the keychain asks for the password, and has the rest', async () => {
  enterScene(service, 'watch');
  await startApp();
  await endApp();
  moveToNewPhone({}, false);
  await startApp('Email');
  await signIn(robin);
  expect(inUse()).toEqual(isHome(robin));
});
