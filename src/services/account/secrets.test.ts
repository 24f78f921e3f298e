// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { FileLogger } from '@/app/log/FileLogger';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import { SmartHomeDeviceType } from '@/app/config/scaleLink';
import { SmartHome } from '@/scale/services/link/SmartHome';
import { acceptInvitationAction, inviteUserAction } from '@/scale/services/state/invitations';
import { storeTarvelUserInfo, storeTarvelWifiInfo } from '@/scale/services/state/writers';
import { prepareLink } from '@/scale/setup/registration/prepareLink';
import { Registration } from '@/scale/setup/registration/Registration';
import { home } from '../../../sim/devices/scale/networks';
import { unboxed } from '../../../sim/scenes/parts/households';
import { mira, robin } from '../../../sim/scenes/parts/people';
import {
  socialAccounts,
  socialToken,
  type SocialService,
} from '../../../sim/scenes/parts/socialAccounts';
import { atRest } from '../../../sim/testing/atRest';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { migrationCode } from './migration/migrationRequests';
import { changePassword } from './profile/changePassword';
import { registerProfileAction } from './profile/registerProfileAction';
import { appleAuthAction } from './signIn/appleAuthAction';
import { emailAuthAction } from './signIn/emailAuthAction';
import { emailRegisterAction } from './signIn/emailRegisterAction';
import { facebookAuthAction } from './signIn/facebookAuthAction';
import { googleAuthAction } from './signIn/googleAuthAction';
import { loginType } from './signIn/loginType';
import { twitterAuthAction } from './signIn/twitterAuthAction';
import { unauthorizedAction } from './signOut';
import { storeNewTokenFromWebView } from './storeNewTokenFromWebView';
import { appWithoutScreens } from './testing/appWithoutScreens';

const service = await serviceOfTheFile();

test('tokens, passwords and codes lie in the keychain and nowhere else', async () => {
  const { disk, push, dialogs } = newPhone({ os: 'ios' }, service.address);
  const app = appWithoutScreens();
  await FileLogger.setEnable(true);
  await AppConfig.setEnableFileLog(true);

  const secrets = new Set([push.token]);
  const put = disk.secrets.set.bind(disk.secrets);
  disk.secrets.set = (name, text) => {
    if (text && name !== 'accountId') secrets.add(text);
    return put(name, text);
  };

  const signUps = { google: googleAuthAction, twitter: twitterAuthAction, apple: appleAuthAction };
  for (const [name, signUp] of Object.entries({ ...signUps, facebook: facebookAuthAction })) {
    const done = app.dispatch(signUp(loginType.login));
    (await vi.waitFor(() => dialogs.open[0] ?? Promise.reject(new Error('none')))).press(
      'Lea Favre',
    );
    await done;
    secrets.add(socialToken(name as SocialService, socialAccounts[0]!));
    secrets.add((await migrationCode())!);
    await app.dispatch(unauthorizedAction());
  }
  await app.dispatch(emailRegisterAction('mia@example.com', 'Mias-first'));
  await app.dispatch(registerProfileAction());
  await app.dispatch(changePassword('Mias-second', () => secrets.add('Mias-second')));
  await app.dispatch(unauthorizedAction());
  await app.dispatch(emailAuthAction('mia@example.com', 'Mias-wrong'));
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  app.dispatch(storeNewTokenFromWebView(service.production.signIn(robin.id)));
  app.dispatch(AppActions.account({ expiresTime: -1 }));
  await migrationCode();
  await app.persistor.flush();
  await atRest(100);

  expect(secrets.size).toBeGreaterThan(20);
  expect([...secrets]).toEqual(expect.arrayContaining(['Mias-first', 'Mias-second']));
  const files = [...disk.files].map(([name, bytes]) => [name, new TextDecoder().decode(bytes)]);
  expect(JSON.stringify(files)).toContain('accounts/whoami');
  expect(JSON.stringify(files)).toContain('twitter login result');
  const places = {
    texts: JSON.stringify([...thePhone().disk.texts]),
    files: JSON.stringify(files),
    addresses: JSON.stringify(service.journal.map(({ path }) => decodeURIComponent(path))),
    state: JSON.stringify(app.getState()),
  };
  const found = Object.entries(places).flatMap(([place, text]) =>
    [...secrets, 'Mias-wrong']
      .filter((secret) => text.includes(secret))
      .map((secret) => [place, secret]),
  );
  expect(found).toEqual([]);
});

test("a scale's set-up leaves its keys, the network's and an invitation in the keychain alone", async () => {
  const { disk, scales, permissions } = newPhone({}, service.address);
  permissions.ask('BLUETOOTH_SCAN');
  const app = appWithoutScreens();
  await FileLogger.setEnable(true);
  await AppConfig.setEnableFileLog(true);
  await app.dispatch(emailAuthAction(mira.email, mira.password));

  app.dispatch(storeTarvelUserInfo({ chosenRole: 'master' }));
  app.dispatch(storeTarvelWifiInfo({ ssid: home.SSID, password: home.key }));
  await SmartHome.init(SmartHomeDeviceType.Tarvel);
  await app.dispatch(prepareLink);
  const ended = vi.fn();
  const visit = new Registration(app.dispatch, app.getState, ended);
  visit.open();
  visit.confirm(scales.find(unboxed.scale.macAddress)!.record);
  await vi.waitFor(() => expect(scales.link.visit).toBeDefined());
  await scales.stepOn(61);
  await vi.waitFor(() => expect(ended).toHaveBeenCalledWith('done'));
  const token = await app.dispatch(inviteUserAction());
  app.dispatch(storeTarvelUserInfo({ isInvitedUser: true, invitationToken: token }));
  await app.dispatch(acceptInvitationAction());
  await app.persistor.flush();
  await atRest(100);

  const { userKey, secretKey } = app.getState().iot.tarvel.userInfo.scaleRoleInfo;
  // The simulated scale keeps its memory among the phone's files.
  const files = [...disk.files].filter(([name]) => !name.startsWith('scale '));
  const written = files.map(([, bytes]) => new TextDecoder().decode(bytes));
  const inTheClear = JSON.stringify([written, [...disk.texts]]);
  expect(inTheClear).toContain('users/me');
  for (const secret of [home.key, userKey, secretKey, token]) {
    expect([...disk.secrets.values()].join()).toContain(secret);
    expect(inTheClear).not.toContain(secret);
  }
  expect(JSON.stringify(app.getState())).not.toContain(home.key);
});
