// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { credentials } from '@/app/store/credentials';
import type { Phone } from '../../../sim/phone/Phone';
import { noel, robin } from '../../../sim/scenes/parts/people';
import { sceneNamed } from '../../../sim/scenes/Scene';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { authAction } from './authAction';
import { registerProfileAction } from './profile/registerProfileAction';
import { emailAuthAction } from './signIn/emailAuthAction';
import { emailRegisterAction } from './signIn/emailRegisterAction';
import { appWithoutScreens } from './testing/appWithoutScreens';

const service = await serviceOfTheFile();

async function startIn(scene: string, change: (phone: Phone) => void = () => {}) {
  const chosen = sceneNamed(scene);
  service.reset(chosen);
  const phone = newPhone({}, service.address);
  chosen.phone?.(phone);
  change(phone);
  const app = appWithoutScreens();
  await vi.waitFor(() => expect(app.persistor.getState().bootstrapped).toBe(true));
  await app.dispatch(authAction());
  app.end();
  return app;
}

test.each<[what: string, scene: string, change: (phone: Phone) => void, page: string]>([
  ['the first start', 'first start', () => {}, 'Register'],
  ['a watch', 'watch', () => {}, 'Main'],
  ['earbuds', 'earbuds', () => {}, 'OryneOTAMain'],
  ['a scale', 'scale', () => {}, 'IoTMain'],
  ['no network', 'offline', () => {}, 'Main'],
  ['a refused renewal', 'renewal refused', () => {}, 'Login'],
  [
    'refused nearby devices',
    'watch',
    ({ permissions, dialogs }) => {
      permissions.set('Nearby devices', 'denied');
      dialogs.show = async () => 0;
    },
    'Main',
  ],
  ['an unreadable record', 'watch', ({ disk }) => disk.texts.set('AppStorage', '{"id'), 'Main'],
  [
    'a category of no pages',
    'watch',
    ({ disk }) => disk.texts.set('DEVICE_CATEGORY_KEY', 'EBROLT'),
    'Main',
  ],
  ['an unreadable note', 'watch', ({ disk }) => disk.texts.set('apiVersion', '"v'), 'Main'],
  [
    'an unreadable state and no network',
    'offline',
    ({ disk }) => disk.texts.set('persist:root', '{"acc'),
    'Main',
  ],
  ['a session whose tokens are lost', 'watch', ({ disk }) => disk.secrets.clear(), 'Login'],
  [
    'a keychain that cannot be read',
    'watch',
    (phone) => {
      const { ask } = phone.port;
      phone.port.ask = (name, operation, args) => {
        if (name === 'Keychain' && operation === 'read') throw new Error('Could not decrypt');
        return ask(name, operation, args);
      };
    },
    'Login',
  ],
])('with %s the first page is right', async (_, scene, change, page) => {
  expect((await startIn(scene, change)).opened).toEqual([page]);
});

test.each([33, 31])('on Android API %i a message of the service can be seen', async (apiLevel) => {
  await startIn('watch', (phone) => phone.set({ apiLevel }));
  const { push } = thePhone();
  await vi.waitFor(() => {
    push.show('New watch faces');
    expect(push.notice).toBe('New watch faces');
  });
});

test.each<[until: string, account: object]>([
  ['the service had said whose session it is', {}],
  ['the settings were back', { account_id: robin.id }],
])(
  'a sign-in that ended with the app before %s is completed at the next start, by what the service has',
  async (_, left) => {
    const app = await startIn('watch', ({ disk }) => {
      disk.texts.set('persist:root', JSON.stringify({ account: JSON.stringify(left) }));
      const record = { id: robin.id, goals: { step: '12000' } };
      disk.texts.set('AppStorage', JSON.stringify(record));
    });
    await vi.waitFor(() => expect(app.getState().account.lacks).toEqual([]));
    expect(app.opened).toEqual(['Main']);
    const { account, local } = app.getState();
    expect([account.account_id, local.profile.firstName, local.goals.step]).toEqual([
      robin.id,
      'Robin',
      '10000',
    ]);
  },
);

test('earbuds whose stored state was lost open with their own home', async () => {
  const app = await startIn('earbuds', ({ disk }) => disk.texts.delete('persist:root'));
  await vi.waitFor(() => expect(app.opened).toEqual(['OryneOTAMain']));
});

test('nothing is left for the next person of someone whose tokens are lost', async () => {
  const app = await startIn('watch', ({ disk }) => disk.secrets.clear());
  expect(app.getState().local.deviceStorage).toHaveLength(1);
  await app.dispatch(emailAuthAction(noel.email, noel.password));
  expect(app.getState().account.account_id).toBe(noel.id);
  expect(app.getState().local.deviceStorage).toEqual([]);
});

test('a sign-up keeps what it entered on the phone of someone whose tokens are lost', async () => {
  const app = await startIn('watch', ({ disk }) => disk.secrets.clear());
  app.dispatch(AppActions.isNewUser(true));
  app.dispatch(AppActions.cacheProfile({ firstName: 'Mia', lastName: 'Lund', height: 158 }));
  await app.dispatch(emailRegisterAction('mia@example.com', 'secret'));
  await app.dispatch(registerProfileAction());
  const { account, local } = app.getState();
  const { profile } = service.production.people.get(account.account_id)!;
  expect(profile).toMatchObject({ firstname: 'Mia', height: 158 });
  expect(local.deviceStorage).toEqual([]);
});

test("a new installation doesn't take over the tokens that the keychain kept", async () => {
  const app = await startIn('watch', ({ disk }) => disk.texts.clear());
  expect([app.opened, credentials.get('accessToken')]).toEqual([['Register'], '']);
  await app.dispatch(authAction());
  expect(app.opened).toEqual(['Register', 'Register']);
});

test('a slow service holds the launch picture up for some seconds only', async () => {
  let isTooLong = false;
  const app = await startIn('renewal due', () => {
    const { reached } = service.hold('/accounts/token');
    // Unlike the clock, a timer that is set after the app's own stays behind it on a busy machine.
    void reached.then(() => setTimeout(() => (isTooLong = true), 5000));
  });
  expect([app.opened, isTooLong]).toEqual([['Main'], false]);
});
