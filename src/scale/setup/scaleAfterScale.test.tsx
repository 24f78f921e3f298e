/*
 * Drives the whole app through what happens to an account that gets, swaps or leaves scales. The
 * helpers cover the way in parts: `open` starts a scene at the settings, `install` leads to the
 * choice of a role, `register` goes from there to the scale, and `stepOn` ends the pairing with a
 * weighing. The tests compare two sides: what the store holds as the current scale, and what the
 * simulated service has on record.
 */
import { act, fireEvent, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { i18n } from '@/i18n/i18n';
import { found, isOn, named, press, settled, tap } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import type { Phone } from '../../../sim/phone/Phone';
import { club, family, unboxed, type Household } from '../../../sim/scenes/parts/households';
import { robin } from '../../../sim/scenes/parts/people';
import { area as scales } from '../../../sim/service/areas/scale';
import { enterScene } from '../../../sim/testing/scene';
import { serviceOfTheFile } from '../../../sim/testing/service';

const service = await serviceOfTheFile();

const tarvel = () => stateStore.getState().iot.tarvel;
const current = () => tarvel().deviceInfo.macAddress;
const known = () => service.production.of(scales);
/**
 * In the order of the service's records, which matters because the tests compare the whole list
 * with `toEqual`.
 */
const atService = () =>
  known()
    .of(robin.id)
    .map(({ info }) => info.macAddress);

async function open(scene: string) {
  const phone = enterScene(service, scene);
  // Set before the app starts. A test that needs another pace sets it after `open`, as the one
  // about the reset does.
  phone.devices.pace = 0.01;
  await startApp();
  await press('SETTINGS');
  return phone;
}

/**
 * A long press. The button is let go only once the row reports itself selected, so the helper
 * depends on no fixed time.
 */
async function hold(name: string) {
  const element = await found(name);
  fireEvent.mouseDown(element);
  await waitFor(() => expect(element.getAttribute('aria-selected')).toBe('true'));
  fireEvent.mouseUp(element);
  await settled();
}

const install = () => press('INSTALL A NEW DEVICE', 'Tarvel');

/** From the choice of the role until the scale is at work. */
async function register(role: 'first' | 'joining', { scale }: Household) {
  // Only the first person on a scale names its Wi-Fi. Whoever joins skips that and goes straight
  // on to the pairing.
  await press(i18n.t(role === 'first' ? 'setupRoleHint1' : 'setupRoleHint2'));
  if (role === 'first') {
    await press('Quick setup');
    fireEvent.change(await found('Password'), { target: { value: 'lime-blossom' } });
    await press('OK');
  }
  // The first 12 characters are dropped: of an address written as AA:BB:CC:DD:EE:FF, EE:FF
  // remains.
  await press('OK', 'OK', `Tarvel#${scale.macAddress.slice(12)}`);
  await tap('OK');
}

async function stepOn(phone: Phone) {
  // The weight is given only after the app has asked for it, and the helper returns only when the
  // pairing is confirmed.
  await found('Step onto your Tarvel to measure your body weight and composition');
  await act(() => phone.scales.stepOn(78));
  await found('Successful pairing');
}

const goBack = async () => {
  fireEvent.keyDown(document, { key: 'Escape' });
  await settled();
};

test('a second scale whose set-up fails leaves the first current, and can be set up again or left', async () => {
  const phone = await open('scale');
  // Runs twice, and each time the first scale must be current at the start. The second run shows
  // that dissociating the half-installed scale left nothing in the way.
  const fail = async () => {
    await press('DEVICE MANAGEMENT', 'Tarvel 0055');
    await install();
    // Set anew for each failure. The third installation below leaves it out and goes through.
    phone.scales.link.mishap = 'disconnects';
    await register('first', unboxed);
    await found('TARVEL IS DISCONNECTED');
    await press('Close', 'SETTINGS');
    // Here the two sides differ: the service already lists both scales, while the store still
    // points to the first.
    expect(current()).toBe(family.scale.macAddress);
    expect(atService()).toEqual([family, unboxed].map(({ scale }) => scale.macAddress));
  };
  await fail();
  await press('DEVICE MANAGEMENT');
  // Selects the scale whose set-up failed. It can't be shared, but it can be dissociated, after
  // which 'Share' is back for the first.
  await hold(unboxed.scale.macAddress);
  expect(named('Share')).toBeUndefined();
  await press('Tarvel 4721', 'DISSOCIATE', 'OK');
  expect(atService()).toEqual([family.scale.macAddress]);
  await found('Share');

  await press('DEVICE MANAGEMENT');
  await fail();
  // This time the scale isn't dissociated beforehand: it is set up again while the service still
  // lists it.
  await press('DEVICE MANAGEMENT', 'Tarvel 0055');
  await install();
  await register('first', unboxed);
  await stepOn(phone);
  expect(current()).toBe(unboxed.scale.macAddress);
  expect(tarvel().userInfo).toMatchObject({ isAdmin: true, scaleRoleInfo: { userIndex: 1 } });
});

test('the role on the current scale and that on the next one never replace each other', async () => {
  const phone = await open('scale');
  const joined = phone.scales.find(club.scale.macAddress)!;
  joined.change({ users: joined.memory.users.slice(1) });
  const late = service.hold('/master');
  await press('DEVICE MANAGEMENT', 'Tarvel 0055');
  await install();
  await press(i18n.t('setupRoleHint2'));
  // The choice to join must not touch the role in the store, which still belongs to the current
  // scale. It turns false only when the pairing has made the club's scale the current one.
  expect(tarvel().userInfo.isAdmin).toBe(true);
  late.release();
  await press('Back');
  await register('joining', club);
  await stepOn(phone);
  expect(current()).toBe(club.scale.macAddress);
  expect(tarvel().userInfo.isAdmin).toBe(false);
});

test("the screens chosen for one scale are never another's", async () => {
  await open('two scales');
  // Makes robin the master of each scale and nobody else, by changing the members in the service's
  // own records.
  for (const { members } of known().scales.values())
    for (const member of members) member.master = member.account === robin.id;
  await press('DEVICE MANAGEMENT', 'Screens selection', 'Weather', 'OK', 'OK');
  await hold(club.scale.serialNumber!);
  // With the settings refused, the page can't take its state from the service. 'Weather' was
  // pressed for the other scale, and that press must not show here.
  service.faults.push({ path: '/settings', answer: 500 });
  await press('Screens selection');
  expect(isOn('Weather')).toBe(true);
});

test('after one of two scales was left, all that is offered is about the other', async () => {
  await open('two scales');
  const scale = known().scales.get(family.scale.macAddress)!;
  // Changed in the service's records and not in the store: only masters stay members of the scale
  // about to be left.
  scale.members = scale.members.filter(({ master }) => master);
  await press('DEVICE MANAGEMENT', 'Tarvel 0055', 'DISSOCIATE', 'ROBIN', 'OK');
  await press('Tarvel 0808');
  await install();
  await found(i18n.t('setupRoleHint1'));
});

test('a reset that ends after its page was left is noticed, and the back key leaves none', async () => {
  const phone = await open('two scales');
  phone.devices.pace = 1;
  await press('DEVICE MANAGEMENT', 'Tarvel 0055', 'RESET', 'OK');
  // The answer to the reset comes only after the back key was pressed twice and the hint closed.
  // 'Tarvel 0055' must vanish from the list even so.
  const late = service.hold('/reset');
  await tap('OK');
  await late.reached;
  await goBack();
  await found(/^Once the screen is turned on/);
  await press('Close');
  await goBack();
  late.release();
  await settled();
  await found('Tarvel 0808');
  expect(named('Tarvel 0055')).toBeUndefined();
});

test('an invitation that the service refused once is accepted when the person tries again', async () => {
  const phone = await open('no scale yet');
  // `register` has no step that enters an alias, so one has to be in the store beforehand.
  stateStore.dispatch(AppActions.tarvelExtraProfile({ pseudonym: 'MIRA' }));
  act(() => phone.emit('App', 'link', 'rudiredadirerizevo://invitation?code=A1B2&product=tarvel'));
  await press('OK');
  // The path fails twice, yet the single press on 'Try again' below has to be enough.
  service.faults.push({ path: '/invitations/A1B2', answer: 500, times: 2 });
  await register('joining', family);
  await press('Try again', 'OK', `Tarvel#${family.scale.macAddress.slice(12)}`);
  await tap('OK');
  await stepOn(phone);
  expect(current()).toBe(family.scale.macAddress);
});
