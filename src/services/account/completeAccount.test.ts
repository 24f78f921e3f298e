// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { IOT_DEVICES, TARVEL } from '@/app/config/categories';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import { needs } from '@/device/needs';
import { pairDeviceAction } from '@/device/pairing/pairDeviceAction';
import { chooseGoals } from '@/device/protocols/goals/actions';
import { forDevice } from '@/sync/forDevice';
import { syncAllGoals, syncSingleGoal } from '@/sync/goals/submitGoals';
import { noel, robin } from '../../../sim/scenes/parts/people';
import { area as scaleProfile } from '../../../sim/service/areas/scaleProfile';
import type { Fault } from '../../../sim/service/faults';
import { atRest } from '../../../sim/testing/atRest';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { authAction } from './authAction';
import { accountWaits, completeAccount } from './completeAccount';
import { changeSystem } from './profile/measurementSystem';
import { cacheProfileAction } from './profile/profileActions';
import { registerProfileAction } from './profile/registerProfileAction';
import { emailAuthAction } from './signIn/emailAuthAction';
import { emailRegisterAction } from './signIn/emailRegisterAction';
import { googleAuthAction } from './signIn/googleAuthAction';
import { loginType } from './signIn/loginType';
import { unauthorizedAction } from './signOut';
import { appWithoutScreens } from './testing/appWithoutScreens';

const service = await serviceOfTheFile();
let app: ReturnType<typeof appWithoutScreens>;

beforeEach(async () => {
  service.reset();
  newPhone({}, service.address);
  app = appWithoutScreens();
  await app.dispatch(authAction());
  app.opened.length = 0;
  app.dispatch(AppActions.deviceCategory('WATCH'));
  return () => app.end();
});

const OFFLINE = 'Network is unavailable, please try again later';

/** Ends the app and starts it again. */
async function startAgain(): Promise<void> {
  await app.persistor.flush();
  app.end();
  app = appWithoutScreens();
  await vi.waitFor(() => expect(app.persistor.getState().bootstrapped).toBe(true));
  await app.dispatch(authAction());
}

/** As when someone leaves a lift. */
function findNetwork(): void {
  thePhone().network.set('off');
  thePhone().network.set('on');
}

const isWhole = () => vi.waitFor(() => expect(app.getState().account.lacks).toEqual([]));

const reads = ['whoami', robin.id, '/profile', '/products', '/devices', '/goals/of-month'];

test.each(
  reads.flatMap((path): [string, Fault['answer']][] => [
    [path, 500],
    [path, 'none'],
  ]),
)(
  'a sign-in whose %s is answered %s is complete when the network is back',
  async (path, answer) => {
    service.faults.push({ path, answer, times: 3, method: 'GET' });
    await app.dispatch(emailAuthAction(robin.email, robin.password));
    expect(app.said).toEqual([OFFLINE]);
    service.faults.length = 0;
    findNetwork();
    await isWhole();
    const { account, local } = app.getState();
    expect(account).toMatchObject({ account_id: robin.id, email: robin.email });
    expect([local.profile.firstName, local.goals.step]).toEqual(['Robin', '10000']);
    expect(local.deviceStorage.map(({ name }) => name)).toEqual(['Corvik3 0417']);
    expect(app.opened).toEqual(['Main']);
  },
);

test.each(reads.slice(1))(
  'a sign-in whose %s is refused blames no network, and reads it at the next start',
  async (path) => {
    service.faults.push({ path, answer: 400, times: 99, method: 'GET' });
    await app.dispatch(emailAuthAction(robin.email, robin.password));
    expect([app.said, accountWaits.get()]).toEqual([[], false]);
    service.faults.length = 0;
    await startAgain();
    await isWhole();
    expect(app.getState().local.goals.step).toBe('10000');
  },
);

test.each([409, 422])(
  'nor is a watch whose registration is answered %i registered again and again',
  async (answer) => {
    await app.dispatch(emailAuthAction(robin.email, robin.password));
    service.faults.push({ path: '/devices', answer, times: 99, method: 'POST' });
    app.dispatch(AppActions.deviceInformation({ serialNumber: '204518300999' }));
    await app.dispatch(pairDeviceAction({ type: 'tamsa' }));
    await app.dispatch(completeAccount());
    expect(accountWaits.get()).toBe(false);
    service.faults.length = 0;
    await startAgain();
    await isWhole();
  },
);

