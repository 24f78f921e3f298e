import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { readScreen } from '@/app/navigation/laterScreen';
import { navigateAction, resetAction } from '@/app/navigation/navigationActions';
import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import type { RouteMap } from '@/app/navigation/RouteMap';
import type { ParamsOf, RootRoute, Route } from '@/app/navigation/routes';
import { AppActions } from '@/app/store/actions/AppActions';
import { i18n } from '@/i18n/i18n';
import type { HostOS } from '@/platform/phonePort';
import { press } from '@/screens/pairing/testing/showPage';
import { appWithoutScreens } from '@/services/account/testing/appWithoutScreens';
import { AlertProvider, OverlayHost } from '@/ui';
import { family } from '../../../sim/scenes/parts/households';
import { wifiOf } from '../../../sim/phone/modules/wifi';
import { answerFor } from '../../../sim/testing/answerFor';
import { enterScene } from '../../../sim/testing/scene';
import { startService } from '../../../sim/testing/service';
import { turned } from './goal/goalEntry';
import { IoTRouteConfig } from './IoTRouteConfig';

const ofSetup =
  /Wifi|^Manual|^Setup|^Input|^Scale(WeightGoal|Pairing|Permissions|Scan|DeviceConnect)/;
const Home = () => null;
const routes: RouteMap = {
  IoTMain: { screen: Home },
  ...Object.fromEntries(Object.entries(IoTRouteConfig).filter(([name]) => ofSetup.test(name))),
};
const Stack = createStackNavigator();

let service: Awaited<ReturnType<typeof startService>>;
beforeAll(async () => {
  service = await startService();
  for (const route of Object.values(routes)) await readScreen(route.screen);
});
afterAll(() => service.close());

