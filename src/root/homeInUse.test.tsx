import { act } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { AppConfig } from '@/app/store/AppConfig';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { club } from '../../sim/scenes/parts/households';
import { thePhone } from '../../sim/testing/phone';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { found, named, press, settled, tap } from './testing/fingers';
import { pages } from './testing/operations';
import { endApp } from './testing/phones';
import { startApp } from './testing/startApp';

const service = await serviceOfTheFile();
afterEach(() => ble.unPair('the test is over'));

async function back(times = 1): Promise<void> {
  for (let time = 0; time < times; time += 1) {
    act(() => thePhone().emit('BackKey', 'press'));
    await settled();
  }
}

async function openInvitation(): Promise<void> {
  const link = 'rudiredadirerizevo://invitation?code=A1&product=tarvel';
  act(() => thePhone().emit('App', 'link', link));
  await found('You are invited to join Tarvel');
}

async function acceptInvitation(): Promise<void> {
  await openInvitation();
  await press('OK');
}

async function failToSetUp(): Promise<void> {
  thePhone().devices.pace = 0.01;
  thePhone().scales.link.mishap = 'disconnects';
  await press(i18n.t('setupRoleHint2'), 'OK', 'OK', /^Tarvel#/, 'OK');
  await found('TARVEL IS DISCONNECTED');
  await press('Close');
}

test.each<[string, string, string, () => Promise<void>]>([
  ['the back key', 'watch', 'Main', () => back(2)],
  ['SKIP', 'earbuds', 'OryneOTAMain', () => press('SKIP')],
  ['a set-up that fails', 'watch', 'Main', failToSetUp],
])('a look at a scale that ends with %s leaves the %s its home', async (_, scene, home, end) => {
  enterScene(service, scene, { os: 'android' });
  await startApp();
  await acceptInvitation();
  await end();
  expect(pages()).toEqual([home]);
  await endApp();
  await startApp();
  expect(pages()).toEqual([home]);
});

test('after a look at a scale the paired devices lead back to the watch, and can be deleted', async () => {
  enterScene(service, 'several devices', { os: 'android' });
  await startApp(/^Last sync/);
  await acceptInvitation();
  await back(2);
  await press('Halvo');
  await found('Oryne_4052');
  await press('DELETE');
  expect(named('Oryne_4052')).toBeUndefined();
  await back();
  expect(pages()).toEqual(['Main']);
});

async function pairWatch(): Promise<void> {
  await press('SETTINGS', 'DEVICE MANAGEMENT', 'Tarvel 0055', 'INSTALL A NEW DEVICE');
  await press('Virell+', 'OK', 'OK', 'OK');
}

async function joinScale(): Promise<void> {
  const phone = thePhone();
  const { macAddress } = club.scale;
  const scale = phone.scales.find(macAddress)!;
  scale.change({ users: scale.memory.users.slice(1) });
  await press('SETTINGS', 'PAIRED DEVICES', i18n.t('setYourDevice').join(' '), 'Tarvel');
  await press(i18n.t('setupRoleHint2'), 'OK', 'OK', `Tarvel#${macAddress.slice(12)}`);
  await tap('OK');
  await found('Step onto your Tarvel to measure your body weight and composition');
  await act(() => phone.scales.stepOn(78));
}

test.each([
  ['watch', 'scale', 'Main', pairWatch],
  ['scale', 'watch', 'IoTMain', joinScale],
])(
  'a %s that was set up from the home of a %s has the next start',
  async (_, scene, home, setUp) => {
    enterScene(service, scene, { os: 'android' }).devices.pace = 0.01;
    await startApp();
    await setUp();
    await found(/^successful pairing$/i);
    await endApp();
    await startApp();
    expect(pages()).toEqual([home]);
  },
);

test('who has no home yet gets that of the invitation, once it is taken', async () => {
  enterScene(service, 'first start', { os: 'android' });
  await startApp('SIGN UP WITH YOUR EMAIL');
  await openInvitation();
  await back();
  expect(await AppConfig.GetSelectedCategory()).toBeNull();
  await acceptInvitation();
  await found('SIGN UP WITH YOUR EMAIL');
  expect(await AppConfig.GetSelectedCategory()).toBe('IOT_DEVICES');
});

test("who left an invitation can set up a scale of one's own", async () => {
  enterScene(service, 'no scale yet', { os: 'android' });
  await startApp();
  await acceptInvitation();
  await back(2);
  await press('SETTINGS', 'DEVICE MANAGEMENT', 'Tarvel', 'INSTALL A NEW DEVICE', 'Tarvel');
  expect(named(i18n.t('setupRoleHint1'))).toBeDefined();
});

test('an invitation that is taken while the scales are being read stays', async () => {
  enterScene(service, 'no scale yet', { os: 'android' });
  await startApp();
  await press('SETTINGS', 'DEVICE MANAGEMENT', 'Tarvel', 'INSTALL A NEW DEVICE');
  const late = service.hold('/devices');
  await tap('Tarvel');
  await late.reached;
  await openInvitation();
  await tap('OK');
  await found(i18n.t('setupRoleHint2'));
  late.release();
  await settled();
  expect(named(i18n.t('setupRoleHint1'))).toBeUndefined();
});

test.each(['DASHBOARD', 'HISTORY', 'GOAL', 'SETTINGS'])(
  'the back key leaves the app on the tab %s of the scale',
  async (tab) => {
    const phone = enterScene(service, 'scale', { os: 'android' });
    await startApp();
    await press(tab);
    await back();
    expect(phone.state.appState).toBe('background');
  },
);
