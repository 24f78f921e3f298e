// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import { credentials } from '@/app/store/credentials';
import { equalizerAction } from '@/app/store/equalizerAction';
import { chooseGoals } from '@/device/protocols/goals/actions';
import type { HostOS } from '@/platform/phonePort';
import { ada, lea, noel, robin } from '../../../../sim/scenes/parts/people';
import type { Fault } from '../../../../sim/service/faults';
import { answerFor } from '../../../../sim/testing/answerFor';
import { atRest } from '../../../../sim/testing/atRest';
import { newPhone, thePhone } from '../../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../../sim/testing/service';
import { deleteAccountAction, unauthorizedAction } from '../signOut';
import { appWithoutScreens } from '../testing/appWithoutScreens';
import { appleAuthAction } from './appleAuthAction';
import { emailAuthAction } from './emailAuthAction';
import { emailRegisterAction } from './emailRegisterAction';
import { facebookAuthAction } from './facebookAuthAction';
import { googleAuthAction } from './googleAuthAction';
import { loginType, type LoginType } from './loginType';
import { twitterAuthAction } from './twitterAuthAction';
import { forgetTwitterTokens } from './twitterTokens';

const service = await serviceOfTheFile();
let app: ReturnType<typeof appWithoutScreens>;

function start(os: HostOS = 'android') {
  newPhone({ os }, service.address);
  app?.end();
  forgetTwitterTokens();
  app = appWithoutScreens();
}
beforeEach(() => {
  service.reset();
  start();
});

const says = (text: string) => vi.waitFor(() => expect(app.said).toEqual([text]), { interval: 20 });

test.each([
  ['', '', 'Please enter your email address and password'],
  ['', 'secret', 'Please enter your email address'],
  ['robin@example', 'secret', 'Please enter a valid email address'],
  ['robin@example.com', '', 'Please enter your password'],
  ['robin@example.com', '12345', 'Your password must have 6 to 16 characters'],
  ['robin@example.com', '12345678901234567', 'Your password must have 6 to 16 characters'],
])('"%s" with "%s" is not sent but answered: %s', async (email, password, text) => {
  await app.dispatch(emailAuthAction(email, password));
  await says(text);
  expect(service.journal).toEqual([]);
});

const OFFLINE = 'Network is unavailable, please try again later';

test.each<[string, Fault[], string]>([
  ['a wrong password', [], 'Invalid user or password'],
  ['a broken connection', [{ path: 'token', answer: 'none' }], OFFLINE],
  ['a time-out', [{ path: 'token', answer: 514 }], OFFLINE],
  ['a service that is down', [{ path: 'token', answer: 503 }], OFFLINE],
  ["a public network's own page", [{ path: 'token', answer: 'page' }], OFFLINE],
  ['no proper answer', [{ path: 'token', answer: 'text' }], OFFLINE],
])('%s is called what it is', async (_, faults, text) => {
  service.faults.push(...faults);
  await app.dispatch(emailAuthAction(robin.email, 'not this'));
  await says(text);
  expect(app.getState().account.status).toBe('Unauthorized');
});

test('a sign-in whose identity never arrives gives the page back, with what was typed, and says why', async () => {
  service.faults.push({ path: 'whoami', answer: 'none', times: 9 });
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  expect([app.said, app.opened, app.getState().control.loading]).toEqual([[OFFLINE], [], 0]);
  // Another one may follow.
  service.faults.length = 0;
  await app.dispatch(emailAuthAction(ada.email, ada.password));
  expect(app.getState().account.account_id).toBe(ada.id);
});

test('a phone that cannot say whether it has a network signs in all the same', async () => {
  answerFor('Network', {
    isConnected: () => {
      throw new Error('Not now');
    },
  });
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  expect(app.opened).toEqual(['Main']);
});

