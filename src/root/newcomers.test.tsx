import { act, cleanup, waitFor } from '@testing-library/react';
import { getTableName } from 'drizzle-orm';
import { expect, test } from 'vitest';
import { AppDatabase } from '@/app/db/AppDatabase';
import { openSchemas, type RecordType } from '@/app/db/schemas';
import { AppActions } from '@/app/store/actions/AppActions';
import { localStart } from '@/app/store/slices/localStart';
import { tarvelStart } from '@/app/store/slices/tarvel';
import { stateStore } from '@/app/store/stateStore';
import type { StoreOperation } from '@/app/store/types/RootState';
import { closeAccountAction } from '@/services/account/closeAccountAction';
import { emailAuthAction } from '@/services/account/signIn/emailAuthAction';
import { ble } from '@/device/ble';
import { signOut } from '@/services/account/signOut';
import { deleteDeviceAction } from '@/services/pairing/deleteDeviceAction';
import { pairDevice } from '@/services/pairing/pairDevice';
import { switchTo } from '@/services/pairing/switchTo';
import type { Phone } from '../../sim/phone/Phone';
import { ada, mira, robin, type Person } from '../../sim/scenes/parts/people';
import { atRest } from '../../sim/testing/atRest';
import { thePhone } from '../../sim/testing/phone';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { settled } from './testing/fingers';
import { run } from './testing/operations';
import { startApp } from './testing/startApp';

// Whoever or whatever comes second finds all as if it were the first. What is remembered is compared whole, so that a new
// field is covered by itself.

const service = await serviceOfTheFile();

/** Other at each start. */
const volatile = /inChina|Date|Time\b|expires|period|\.reload$|^text (apiVersion|AppConfig)/;
/** The simulated phone's own, and the database, whose records are looked at by themselves. */
const notOurs = /\.json$|^device |^rivanta\.db/;

type Fields = Record<string, unknown>;
const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !(value instanceof Date);

/** Every value under the path that leads to it. */
const flat = (value: unknown, path: string): [string, string][] =>
  isRecord(value)
    ? Object.entries(value).flatMap(([name, field]) => flat(field, `${path}.${name}`))
    : [[path, String(value)]];

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** An empty list is nobody's. */
const hasContent = (bytes: Uint8Array) => new TextDecoder().decode(bytes) !== '[]';

/** All that the app knows, and what the phone keeps of it. */
function remembered(): Map<string, string> {
  const { texts, secrets, files } = thePhone().disk;
  const kept = [...texts].filter(([name]) => name !== 'persist:root');
  return new Map(
    [
      ...flat(stateStore.getState(), 'store'),
      ...kept.flatMap(([name, text]) => flat(parsed(text), `text ${name}`)),
      ...[...secrets].map(([name, text]): [string, string] => [`secret ${name}`, text && 'there']),
      ...[...files]
        .filter(([name]) => !notOurs.test(name))
        .map(([name, bytes]): [string, string] => [
          `file ${name}`,
          hasContent(bytes) ? 'there' : '',
        ]),
    ].filter(([path]) => !volatile.test(path)),
  );
}

function differences(one: Map<string, string>, other: Map<string, string>): string[] {
  const paths = [...new Set([...one.keys(), ...other.keys()])];
  return paths
    .filter((path) => (one.get(path) ?? '') !== (other.get(path) ?? ''))
    .map((path) => `${path}: ${one.get(path)} / ${other.get(path)}`);
}

const recordsOf = (account: string) =>
  openSchemas
    .flatMap((schema) => AppDatabase.queryRecords<RecordType>(getTableName(schema)).rows)
    .filter((row) => JSON.stringify(row).includes(account));

/** One of a few words, which pages ask for. */
const words = /unit|type|category|name$|timezone|gender|homeMode|country|product/i;

/** The start values, each with another one in its place. */
function marked(value: unknown, name = ''): unknown {
  if (Array.isArray(value)) return value.map((one) => marked(one, name));
  if (isRecord(value))
    return Object.fromEntries(Object.entries(value).map(([key, one]) => [key, marked(one, key)]));
  if (typeof value === 'number') return value + 1;
  if (typeof value === 'string') return words.test(name) ? value : `${value}1`;
  return value;
}

/** Somebody has used the phone, and left something in every place that it has for them. */
function used(phone: Phone): void {
  const { texts } = phone.disk;
  const slices = parsed(texts.get('persist:root') ?? '{}') as Record<string, string>;
  const local = { ...(marked(localStart()) as Fields), ...(parsed(slices.local ?? '') as Fields) };
  const iot = { tarvel: { ...(marked(tarvelStart()) as Fields) } };
  texts.set(
    'persist:root',
    JSON.stringify({ ...slices, local: JSON.stringify(local), iot: JSON.stringify(iot) }),
  );
}

