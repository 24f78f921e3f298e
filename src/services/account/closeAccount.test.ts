// @vitest-environment jsdom
import { beforeEach, expect, test } from 'vitest';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import { AppStorage } from '@/app/store/AppStorage';
import { credentials } from '@/app/store/credentials';
import { HealthProData } from '@/sync/today/HealthProData';
import { robin } from '../../../sim/scenes/parts/people';
import type { Fault } from '../../../sim/service/faults';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { closeAccountAction } from './closeAccountAction';
import { emailAuthAction } from './signIn/emailAuthAction';
import { unauthorizedAction } from './signOut';
import { appWithoutScreens } from './testing/appWithoutScreens';

const service = await serviceOfTheFile();
let app: ReturnType<typeof appWithoutScreens>;

beforeEach(async () => {
  service.reset();
  newPhone({}, service.address);
  app = appWithoutScreens();
  app.dispatch(AppActions.deviceCategory('WATCH'));
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  app.dispatch(AppActions.goals({ step: '12000' }));
  HealthProData.setData({ STEPS: 4000, CAL: 100, DISTANCE: 3, DURATION: 40 });
  return () => app.end();
});

test('a deleted account leaves nothing on the phone, and the first page is that of someone new', async () => {
  credentials.set('appleHealth', `${robin.id} {}`);
  expect(await app.dispatch(closeAccountAction())).toBeUndefined();
  expect(app.opened.at(-1)).toBe('Register');
  const { account, local } = app.getState();
  expect([account.account_id, local.goals.step, local.deviceCategory]).toEqual(['', '7000', '']);
  expect([credentials.get('accessToken'), credentials.get('password')]).toEqual(['', '']);
  expect([...thePhone().disk.secrets.values()].join()).not.toContain(robin.id);
  expect(await AppConfig.GetSelectedCategory()).toBeNull();
  expect(await AppStorage.getStorage()).not.toMatchObject({ email: robin.email });
  expect(HealthProData.getData().STEPS).toBe(0);
  expect(service.production.people.has(robin.id)).toBe(false);
});

const FAILED = 'Delete account failed';

test.each<[string, Fault['answer'][], (string | undefined)[]]>([
  ['whose deletion nobody answered is deleted at the next try', ['lost'], [FAILED, undefined]],
  ['that is unknown is deleted', [404], [undefined]],
  ['whose session is refused stays', [401, 401], [FAILED, FAILED]],
])('an account %s', async (_, faults, told) => {
  for (const answer of faults) service.faults.push({ path: robin.id, answer, method: 'DELETE' });
  for (const text of told) expect(await app.dispatch(closeAccountAction())).toBe(text);
  expect(app.getState().account.account_id).toBe(told.at(-1) ? robin.id : '');
});

const refuse = (answer: Fault['answer']) => () =>
  service.faults.push({ path: robin.id, answer, method: 'DELETE' });

test.each<[string, () => unknown, (() => unknown)?]>([
  ['the first try had no network', () => thePhone().network.set('off')],
  ['the service said that it failed', refuse(500)],
  ['the session was renewed since', refuse('none'), request.refreshToken],
  [
    'the session is renewed for it',
    refuse('none'),
    () => app.dispatch(AppActions.account({ expiresTime: 0 })),
  ],
])('a refused session is no deleted account where %s', async (_, hinder, then) => {
  hinder();
  expect(await app.dispatch(closeAccountAction())).toBe(FAILED);
  thePhone().network.set('on');
  await then?.();
  service.faults.push({ path: robin.id, answer: 401, method: 'DELETE' });
  expect(await app.dispatch(closeAccountAction())).toBe(FAILED);
  expect(app.getState().account.account_id).toBe(robin.id);
});

test('nor is one whose session ends with the request', async () => {
  service.production.renew(credentials.get('refreshToken'));
  app.dispatch(AppActions.account({ expiresTime: 0 }));
  expect(await app.dispatch(closeAccountAction())).toBe(FAILED);
  expect(app.opened.at(-1)).toBe('Login');
});

test('an account that the service keeps stays as it is', async () => {
  service.faults.push({ path: robin.id, answer: 500, times: 9 });
  expect(await app.dispatch(closeAccountAction())).toBe(FAILED);
  expect(app.getState().account.account_id).toBe(robin.id);
  expect(credentials.get('accessToken')).not.toBe('');
});

test("a sign-out takes the day's totals along", async () => {
  await app.dispatch(unauthorizedAction());
  expect(HealthProData.getData().STEPS).toBe(0);
});