test('goals and profile are back after a sign-out, and nobody else gets them', async () => {
  const signIn = ({ email, password }: typeof robin) =>
    app.dispatch(emailAuthAction(email, password));
  const here = () => [app.getState().local.goals.step, app.getState().local.profile.height];
  await signIn(robin);
  app.dispatch(chooseGoals({ step: 12_000 }));
  await app.dispatch(unauthorizedAction());
  expect(here()).toEqual(['7000', null]);
  await signIn(robin);
  expect(here()).toEqual(['12000', 182]);
  await app.dispatch(unauthorizedAction());
  await signIn(ada);
  expect(here()).toEqual(['7000', null]);
  await app.dispatch(unauthorizedAction());
  await signIn(robin);
  expect(here()).toEqual(['12000', 182]);
});

test('on a full disk a sign-in is complete, and gets nothing of the person before', async () => {
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  app.dispatch(chooseGoals({ step: 12_000 }));
  await app.dispatch(unauthorizedAction());
  await atRest();
  thePhone().disk.isFull = true;
  await app.dispatch(emailAuthAction(ada.email, ada.password));
  expect([app.getState().account.lacks, app.getState().local.goals.step]).toEqual([[], '7000']);
  thePhone().disk.isFull = false;
  app.dispatch(chooseGoals({ step: 9000 }));
  await app.dispatch(unauthorizedAction());
  await app.dispatch(emailAuthAction(ada.email, ada.password));
  expect(app.getState().local.goals.step).toBe('9000');
});

test('a sign-in whose identity is refused leaves the saved goals as they are', async () => {
  const signIn = () => app.dispatch(emailAuthAction(robin.email, robin.password));
  await signIn();
  app.dispatch(chooseGoals({ step: 12_000 }));
  await app.dispatch(unauthorizedAction());
  service.faults.push({ path: 'whoami', answer: 401 });
  await signIn();
  await app.dispatch(unauthorizedAction());
  await signIn();
  expect(app.getState().local.goals.step).toBe('12000');
});

test.each<[HostOS, object]>([
  ['android', { isPreset: false, storedSelectedItemIndex: 3, isTurnedOn: false }],
  ['ios', { isPreset: true, storedSelectedItemIndex: 0 }],
])('on %s the equaliser is %j after the next sign-in', async (os, equalizer) => {
  start(os);
  await app.dispatch(emailAuthAction(ada.email, ada.password));
  app.dispatch(equalizerAction({ isPreset: false, storedSelectedItemIndex: 3 }));
  await app.dispatch(unauthorizedAction());
  await app.dispatch(emailAuthAction(ada.email, ada.password));
  expect(app.getState().local.equalizer).toMatchObject(equalizer);
});

test.each([
  ['WATCH', 'SelectGoals'],
  ['EARBUDS', 'SelectEarPhone'],
])('a sign-up for %s goes on at %s', async (category, page) => {
  app.dispatch(AppActions.deviceCategory(category));
  app.dispatch(AppActions.cacheProfile({ firstName: 'Mia', lastName: 'Lund' }));
  await app.dispatch(emailRegisterAction('mia@example.com', 'secret'));
  expect(app.stack()).toEqual([page]);
  const { account, local } = app.getState();
  expect([account.email, local.profile.firstName]).toEqual(['mia@example.com', 'Mia']);
  expect(credentials.get('password')).toBe('secret');
});

test('an address that has an account says so', async () => {
  await app.dispatch(emailRegisterAction(robin.email, 'secret'));
  await says('An account with this email address already exists');
});

test('an account whose sign-up got no answer is entered at the next try, by its owner only', async () => {
  const signUp = (password: string) =>
    app.dispatch(emailRegisterAction('mia@example.com', password));
  service.faults.push({ path: '/v2/accounts', answer: 'none' });
  await signUp('secret');
  // The service has made it all the same.
  const { id } = noel;
  service.production.people.set(id, { ...noel, email: 'mia@example.com', password: 'secret' });
  await signUp('not this');
  await vi.waitFor(() =>
    expect(app.said).toEqual([OFFLINE, 'An account with this email address already exists']),
  );
  expect(app.opened).toEqual([]);
  await signUp('secret');
  expect(app.opened).toEqual(['SelectGoals']);
  expect(app.getState().account.account_id).toBe(id);
});

