import { act } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { credentials } from '@/app/store/credentials';
import { stateStore } from '@/app/store/stateStore';
import { closeAccountAction } from '@/services/account/closeAccountAction';
import { cacheProfileAction } from '@/services/account/profile/profileActions';
import { emailRegisterAction } from '@/services/account/signIn/emailRegisterAction';
import { unauthorizedAction } from '@/services/account/signOut';
import { pairDevice } from '@/services/pairing/pairDevice';
import type { ChosenPicture } from '@/platform/phonePort';
import { mira, robin, type Person } from '../../sim/scenes/parts/people';
import { area as pairing } from '../../sim/service/areas/pairing';
import { answerFor } from '../../sim/testing/answerFor';
import { thePhone } from '../../sim/testing/phone';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { press, settled } from './testing/fingers';
import { run, signIn } from './testing/operations';
import { startApp } from './testing/startApp';

type Someone = Pick<Person, 'email' | 'password'>;

const mia: Someone = { email: 'mia@example.com', password: 'secret1' };

const service = await serviceOfTheFile();

/** A week later the service refuses to renew the session. */
async function isSignedOut(): Promise<void> {
  service.production.renew(credentials.get('refreshToken'));
  vi.setSystemTime(Date.now() + 8 * 86_400_000);
  await act(() => request.get('/v2/accounts/whoami', { needToken: true }));
  await settled();
  expect(stateStore.getState().account.status).toBe('Unauthorized');
}

const isDeleted = () => run(closeAccountAction());
const signOut = () => run(unauthorizedAction());

const opened = () => [
  ...document.querySelectorAll('[role="dialog"], [role="alertdialog"], [role="menu"]'),
];

test.each<
  [string, scene: string, home: string, way: (string | RegExp)[], end?: () => Promise<void>]
>([
  ['a form', 'scale', 'HISTORY', ['HISTORY', 'Add a weigh-in']],
  ['a wheel over a form', 'scale', 'HISTORY', ['HISTORY', 'Add a weigh-in', /^Weight 78/]],
  ['a question', 'several devices', 'SETTINGS', ['SETTINGS', 'PAIRED DEVICES', 'USE']],
  ['a menu', 'watch', 'SETTINGS', ['SETTINGS', 'PROFILE', /^Gender/]],
  [
    'a form of an account that is deleted',
    'scale',
    'HISTORY',
    ['HISTORY', 'Add a weigh-in'],
    isDeleted,
  ],
])(
  '%s that was open when a session ended is not there for the next person',
  async (_, scene, home, way, end = isSignedOut) => {
    enterScene(service, scene);
    await startApp(home);
    await press(...way);
    expect(opened()).not.toEqual([]);
    await end();
    expect(opened()).toEqual([]);
    await signIn(mira);
    expect(opened()).toEqual([]);
  },
);

test('a watch that waited for a permission is not linked for the next person', async () => {
  const { devices, dialogs, permissions } = enterScene(service, 'several devices');
  await startApp();
  await press('SETTINGS', 'PAIRED DEVICES');
  permissions.setLocationServices(false);
  await press('USE');
  expect(dialogs.open).toHaveLength(1);
  await isSignedOut();
  await signIn(mira);
  permissions.setLocationServices(true);
  await act(async () => dialogs.open[0]?.press('OK'));
  await settled();
  expect([opened(), devices.linked?.name]).toEqual([[], undefined]);
});

test('a photo that was being chosen is not kept for the next person', async () => {
  enterScene(service, 'watch');
  await startApp();
  let choose = (_: ChosenPicture) => {};
  const chosen = new Promise<ChosenPicture>((resolve) => (choose = resolve));
  answerFor('Pictures', { choose: () => chosen });
  await press('SETTINGS', 'PROFILE', 'Change the picture', 'FROM LIBRARY');
  await isSignedOut();
  choose({ path: 'robin.jpg', width: 1, height: 1, mime: 'image/jpeg', data: 'AA==' });
  await settled();
  expect(stateStore.getState().cache.avatar).toBeNull();
});

test.each<
  [string, scene: string, home: string, Someone, () => Promise<unknown>, isKnown: () => boolean]
>([
  [
    'a watch that was paired',
    'watch',
    'SETTINGS',
    robin,
    async () => {
      thePhone().network.set('off');
      const watch = thePhone().devices.get('Tamsa B830');
      watch.answerConfirm('accept');
      const wanted = { device: watch.record, type: watch.productId, linkConfirm: true };
      await stateStore.dispatch(pairDevice(wanted, new AbortController().signal));
    },
    () =>
      !!service.production
        .of(pairing)
        .registered.get(robin.id)
        ?.some(({ deviceName }) => deviceName === 'Tamsa B830'),
  ],
  [
    'a name that was entered',
    'first start',
    'SIGN UP WITH YOUR EMAIL',
    mia,
    async () => {
      service.faults.push({ path: '/profile', answer: 503, times: 99, method: 'PUT' });
      stateStore.dispatch(AppActions.deviceCategory('EARBUDS'));
      stateStore.dispatch(
        cacheProfileAction({ firstName: 'Mia', lastName: 'Lund', dateOfBirth: [1990, 4, 2] }),
      );
      await stateStore.dispatch(emailRegisterAction(mia.email, mia.password));
    },
    () =>
      [...service.production.people.values()].some(({ profile }) => profile?.firstname === 'Mia'),
  ],
])(
  '%s without the service reaches it at the next sign-in, whoever came between',
  async (_, scene, home, person, enter, isKnown) => {
    enterScene(service, scene);
    await startApp(home);
    await act(enter);
    await settled();
    await signOut();
    service.faults.length = 0;
    thePhone().network.set('on');
    await signIn(mira);
    await signOut();
    expect(isKnown()).toBe(false);
    await signIn(person);
    expect(isKnown()).toBe(true);
  },
);