test.each([204, 404])(
  'goals are known, and a watch is registered later, too, where an empty list is answered %i',
  async (answer) => {
    service.faults.push({ path: '/goals/of-month', answer, times: 99 });
    await app.dispatch(emailAuthAction(robin.email, robin.password));
    service.faults.push({ path: '/devices', answer, times: 99, method: 'GET' });
    service.faults.push({ path: '/devices', answer: 503, method: 'POST' });
    app.dispatch(AppActions.deviceInformation({ serialNumber: '204518300999' }));
    await app.dispatch(pairDeviceAction({ type: 'tamsa' }));
    expect(app.getState().account.lacks).toEqual(['registrations']);
    await app.dispatch(completeAccount());
    expect(app.getState().account.lacks).toEqual([]);
  },
);

test('a watch that is paired while the registration of another is refused is registered', async () => {
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  const pair = async (name: string, serialNumber: string) => {
    app.dispatch(AppActions.deviceInformation({ serialNumber }));
    service.faults.push({ path: '/devices', answer: 409, method: 'POST' });
    await app.dispatch(pairDeviceAction({ type: 'tamsa', name }));
  };
  await pair('Tamsa 1', '204518300999');
  service.faults.push({ path: '/devices', answer: 409, method: 'POST' });
  const list = service.hold('/devices');
  const first = app.dispatch(completeAccount());
  await list.reached;
  await pair('Tamsa 2', '204518300998');
  const second = app.dispatch(completeAccount());
  list.release();
  await Promise.all([first, second]);
  await isWhole();
});

test('a name without a family name is whole, also when the answer to it was lost', async () => {
  app.dispatch(AppActions.deviceCategory('EARBUDS'));
  app.dispatch(cacheProfileAction({ firstName: 'Sam', lastName: '' }));
  service.faults.push({ path: '/profile/firstname', answer: 'lost' });
  await app.dispatch(emailRegisterAction('sam@example.com', 'secret'));
  await vi.waitFor(() => expect(atService()).toMatchObject({ firstname: 'Sam' }));
  findNetwork();
  await isWhole();
});

test('a goal that was set before the account told its own is kept over a sign-out', async () => {
  service.faults.push({ path: '/goals/of-month', answer: 503, times: 99 });
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  app.dispatch(chooseGoals({ step: 12_000 }));
  await app.dispatch(unauthorizedAction());
  service.faults.length = 0;
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  expect(app.getState().local.goals).toMatchObject({ step: '12000', calorie: '400' });
});

test('nor does an answer of before take the place of a goal that the service has since', async () => {
  const before = service.hold(`/step/${robin.id}/goals`);
  const signsIn = app.dispatch(emailAuthAction(robin.email, robin.password));
  await before.reached;
  app.dispatch(chooseGoals({ step: 12_000 }));
  await syncSingleGoal('step', true);
  before.release();
  await signsIn;
  expect(app.getState().local.goals).toMatchObject({ step: '12000', calorie: '400' });
  expect(app.getState().account.goals).toEqual({});
});

test('a goal that was set back without a network counts over that of another phone', async () => {
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  thePhone().network.set('off');
  app.dispatch(chooseGoals({ step: 10_000 }));
  await syncAllGoals();
  thePhone().network.set('on');
  await syncAllGoals();
  await startAgain();
  await vi.waitFor(() => expect(app.getState().account.goals).toEqual({}));
  expect(service.journal.findLast(({ method }) => method === 'PUT')).toMatchObject({
    status: 204,
    body: { value: 10_000 },
  });
});

test('what is set without a network is told as soon as there is one', async () => {
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  await isWhole();
  thePhone().network.set('off');
  app.dispatch(chooseGoals({ step: 12_000 }));
  await app.dispatch(changeSystem('IMPERIAL', 'distance'));
  await atRest();
  thePhone().network.set('on');
  await vi.waitFor(() => expect(app.getState().account.goals).toEqual({}));
  const told = service.journal.filter(({ method }) => method === 'PUT').map(({ body }) => body);
  expect(told).toContainEqual(expect.objectContaining({ value: 12_000 }));
  expect(told).toContainEqual({ height: 72, heightUnit: 'IN' });
});

test('what a sign-in could not read is read by itself, and at the next start', async () => {
  service.faults.push({ path: '/products', answer: 500 });
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  await vi.waitFor(() => expect(app.getState().local.deviceStorage).toHaveLength(1), 10_000);

  service.faults.push({ path: '/profile', answer: 500, times: 9 });
  app.dispatch(AppActions.account({ lacks: ['profile'] }));
  await startAgain();
  await atRest();
  service.faults.length = 0;
  await startAgain();
  await isWhole();
});