async function start(scene: string, os: HostOS = 'android') {
  const phone = enterScene(service, scene, { os });
  const app = appWithoutScreens();
  await vi.waitFor(() => expect(app.persistor.getState().bootstrapped).toBe(true));
  const stack = createNavigationContainerRef();
  NavigationHelper.registerStackNavigator('App', routes, stack as never);
  render(
    <Provider store={app as never}>
      <OverlayHost>
        <AlertProvider>
          <NavigationContainer
            ref={stack}
            initialState={{ routes: [{ name: 'IoTMain', key: 'IoTMain' }] as never }}
          >
            <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
              {Object.entries(routes).map(([name, { screen }]) => (
                <Stack.Screen key={name} name={name} component={screen as ComponentType} />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </AlertProvider>
      </OverlayHost>
    </Provider>,
  );
  return {
    ...app,
    phone,
    scale: () => app.getState().iot.tarvel,
    back: () => act(() => stack.goBack()),
    begin: (name: RootRoute) => act(() => app.dispatch(resetAction(name))),
    pages: () => stack.getRootState()?.routes.map(({ name }) => name),
    open: <Name extends Route>(name: Name, params?: ParamsOf<Name>) =>
      act(() => app.dispatch(navigateAction(name, { params }))),
    isAt: (name: string) =>
      vi.waitFor(() => expect(stack.getRootState()?.routes.at(-1)?.name).toBe(name), 5000),
  };
}

const type = async (field: string, value: string) =>
  fireEvent.change((await screen.findAllByLabelText(field)).at(-1)!, { target: { value } });

test('a change of the network goes on being one after a failure, and pairs nothing', async () => {
  const app = await start('scale', 'ios');
  async function tryWith(key: string) {
    await type('Password', key);
    await press('OK');
    for (const next of ['ScalePairingHint', 'ScalePermissions']) {
      await app.isAt(next);
      await press('OK');
    }
    await press('Tarvel#00:55');
    await press('OK');
  }
  app.open('IOSWifiSetUp', { isFromSetting: true });
  await type('Wi-Fi network name', 'Atelier');
  await tryWith('wrong');
  await app.isAt('ScaleDeviceConnectFailed');
  await press('Try again');
  await press('OK');
  await app.isAt('IOSWifiSetUp');
  await tryWith('north-light');
  await screen.findByText('WiFi has been successfully updated');
  await press('OK');
  await app.isAt('IoTMain');
  expect(app.phone.scales.inHand.memory.ssid).toBe('Atelier');
  expect(app.scale().wifiInfo).toEqual({ ssid: 'Atelier', isModify: false });
  const sent = service.journal.map(({ method, path }) => `${method} ${path}`);
  expect(sent.filter((request) => /^POST.*devices$|to-delete/.test(request))).toEqual([]);
});

test('a change of the network ends with any way back, and with the choice of a role', async () => {
  const app = await start('scale');
  app.open('WifiSetupHome', { isFromSetting: true });
  expect(app.scale().wifiInfo.isModify).toBe(true);
  app.back();
  await vi.waitFor(() => expect(app.scale().wifiInfo.isModify).toBe(false));
  app.dispatch(AppActions.tarvelWifiInfo({ isModify: true }));
  app.open('SetupByRole');
  await press(i18n.t('setupRoleHint2'));
  await app.isAt('ScalePairingHint');
  expect(app.scale()).toMatchObject({
    wifiInfo: { isModify: false },
    userInfo: { isAdmin: true, chosenRole: 'member' },
  });
});

test.each([
  ['Quick setup', '5 GHz', undefined, 'Your current network is a 5GHz'],
  ['Manual configuration', '2.4 GHz', 'Atelier', 'Tarvel does not support 5GHz'],
  ['Manual configuration', 'unreadable', 'Atelier', undefined],
] as const)('%s with a Wi-Fi that is %s', async (way, connection, name, refusal) => {
  const app = await start('scale');
  app.phone.permissions.ask('location');
  wifiOf(app.phone).join(connection);
  app.open('WifiSetupHome');
  await press(way);
  await type('Password', 'north-light');
  if (name) await type('Wi-Fi network name', name);
  else await screen.findByText('Lindenweg 12 5G');
  await press('OK');
  if (refusal) {
    expect((await screen.findByRole('alertdialog')).textContent).toContain(refusal);
    await press('OK');
  }
  await app.isAt(refusal ? 'WifiSetupHome' : 'ScalePairingHint');
  expect(app.scale().wifiInfo.ssid).toBe(refusal ? '' : name);
});

test('a master goes on only with a firmware address, and only with Bluetooth', async () => {
  const app = await start('no scale yet');
  app.dispatch(AppActions.tarvelUserInfo({ chosenRole: 'master' }));
  service.faults.push({ path: '/firmwares/settings', answer: 'none', times: 1 });
  app.open('ScalePairingHint');
  await press('OK');
  await vi.waitFor(() => expect(app.said).toEqual([i18n.t('outLineAlert')]));
  await app.isAt('ScalePairingHint');
  await press('OK');
  await app.isAt('ScalePermissions');
  expect(app.phone.scales.link.handed.otaUrl).toMatch(/scales\/ota$/);
  app.phone.devices.link.setBluetooth(false);
  await press('OK');
  await screen.findByText(/^Bluetooth is off/);
  await press('OK');
  await app.isAt('ScalePermissions');
});

test('a phone that refuses once says so, or lets the search tell', async () => {
  const app = await start('scale');
  const refuseOnce = (module: string, operation: string) => {
    let isRefused = false;
    answerFor(module, {
      [operation]: () => {
        if (isRefused) return true;
        isRefused = true;
        throw new Error('not now');
      },
    });
  };
  refuseOnce('SmartHomePersonalProtocolModule', 'setPersonalInfo');
  refuseOnce('SmartHomeModule', 'isBluetoothOpen');
  app.open('SetupByRole');
  await press(i18n.t('setupRoleHint2'));
  await app.isAt('ScalePairingHint');
  await press('OK');
  await vi.waitFor(() => expect(app.said).toEqual([i18n.t('Failed')]));
  await press('OK');
  await app.isAt('ScalePermissions');
  await press('OK');
  await press('Tarvel#00:55');
});

test.each([
  [0, false],
  [5, true],
])(
  'failure %i of a change of the network: %s; closing leaves the scale',
  async (code, isModify) => {
    const app = await start('scale');
    app.dispatch(AppActions.tarvelWifiInfo({ isModify }));
    if (!isModify) app.begin('SetupByRole');
    app.open('ScaleDeviceConnectFailed', { type: code });
    await screen.findByRole('button', { name: 'Contact us' });
    expect(screen.queryAllByRole('button', { name: 'Try again' })).toHaveLength(code && 1);
    await press('Close');
    await app.isAt('IoTMain');
    expect(app.pages()).toEqual(['IoTMain']);
    expect(app.scale()).toMatchObject({
      deviceInfo: { macAddress: family.scale.macAddress },
      wifiInfo: { isModify: false },
      userInfo: { isAdmin: true },
    });
  },
);

test('a role waits for a gender, and for an alias that the service has taken', async () => {
  const app = await start('no scale yet');
  app.dispatch(AppActions.localProfile({ gender: 'UNSPECIFIED' }));
  app.open('SetupByRole');
  await press(i18n.t('setupRoleHint1'));
  await press('OK');
  await press('Gender, Unspecified');
  fireEvent.click(await screen.findByText('Female'));
  await screen.findByRole('button', { name: 'Gender, Female' });
  await press('OK');
  await app.isAt('SetupByRole');

  service.faults.push({ path: '/pseudonym', answer: 500 });
  await press(i18n.t('setupRoleHint1'));
  await type('Pseudonym', 'Mi 1');
  await press('Confirm');
  expect(app.said).toEqual([i18n.t('pseudoFormatErrorToast')]);
  await type('Pseudonym', 'MIRA');
  await press('Confirm');
  await vi.waitFor(() => expect([service.faults, app.getState().control.loading]).toEqual([[], 0]));
  await app.isAt('SetupByRole');
  await press(i18n.t('setupRoleHint1'));
  await press('Confirm');
  await app.isAt('WifiSetupHome');
  expect(app.scale()).toMatchObject({
    extraProfile: { pseudonym: 'MIRA' },
    userInfo: { chosenRole: 'master' },
  });
});

test('an invitation that was accepted still holds at the next press', async () => {
  const app = await start('no scale yet');
  app.dispatch(AppActions.tarvelExtraProfile({ pseudonym: 'MIRA' }));
  app.dispatch(AppActions.tarvelUserInfo({ isInvitedUser: true, invitationToken: 'A1B2' }));
  app.open('SetupByRole');
  for (let presses = 0; presses < 2; presses += 1) {
    await press(i18n.t('setupRoleHint2'));
    await app.isAt('ScalePairingHint');
    await vi.waitFor(() => expect(app.scale().userInfo.invitationToken).toBe(''));
    app.back();
  }
  expect(app.scale().userInfo.isInvitedUser).toBe(true);
});

test("a goal in pounds has the app and the scale's profile in pounds, once there is a network", async () => {
  const app = await start('no scale yet');
  app.open('ScaleWeightGoal');
  fireEvent.keyDown(await screen.findByLabelText('Units'), { key: 'ArrowDown' });
  app.phone.network.set('off');
  await press('OK');
  await vi.waitFor(() => expect(app.said).toEqual([i18n.t('outLineAlert')]));
  await app.isAt('ScaleWeightGoal');
  app.phone.network.set('on');
  await press('OK');
  await app.isAt('SetupByRole');
  const { unit, profile } = app.getState().local;
  expect([unit, profile.heightUnit, profile.weightUnit]).toEqual(Array(3).fill('IMPERIAL'));
});

test('another unit takes the goal and the measures along, there and back', () => {
  const entry = { goal: 700, weight: 80, height: 180, unit: 'METRIC' } as const;
  const inPounds = turned(entry, 70, 0, 'IMPERIAL');
  expect(inPounds).toEqual({ goal: 1543, weight: 176, height: 71, unit: 'IMPERIAL' });
  expect(turned(inPounds, 154, 3, 'METRIC')).toEqual(entry);
});
