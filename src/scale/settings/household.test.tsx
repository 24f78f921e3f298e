import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { resetAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { i18n } from '@/i18n/i18n';
import { found, named, press, tap } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { readPairedScales } from '@/scale/services/state/currentScale';
import type { Phone } from '../../../sim/phone/Phone';
import { club, family } from '../../../sim/scenes/parts/households';
import { mira, robin } from '../../../sim/scenes/parts/people';
import { area as scales } from '../../../sim/service/areas/scale';
import { enterScene } from '../../../sim/testing/scene';
import { serviceOfTheFile } from '../../../sim/testing/service';

const service = await serviceOfTheFile();

const current = () => stateStore.getState().iot.tarvel.deviceInfo;
const known = () => service.production.of(scales).scales;
const atService = () => known().get(family.scale.macAddress)!;

async function open(scene: string) {
  const phone = enterScene(service, scene);
  phone.devices.pace = 0.01;
  await startApp();
  return phone;
}

/** The others do this with phones of their own. */
function handOverTo(heir: string) {
  for (const member of atService().members) member.master = member.account === heir;
}
async function joinFamily(phone: Phone) {
  act(() => phone.emit('App', 'link', 'rudiredadirerizevo://invitation?code=A1B2&product=tarvel'));
  await press('OK', i18n.t('setupRoleHint2'), 'OK', 'OK', 'Tarvel#00:55');
  await tap('OK');
  await found('Step onto your Tarvel to measure your body weight and composition');
  await act(() => phone.scales.stepOn(61));
  await found('Successful pairing');
  await press('OK');
  act(() => void stateStore.dispatch(resetAction('IoTMain')));
  await press('SETTINGS');
}

test('who was invited knows the scale as its household does, and as its next master leaves it so', async () => {
  const phone = await open('no scale yet');
  stateStore.dispatch(AppActions.tarvelExtraProfile({ pseudonym: 'MIRA' }));
  stateStore.dispatch(AppActions.localUnit('IMPERIAL'));
  await joinFamily(phone);
  expect(current()).toMatchObject(family.scale);
  expect(phone.scales.inHand.memory.isMetric).toBe(true);
  await press('ADVANCED SETTINGS', 'Assign weigh-ins', 'USER RECOGNITION', 'OK');
  await found('Sucessful update');
  expect(phone.scales.inHand.memory.isMetric).toBe(true);
  await press('OK', 'Back');

  Object.assign(atService().info, { deviceName: 'Bathroom', city: 'Lausanne' });
  handOverTo(mira.id);
  await press('ABOUT', 'ADVANCED SETTINGS');
  await found('Weight, LB');
  await found('Confirmation sound');
  await press('DEVICE MANAGEMENT');
  await found('Bathroom');
  await found('Location: Lausanne');
  expect(atService().info.city).toBe('Lausanne');

  await press('WiFi configuration', 'Quick setup');
  fireEvent.change(await found('Password'), { target: { value: 'lime-blossom' } });
  await press('OK');
  await press('OK', 'OK', 'Tarvel#00:55', 'OK');
  await found(i18n.t('UpdateWiFiConfigSuccessful'));
  expect(phone.scales.inHand.memory.isMetric).toBe(true);
});

test.each<[string, () => void]>([
  ['has a user less', () => void atService().members.shift()],
  ['was reset', () => void known().delete(family.scale.macAddress)],
])('in place of a scale that %s the other one is there with its users', async (_, happens) => {
  await open('two scales');
  happens();
  await press('SETTINGS', 'DEVICE MANAGEMENT');
  await found('EV');
  expect(current().macAddress).toBe(club.scale.macAddress);
});

test('who handed a scale over on another phone is refused its unit once, and not offered it again', async () => {
  await open('scale');
  await press('SETTINGS', 'ADVANCED SETTINGS');
  await found('Weight, KG');
  handOverTo('resident-ANNA');
  await press('Weight, KG', 'LB');
  await found('Failed.');
  expect(named('Weight, KG')).toBeUndefined();
});

test('a name that was changed stays when the record that was asked for before comes late', async () => {
  await open('scale');
  await press('SETTINGS', 'DEVICE MANAGEMENT', 'Tarvel 0055', 'RENAME');
  const late = service.hold(`${robin.id}/devices`);
  const asked = stateStore.dispatch(readPairedScales());
  await late.reached;
  fireEvent.change(screen.getByDisplayValue('Tarvel 0055'), { target: { value: 'Bathroom' } });
  fireEvent.click(await found('Confirm'));
  await waitFor(() => expect(current().deviceName).toBe('Bathroom'));
  late.release();
  await act(() => asked);
  expect(current().deviceName).toBe('Bathroom');
});
