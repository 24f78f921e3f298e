// @vitest-environment jsdom
import { beforeEach, expect, test } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import { AppStorage } from '@/app/store/AppStorage';
import { credentials } from '@/app/store/credentials';
import { HealthProData } from '@/sync/today/HealthProData';
import { robin } from '../../../sim/scenes/parts/people';
import { newPhone } from '../../../sim/testing/phone';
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
  expect(await app.dispatch(closeAccountAction())).toBeUndefined();
  expect(app.opened.at(-1)).toBe('Register');
  const { account, local } = app.getState();
  expect([account.account_id, local.goals.step, local.deviceCategory]).toEqual(['', '7000', '']);
  expect([credentials.get('accessToken'), credentials.get('password')]).toEqual(['', '']);
  expect(await AppConfig.GetSelectedCategory()).toBeNull();
  expect(await AppStorage.getStorage()).not.toMatchObject({ email: robin.email });
  expect(HealthProData.getData().STEPS).toBe(0);
  expect(service.production.people.has(robin.id)).toBe(false);
});

test('an account that the service keeps stays as it is', async () => {
  service.faults.push({ path: robin.id, answer: 500, times: 9 });
  expect(await app.dispatch(closeAccountAction())).toBe('Delete account failed');
  expect(app.getState().account.account_id).toBe(robin.id);
  expect(credentials.get('accessToken')).not.toBe('');
});

test("a sign-out takes the day's totals along", async () => {
  await app.dispatch(unauthorizedAction());
  expect(HealthProData.getData().STEPS).toBe(0);
});
