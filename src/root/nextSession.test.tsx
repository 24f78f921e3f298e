import { act, screen, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { SleepState } from '@/app/config/SleepState';
import { SportEventType } from '@/app/config/workouts';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { emailAuthAction } from '@/services/account/signIn/emailAuthAction';
import type { Device } from '../../sim/devices/Device';
import { jonas, mira } from '../../sim/scenes/parts/people';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { press, settled } from './testing/fingers';
import { startApp } from './testing/startApp';

const service = await serviceOfTheFile();

const HOUR = 3_600_000;

/** A walk, a workout, and a nap before them. */
function use(watch: Device): void {
  const ago = (hours: number) => new Date(Date.now() - hours * HOUR).toISOString();
  watch.walk(700);
  watch.workOut(SportEventType.Cycling);
  watch.measured({
    sleep: [
      { date: ago(4), state: SleepState.START },
      { date: ago(3), state: SleepState.DEEP_SLEEP },
      { date: ago(2), state: SleepState.END },
    ],
  });
}

test.each([
  ['values for the home page', `${mira.id}/data/of-month`],
  ['upload of a night', `/sleep/${mira.id}/data/last`],
  ['upload of a workout', '/production/v1/sport'],
])('the first sync of a session waits for no %s of the one before', async (_, path) => {
  const { devices } = enterScene(service, 'halvo');
  await startApp();
  const { reached } = service.hold(path);
  use(devices.inHand);
  void ble.refreshHome({ deviceType: 'halvo' });
  await reached;
  await press('SETTINGS', 'LOG OUT', 'OK');
  await act(() => stateStore.dispatch(emailAuthAction(jonas.email, jonas.password)));
  const watch = devices.get('Halvo 1264');
  use(watch);
  service.journal.length = 0;
  await press('SETTINGS', 'PAIRED DEVICES');
  await press(within(await screen.findByRole('group', { name: watch.name })).getByText('USE'));
  await settled();
  const told = service.journal.filter(({ method }) => method === 'POST').map((sent) => sent.path);
  for (const path of [`v2/tracking/step/${jonas.id}/data`, `v2/sleep/${jonas.id}/data`, 'v1/sport'])
    expect(told).toContain(`/production/${path}`);
});
