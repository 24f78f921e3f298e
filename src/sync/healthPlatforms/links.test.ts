import { beforeEach, expect, test, vi } from 'vitest';
import { AppDatabase } from '@/app/db/AppDatabase';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import { createAppStore, type AppStore } from '@/app/store/createAppStore';
import { takeOver } from '@/app/store/olderVersion';
import { accountStart } from '@/app/store/slices/account';
import type { AccountState } from '@/app/store/types/account';
import { storeSetting } from '@/device/storeSetting';
import { prepareDatabase } from '@/platform/storage/sqlite';
import type { HealthPlatforms } from '../../../sim/phone/modules/healthProvider';
import { answerFor } from '../../../sim/testing/answerFor';
import { thePhone } from '../../../sim/testing/phone';
import { endLinksOf, googleFitProvider, stravaProvider, uploadActivity } from './links';

let store: AppStore;
const signIn = (account_id: string) => store.dispatch(AppActions.account({ account_id }));

beforeEach(async () => {
  await prepareDatabase();
  AppDatabase.open();
  ({ store } = createAppStore());
  signIn('robin');
});

const links = () => store.getState().cache.settings.linkActivityTrackers;

/** Turns the switch as the page does, and answers the platform's own page. */
async function turn(on: boolean, answer?: string) {
  storeSetting('linkActivityTrackers', { strava: on });
  const change = on ? stravaProvider.doLogin() : stravaProvider.doLogout();
  expect(store.getState().control.loading).toBe(1);
  if (answer) {
    await vi.waitFor(() => expect(thePhone().dialogs.open).toHaveLength(1));
    thePhone().dialogs.open[0]?.press(answer);
  }
  await change;
  expect(store.getState().control.loading).toBe(0);
}

test('the switch ends where the platform is', async () => {
  await turn(true, 'Refuse');
  expect(links().strava).toBe(false);
  await turn(true, 'Fail');
  expect(links().strava).toBe(false);
  await turn(true, 'Allow');
  expect(links()).toEqual({ strava: true, googleFit: false });

  const { setReception } = thePhone().module('HealthProviderModule');
  setReception?.('fail' as never);
  await turn(false);
  expect(links().strava).toBe(true);
  setReception?.('accept' as never);
  await turn(false);
  expect(links().strava).toBe(false);
});

test('the page opens with what is linked, and a platform that says nothing changes nothing', async () => {
  answerFor('HealthProviderModule', { isLoginStrava: () => true, isLoginGoogleFit: () => false });
  storeSetting('linkActivityTrackers', { googleFit: true });
  await Promise.all([stravaProvider.init(), googleFitProvider.init()]);
  expect(links()).toEqual({ strava: true, googleFit: false });

  const fail = () => Promise.reject(new Error('out of order'));
  answerFor('HealthProviderModule', { isLoginStrava: fail, logoutStrava: fail });
  await stravaProvider.init();
  await turn(false);
  expect(links().strava).toBe(true);
});

test('a link that an older version made belongs to whoever used that last', async () => {
  answerFor('HealthProviderModule', { isLoginStrava: () => true, isLoginGoogleFit: () => false });
  await AppStorage.setID('robin');
  await takeOver({ account: { ...accountStart(), settingsRestored: false } as AccountState });
  for (const account of ['ada', 'robin']) {
    signIn(account);
    await stravaProvider.init();
    expect(links().strava).toBe(account === 'robin');
  }
});

test('a link counts for the account that made it, until another links or the account is deleted', async () => {
  const { platforms } = thePhone().module<{ platforms: () => HealthPlatforms }>(
    'HealthProviderModule',
  );
  const isTaken = () => uploadActivity([{ sportType: 1 }], 'Halvo');
  await turn(true, 'Allow');
  expect(await isTaken()).toBe(true);

  signIn('ada');
  await stravaProvider.init();
  expect([links().strava, await isTaken()]).toEqual([false, false]);
  signIn('robin');
  await stravaProvider.init();
  expect([links().strava, await isTaken()]).toEqual([true, true]);

  // The phone holds one sign-in: without the end of Robin's, Strava would ask Ada for nothing.
  signIn('ada');
  await turn(true, 'Allow');
  expect(await isTaken()).toBe(true);
  signIn('robin');
  expect(await isTaken()).toBe(false);

  endLinksOf('ada');
  await vi.waitFor(() => expect(platforms().strava).toBe(false));
});
