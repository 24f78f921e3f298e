import { afterEach, expect, test, vi } from 'vitest';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { needs } from '@/app/needs';
import { secrets } from '@/platform/storage/secrets';
import { prepareDatabase } from '@/platform/storage/sqlite';
import { thePhone } from '../../../sim/testing/phone';
import { AppActions } from './actions/AppActions';
import { AppStorage } from './AppStorage';
import { createAppStore } from './createAppStore';
import { credentials } from './credentials';
import { accountStart } from './slices/account';
import { tarvelStart } from './slices/tarvel';
import type { Lack } from './types/account';

/** A start of the app: whatever it knew in memory is gone. */
async function startStore() {
  credentials.forgetCopies();
  const { store, persistor } = createAppStore();
  await vi.waitFor(() => expect(persistor.getState().bootstrapped).toBe(true));
  const { dispatch, getState } = store;
  return { dispatch, getState, end: async () => persistor.flush() };
}

const signedIn = { status: 'authorized', account_id: 'A1', lacks: [] as Lack[] } as const;

afterEach(() => {
  needs.todaysTotals = async () => ({});
});

const typesOf = (actions: object): string[] =>
  Object.values(actions).flatMap((action) => ('type' in action ? action.type : typesOf(action)));

test('the catalogue has its 122 types', () => {
  expect(new Set(typesOf(AppActions)).size).toBe(122);
});

test('what is kept comes back, without the running counters', async () => {
  const first = await startStore();
  first.dispatch(AppActions.account(signedIn));
  first.dispatch(AppActions.goals({ step: '9000' }));
  first.dispatch(AppActions.loading(1));
  await first.end();

  needs.todaysTotals = async () => ({ STEPS: 1234 });
  const second = await startStore();
  const { account, local, control, cache } = second.getState();
  expect(account).toMatchObject(signedIn);
  expect(local.goals).toMatchObject({ step: '9000', distance: '5' });
  expect(control.loading).toBe(0);
  expect(cache.activity).toMatchObject({ STEPS: 1234, dateType: '1d', BODY_TEMPERATURE: 0 });
  expect(cache.activity.period).toHaveLength(1);
});

test("the scale's keys are never stored in the clear and are there again after a start", async () => {
  const first = await startStore();
  first.dispatch(AppActions.tarvelDeviceInfo({ serialNumber: 'S1', secretKey: 'key-device' }));
  first.dispatch(
    AppActions.tarvelUserInfo({
      scaleRoleInfo: { userKey: 'key-user', secretKey: 'key-role' },
      invitationToken: 'key-invitation',
    }),
  );
  first.dispatch(AppActions.tarvelInvitationToken({ token: 'key-token' }));
  await first.end();
  expect([...thePhone().disk.texts.values()].join()).not.toContain('key-');

  const second = await startStore();
  const { tarvel } = second.getState().iot;
  expect(tarvel.deviceInfo).toEqual({ serialNumber: 'S1', secretKey: 'key-device' });
  expect(tarvel.userInfo).toMatchObject({
    scaleRoleInfo: { userKey: 'key-user', secretKey: 'key-role' },
    invitationToken: 'key-invitation',
  });
  expect(tarvel.tokenInfo).toEqual({ token: 'key-token' });

  second.dispatch(AppActions.deleteAccount());
  await second.end();
  expect([...thePhone().disk.secrets.values()].join()).not.toContain('key-');
});

test("keys that couldn't be read at one start are there at the next", async () => {
  const first = await startStore();
  first.dispatch(AppActions.tarvelDeviceInfo({ serialNumber: 'S1', secretKey: 'key-device' }));
  await first.end();

  const read = vi.spyOn(secrets, 'read').mockImplementation(() => {
    throw new Error('Could not decrypt');
  });
  const second = await startStore();
  read.mockRestore();
  second.dispatch(AppActions.tarvelInvitationToken({ token: 'key-token' }));
  await second.end();

  const { tarvel } = (await startStore()).getState().iot;
  expect([tarvel.deviceInfo.secretKey, tarvel.tokenInfo]).toEqual([
    'key-device',
    { token: 'key-token' },
  ]);
});

test('a sign-out keeps the settings once and leaves the choices of the phone', async () => {
  const { dispatch, getState } = await startStore();
  dispatch(AppActions.account(signedIn));
  dispatch(AppActions.goals({ step: '9000' }));
  dispatch(AppActions.env());
  dispatch(AppActions.deviceCategory('WATCH'));
  dispatch(AppActions.device.fill({ id: 'W1', name: 'Halvo 3F2A', isConnect: true }));
  dispatch(AppActions.selectIotProduct('TARVEL'));
  credentials.set('accessToken', 'secret');
  dispatch(AppActions.logout());
  // A second refused request signs out again: the start values must not replace the kept goals.
  dispatch(AppActions.logout());

  expect((await AppStorage.getStorage())?.goals?.step).toBe('9000');
  expect(credentials.get('accessToken')).toBe('');
  const { account, local, iot } = getState();
  expect(account).toMatchObject({ status: 'Unauthorized', account_id: '' });
  expect(local).toMatchObject({
    env: false,
    deviceCategory: 'WATCH',
    device: { isConnect: false },
  });
  expect(local.device).not.toHaveProperty('id');
  expect(local.goals.step).toBe('7000');
  expect(iot.product).toBe('TARVEL');

  dispatch(AppActions.deleteAccount());
  expect(getState().local).toMatchObject({ env: true, deviceCategory: '' });
});