async function newPhoneOf(person: Person): Promise<Map<string, string>> {
  enterScene(service, 'first start');
  await startApp('SKIP');
  await act(async () => void stateStore.dispatch(AppActions.deviceCategory('WATCH')));
  await run(emailAuthAction(person.email, person.password));
  const found = remembered();
  cleanup();
  return found;
}

async function robinsPhone(scene = 'watch') {
  used(enterScene(service, scene));
  await startApp();
}

test('whoever signs in after somebody else finds what they would find on a new phone', async () => {
  const asFirst = await newPhoneOf(ada);
  await robinsPhone();
  await run(signOut());
  service.journal.length = 0;
  await run(emailAuthAction(ada.email, ada.password));
  // The totals wait under Robin's id for Robin.
  const others = differences(asFirst, remembered()).filter((path) => !path.includes(robin.id));
  expect(others).toEqual([]);
  expect(service.journal.filter(({ path }) => path.includes(robin.id))).toEqual([]);
});

test('an app that ended in the middle of a sign-in shows nothing of the person before', async () => {
  enterScene(service, 'watch');
  await startApp();
  const asleep = () => stateStore.getState().cache.activity.SLEEP;
  await waitFor(() => expect(asleep()).toBeGreaterThan(0));
  await run(signOut());
  const late = service.hold(`${ada.id}/profile`);
  const signingIn = stateStore.dispatch(emailAuthAction(ada.email, ada.password));
  await late.reached;
  // The stored state follows within a second.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  cleanup();
  thePhone().network.set('off');
  await startApp('REMINDERS');
  expect([stateStore.getState().account.account_id, asleep()]).toEqual([ada.id, 0]);
  late.release();
  await signingIn;
});

test('an upload that ends in the next session brings nothing of its own into that', async () => {
  const phone = enterScene(service, 'watch');
  await startApp();
  phone.devices.get('Corvik3 0417').wear(1);
  const upload = service.hold('heartrate');
  void ble.refreshHome();
  await upload.reached;
  await run(signOut());
  const identity = service.hold('whoami');
  const signingIn = stateStore.dispatch(emailAuthAction(ada.email, ada.password));
  await identity.reached;
  service.journal.length = 0;
  upload.release();
  await atRest(50, act);
  expect(stateStore.getState().cache.activity.SLEEP).toBe(0);
  identity.release();
  await act(() => signingIn);
  await settled();
  expect(service.journal.filter(({ path }) => path.includes(robin.id))).toEqual([]);
});

const takeOffWatch: StoreOperation<Promise<unknown>> = (dispatch, getState) =>
  dispatch(deleteDeviceAction(getState().local.deviceStorage[0]?.id));

test.each<[string, StoreOperation<Promise<unknown>>?]>([
  ['account'],
  ['account whose watch was taken off the list before', takeOffWatch],
])('a deleted %s leaves the phone as it was before the first start', async (_, before) => {
  enterScene(service, 'first start');
  await startApp('SKIP');
  const unused = remembered();
  cleanup();
  await robinsPhone('own faces');
  await act(() => ble.setTimeAndDateConfig({ is12hours: true, date: 0 }));
  expect(recordsOf(robin.id).length).toBeGreaterThan(0);
  if (before) await run(before);
  await run(closeAccountAction());
  expect(recordsOf(robin.id)).toEqual([]);
  expect(differences(unused, remembered())).toEqual([]);
});

test('a deleted account takes no pictures from whoever has its watch by now', async () => {
  await robinsPhone('own faces');
  const pictures = () => [...remembered().keys()].filter((path) => /file watchfaces/.test(path));
  const before = pictures();
  const watch = thePhone().devices.inHand;
  await run(takeOffWatch);
  await run(signOut());
  await run(emailAuthAction(mira.email, mira.password));
  watch.answerConfirm('accept');
  const wanted = { device: watch.record, type: watch.productId, linkConfirm: true };
  await run(pairDevice(wanted, new AbortController().signal));
  // As whoever goes on from the pairing does.
  ble.setDelaySync(false);
  await run(signOut());
  await run(emailAuthAction(robin.email, robin.password));
  await run(closeAccountAction());
  expect(pictures()).toEqual(before);
});

test('a watch that follows another one takes over nothing of it', async () => {
  used(enterScene(service, 'several devices'));
  await startApp();
  const next = stateStore.getState().local.deviceStorage[1]!;
  await run(switchTo(next));
  const { local } = stateStore.getState();
  expect(local.device).toMatchObject({ name: next.name, isConnect: true });
  const [start, left] = [localStart(), marked(localStart())].map((slice) =>
    Object.entries(slice as Fields).map(([name, value]) => [name, JSON.stringify(value)]),
  ) as [string[][], string[][]];
  const stays = left.filter(
    ([name = '', text], at) =>
      text !== start[at]?.[1] && text === JSON.stringify(local[name as keyof typeof local]),
  );
  // These are the person's.
  expect(stays.map(([name]) => name)).toEqual(['goals', 'lastSyncProfileTime', 'equalizer']);
});