test('start values replace the goals neither at the service nor on the watch', async () => {
  Object.assign(needs, forDevice);
  const watch = thePhone().devices.get('Corvik3 0417');
  service.faults.push({ path: '/goals/of-month', answer: 500, times: 9 });
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  ble.setDelaySync(false);
  await ble.connect({ device: watch.paired, log: 'test' });
  await atRest();
  const sent = () =>
    service.journal.filter(({ method, path }) => method === 'PUT' && /goals/.test(path));
  expect([sent(), watch.got('setTarget')]).toEqual([[], []]);

  service.faults.length = 0;
  findNetwork();
  await vi.waitFor(() => expect(watch.memory.goals.step).toBe(10_000));
  await ble.syncConfigActions();
  expect(sent()).toEqual([]);
  await ble.unPair('the test is over');
});

const profile = { firstName: 'Mia', lastName: 'Lund', height: 158, dateOfBirth: [1990, 1, 28] };
const atService = () =>
  [...service.production.people.values()].find(({ email }) => /mia|sam/.test(email))?.profile;

test.each<[what: string, faults: Fault[]]>([
  ['whose identity is refused', [{ path: 'whoami', answer: 401 }]],
  ['whose identity the service cannot tell', [{ path: 'whoami', answer: 500 }]],
  ['whose data it cannot tell', [{ path: '/v2/accounts/5f', answer: 500 }]],
])('a sign-up %s goes on with what was entered at the next start', async (_, faults) => {
  app.dispatch(cacheProfileAction(profile));
  service.faults.push(...faults);
  await app.dispatch(emailRegisterAction('mia@example.com', 'secret'));
  expect(app.said).toEqual([OFFLINE]);
  await startAgain();
  expect(app.opened).toEqual(['SelectGoals']);
  await app.dispatch(registerProfileAction());
  expect(atService()).toMatchObject({ firstname: 'Mia', height: 158, dateOfBirth: '1990-02-28' });
  await isWhole();
});

test('the alias of a sign-up reaches the service, if not at once', async () => {
  app.dispatch(AppActions.deviceCategory(IOT_DEVICES));
  app.dispatch(AppActions.selectIotProduct(TARVEL));
  app.dispatch(AppActions.tarvelExtraProfile({ pseudonym: 'MIA' }));
  app.dispatch(cacheProfileAction(profile));
  await app.dispatch(emailRegisterAction('mia@example.com', 'secret'));
  service.faults.push({ path: '/pseudonym', answer: 500 });
  await app.dispatch(registerProfileAction());
  await startAgain();
  await isWhole();
  const { account_id } = app.getState().account;
  const { profiles } = service.production.of(scaleProfile);
  expect(profiles.get(account_id)).toMatchObject({ pseudonym: 'MIA' });
});

test('a sign-up whose identity never arrived goes on at the sign-in', async () => {
  app.dispatch(cacheProfileAction(profile));
  service.faults.push({ path: 'whoami', answer: 500, times: 2 });
  await app.dispatch(emailRegisterAction('mia@example.com', 'secret'));
  await startAgain();
  expect(app.opened).toEqual(['Login']);
  await app.dispatch(emailAuthAction('mia@example.com', 'secret'));
  expect(app.opened).toEqual(['Login', 'SelectGoals']);
  expect(app.getState().cache.profile).toMatchObject(profile);
});

test('a sign-up with Google goes on at a further press, and after a start', async () => {
  const choose = async () => {
    const done = app.dispatch(googleAuthAction(loginType.register));
    await vi.waitFor(() => expect(thePhone().dialogs.open).toHaveLength(1));
    thePhone().dialogs.open[0]?.press('Sam Keller');
    await done;
  };
  service.faults.push({ path: 'whoami', answer: 500 });
  await choose();
  await choose();
  expect(app.opened).toEqual(['DeviceCategorySelection']);

  app.dispatch(cacheProfileAction({ firstName: 'Sam', height: 171 }));
  await startAgain();
  expect(app.opened).toEqual(['DeviceCategorySelection']);
  expect(app.getState().cache.profile).toMatchObject({ firstName: 'Sam', height: 171 });

  app.dispatch(cacheProfileAction({ dateOfBirth: [1990, 1, 28] }));
  await startAgain();
  expect(app.opened).toEqual(['SelectGoals']);
  await app.dispatch(registerProfileAction());
  expect(atService()).toMatchObject({ firstname: 'Sam', height: 171 });
});

test('what was entered stands over what the service knows, after any number of starts', async () => {
  const known = { height: 182, heightUnit: 'CM' } as const;
  service.production.people.set(noel.id, { ...noel, profile: known });
  await app.dispatch(emailAuthAction(noel.email, noel.password));
  expect(app.getState().cache.profile.height).toBe(182);
  app.dispatch(cacheProfileAction({ height: 171 }));
  await startAgain();
  await startAgain();
  expect(app.getState().cache.profile.height).toBe(171);
});
