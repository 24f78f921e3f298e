import { Blob } from 'node:buffer';
import { act, screen, within } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { appEvents } from '@/app/events/appEvents';
import { ble } from '@/device/ble';
import type { HostOS } from '@/platform/phonePort';
import { found, named, press } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { enterScene } from '../../../../sim/testing/scene';
import { serviceOfTheFile } from '../../../../sim/testing/service';

// The page's own one can't be read as bytes here.
vi.stubGlobal('Blob', Blob);
const service = await serviceOfTheFile();
afterEach(async () => void (await ble.unPair('the test is over')));

async function goTo(home: string): Promise<void> {
  await press('Connected devices');
  const row = screen
    .getAllByRole('radio', { hidden: true })
    .find((each) => each.textContent === home);
  await press(row as HTMLElement);
}

async function pressAt(device: string, button: string): Promise<void> {
  await found(device);
  const row = screen.getAllByLabelText(device).find(({ role }) => role === 'group');
  await press(within(row as HTMLElement).getByText(button));
}

/** Someone with two watches that are both offered firmware, and earbuds. */
async function startWithOffers(os: HostOS): Promise<void> {
  const { devices } = enterScene(service, 'several devices', { os });
  devices.get('Halvo 1264').change({ firmware: 'A1.7R1.2T1.0B4.4H1.1' });
  devices.get('Corvik4 3871').change({ firmware: 'X_V1.10.0_Y' });
  await startApp('Update available');
}

test.each<HostOS>(['android', 'ios'])(
  "a watch gets its firmware by its own page, also from the earbuds' settings, on %s",
  async (os) => {
    await startWithOffers(os);
    await goTo('Earphones');
    await press('SETTINGS', 'PAIRED DEVICES');
    await pressAt('Halvo 1264', 'UPDATE');
    await press('OK');
    await found('DOWNLOADING');
  },
);

test("earbuds get theirs by the phone's page, also from the watch's settings, and their home hears of it", async () => {
  const phone = enterScene(service, 'earbuds', { os: 'android' });
  await startApp(/^Oryne 1/);
  await goTo('Smartwatches');
  await press('SETTINGS', 'PAIRED DEVICES', 'UPDATE', 'OK');
  expect(phone.devices.link.otaPage).toMatch(/Oryne/);
  act(() => appEvents.emit('launchDeviceSearchEvent'));
  await found(/pair your Oryne again/);
});

test('the update of one device leaves the offers for the others', async () => {
  await startWithOffers('ios');
  await press('Update available', 'OK');
  await found(/SUCCESSFUL/);
  await press('OK');
  expect(named('Update available')).toBeUndefined();
  await press('SETTINGS', 'PAIRED DEVICES');
  await pressAt('Corvik4 3871', 'USE');
  await press('OK');
  await found('Update available');
  await goTo('Earphones');
  await found('Check for updates');
});