test.each([
  ['one slice', (text: string) => text.replace(/"local":"\{/, '"local":"?')],
  ['the whole record', () => '{"account":"{\\"acc'],
])('an unreadable text of %s leaves the person signed in', async (_, spoil) => {
  const first = await startStore();
  credentials.set('accountId', 'A1');
  credentials.set('accessToken', 'token');
  first.dispatch(AppActions.account(signedIn));
  await first.end();
  const { texts } = thePhone().disk;
  texts.set('persist:root', spoil(texts.get('persist:root') ?? ''));

  const { account, local } = (await startStore()).getState();
  expect(account).toMatchObject({ account_id: 'A1', status: 'authorized' });
  expect(local.goals.step).toBe('7000');
});

async function endWithWatch() {
  const { dispatch, end } = await startStore();
  await AppStorage.setID('A1');
  dispatch(AppActions.account(signedIn));
  dispatch(AppActions.goals({ step: '9000' }));
  dispatch(
    AppActions.deviceStorage.add([{ id: 'W1', name: 'Halvo 3F2A', type: 'halvo' } as never]),
  );
  await end();
  return thePhone().disk.texts;
}

test("the phone's unreadable record is written again, with its account and its watch", async () => {
  (await endWithWatch()).set('AppStorage', '{"id');
  await startStore();
  const record = { id: 'A1', device: { id: 'W1' }, deviceType: 'halvo' };
  expect(await AppStorage.getStorage()).toMatchObject(record);
});

test("an update takes over an older version's session as it was left", async () => {
  const texts = await endWithWatch();
  const stored = JSON.parse(texts.get('persist:root') ?? '') as { account: string };
  const { lacks, ...account } = JSON.parse(stored.account) as { lacks: Lack[] };
  const older = JSON.stringify({ ...account, settingsRestored: lacks.length === 0 });
  texts.set('persist:root', JSON.stringify({ ...stored, account: older }));
  // Kept at the last sign-out, and for a service that didn't answer.
  const entered = { firstName: 'Mia' };
  const record = { id: 'A1', goals: { step: '7500' }, unsentProfile: entered };
  texts.set('AppStorage', JSON.stringify(record));

  const next = await startStore();
  expect(next.getState().account).toEqual({
    ...accountStart(),
    ...signedIn,
    lacks: ['profile'],
    entered,
  });
});

test('an update leaves the scale of whoever had signed out before to them', async () => {
  await prepareDatabase();
  const { texts } = thePhone().disk;
  const googleFitStatus = { weight: 1, heartRate: 0, isFirstUse: false };
  const tarvel = { deviceInfo: { serialNumber: 'S1' }, googleFitStatus };
  const account = JSON.stringify({ account_id: '', settingsRestored: false });
  texts.set('persist:root', JSON.stringify({ account, iot: JSON.stringify({ tarvel }) }));
  texts.set('AppStorage', JSON.stringify({ id: 'A1' }));
  const { iot } = (await startStore()).getState();
  expect(iot.tarvel).toEqual(tarvelStart());
  const kept = GlobalStatusCacheORM.GSCFindMore('A1', ['SCALE_IN_HAND']).first;
  expect(JSON.parse(kept?.valueStr ?? '')).toEqual(tarvel);
});

test.each<[string, string, string, Lack[]]>([
  ['iot', '{"tarvel":{}}', '9000', []],
  ['iot', 'null', '9000', []],
  ['local', '{"goa', '7000', accountStart().lacks],
  ['local', '{"goals":null,"profile":null,"deviceStorage":7}', '7000', accountStart().lacks],
  // Of an app that had fewer goals.
  ['local', '{"goals":{"distance":"8"},"profile":{}}', '7000', []],
])('the slice %s stored as %s costs no other', async (slice, text, step, lacks) => {
  const texts = await endWithWatch();
  const stored = JSON.parse(texts.get('persist:root') ?? '') as object;
  texts.set('persist:root', JSON.stringify({ ...stored, [slice]: text }));

  const { account, local, iot } = (await startStore()).getState();
  expect(account).toMatchObject({ account_id: 'A1', lacks });
  expect(local).toMatchObject({ goals: { step }, deviceStorage: expect.any(Array) });
  expect(iot.tarvel.tutorial.show).toBe(10);
});
