import { act } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { request } from '@/app/net/request';
import { credentials } from '@/app/store/credentials';
import { stateStore } from '@/app/store/stateStore';
import { closeAccountAction } from '@/services/account/closeAccountAction';
import { emailAuthAction } from '@/services/account/signIn/emailAuthAction';
import type { ChosenPicture } from '@/platform/phonePort';
import { mira } from '../../sim/scenes/parts/people';
import { answerFor } from '../../sim/testing/answerFor';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { press, settled } from './testing/fingers';
import { startApp } from './testing/startApp';

const service = await serviceOfTheFile();

/** A week later the service refuses to renew the session. */
async function isSignedOut(): Promise<void> {
  service.production.renew(credentials.get('refreshToken'));
  vi.setSystemTime(Date.now() + 8 * 86_400_000);
  await act(() => request.get('/v2/accounts/whoami', { needToken: true }));
  await settled();
  expect(stateStore.getState().account.status).toBe('Unauthorized');
}

async function isDeleted(): Promise<void> {
  await act(() => stateStore.dispatch(closeAccountAction()));
  await settled();
}

async function miraSignsIn(): Promise<void> {
  await act(() => stateStore.dispatch(emailAuthAction(mira.email, mira.password)));
  await settled();
}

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
    await miraSignsIn();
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
  await miraSignsIn();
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
