import { fireEvent, screen } from '@testing-library/react';
import { expect, onTestFinished, test } from 'vitest';
import { ble } from '@/device/ble';
import { enterScene } from '../../sim/testing/scene';
import { serviceOfTheFile } from '../../sim/testing/service';
import { press } from './testing/fingers';
import { startApp } from './testing/startApp';

const service = await serviceOfTheFile();

const FAILED = 'Something went wrong';
const texts = () => document.body.textContent ?? '';

/** All lists of the service also hold what doesn't belong there: nothing, and records without a date. */
async function open(scene: string, shows?: string) {
  enterScene(service, scene, { os: 'android' });
  onTestFinished(async () => void (await ble.unPair('the test is over')));
  service.faults.push({ path: '/', method: 'GET', answer: 'odd', times: Infinity });
  await startApp(shows);
}

test('workouts and days that are none are left out, and the others are there', async () => {
  await open('dashel');
  const avatar = screen.getByTestId('avatar');
  fireEvent.mouseDown(avatar);
  fireEvent.mouseUp(avatar);
  await press(/^Mon 14 Dec 2026/);
  expect(texts()).toContain('avg.heart rate');
  expect(texts()).not.toContain(FAILED);
});

test('weigh-ins without a date are left out, and the others are there', async () => {
  await open('scale', 'DASHBOARD');
  await press('HISTORY');
  expect(screen.getAllByText('Weight').length).toBeGreaterThan(5);
  for (const next of ['DASHBOARD', 'BODY FAT 14.8 KG', 'GOAL', 'SETTINGS', 'DEVICE MANAGEMENT'])
    await press(next);
  expect(texts()).not.toContain(FAILED);
});