test('an old account is not taken for that of a sign-up that got no answer', async () => {
  service.faults.push({ path: '/v2/accounts', answer: 503 });
  for (let tries = 0; tries < 2; tries += 1)
    await app.dispatch(emailRegisterAction(robin.email, robin.password));
  await vi.waitFor(() =>
    expect(app.said).toEqual([OFFLINE, 'An account with this email address already exists']),
  );
  expect([app.opened, credentials.get('accessToken')]).toEqual([[], '']);
});

test('the next start opens with the products that someone signed in for', async () => {
  app.dispatch(AppActions.deviceCategory('EARBUDS'));
  await app.dispatch(emailAuthAction(ada.email, ada.password));
  expect(await AppConfig.GetSelectedCategory()).toBe('EARBUDS');
});

const services = {
  Google: googleAuthAction,
  Twitter: twitterAuthAction,
  Facebook: facebookAuthAction,
  Apple: appleAuthAction,
};
type Service = keyof typeof services;

const sheet = () =>
  vi.waitFor(() => thePhone().dialogs.open[0] ?? Promise.reject(new Error('no sheet')));

async function choose(service: Service, type: LoginType, button: string) {
  const done = app.dispatch(services[service](type));
  (await sheet()).press(button);
  await done;
}

test.each(Object.keys(services) as Service[])('%s signs in and signs up', async (name) => {
  start('ios');
  app.dispatch(AppActions.deviceCategory('EARBUDS'));
  await choose(name, loginType.login, 'Lea Favre');
  const { account, local } = app.getState();
  expect([account.account_id, account.isThirdParty, account.email]).toEqual([
    lea.id,
    true,
    lea.email,
  ]);
  expect([local.profile.height, local.unit]).toEqual([66, 'IMPERIAL']);
  await app.dispatch(unauthorizedAction());

  // The next person is asked who they are, by Twitter too, and which products they have.
  await choose(name, loginType.register, 'Sam Keller');
  const isApple = name === 'Apple';
  expect(app.route()).toMatchObject({
    name: 'DeviceCategorySelection',
    params: { signUpCategory: isApple ? 'apple' : undefined },
  });
  expect(app.getState().cache.profile).toMatchObject({
    isThirdParty: true,
    firstName: isApple ? 'Sam' : '',
  });
});

test.each<[Service, LoginType, string, string[]]>([
  ['Google', loginType.login, 'Sam Keller', ['Invalid user or password']],
  [
    'Facebook',
    loginType.register,
    'Lea Favre',
    ['This email address is already used by another account'],
  ],
  ['Twitter', loginType.login, 'Fail', []],
  ['Google', loginType.login, 'Cancel', []],
])('%s to %s, "%s": says %j', async (name, type, button, said) => {
  await choose(name, type, button);
  await vi.waitFor(() => expect(app.said).toEqual(said));
  expect(app.opened).toEqual([]);
});

test.each([
  ['an account is deleted', loginType.login, () => app.dispatch(deleteAccountAction())],
  ['someone was refused', loginType.register, () => {}],
])('after %s, Twitter asks who it is now', async (_, type, then) => {
  start('ios');
  await choose('Twitter', type, 'Lea Favre');
  await then();
  await choose('Twitter', loginType.register, 'Sam Keller');
  expect(app.getState().account.email).toBe('sam@example.com');
});

test('after a missing answer, Twitter isn’t opened again on an iPhone', async () => {
  start('ios');
  service.faults.push({ path: '/accounts/token', answer: 503 });
  await choose('Twitter', loginType.login, 'Lea Favre');
  await app.dispatch(twitterAuthAction(loginType.login));
  expect(app.getState().account.account_id).toBe(lea.id);
});

test('a sheet that is answered after another sign-in changes nothing', async () => {
  const late = app.dispatch(googleAuthAction(loginType.login));
  const open = await sheet();
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  open.press('Lea Favre');
  await late;
  expect(app.getState().account.account_id).toBe(robin.id);
});
