import { expect } from 'vitest';
import { endOtaPage } from '../../phone/otaPage';
import { area as pairing } from '../../service/areas/pairing';
import { flow } from '../flow';

flow(
  "the equaliser is heard, and the phone's own update ends with a new pairing",
  { scene: 'earbuds', only: 'android' },
  async ({ app, phone, service }) => {
    const { sound, link } = phone.devices;
    await app.see(/^Oryne 1/);
    await app.until(() => sound.isOn);
    await app.drag('910 Hz', { y: -400 });
    await app.until(() => sound.levels[2] === 1);

    await app.press(/^Oryne 1/, 'OK');
    await app.until(() => link.otaPage);
    await endOtaPage(phone, true);
    await app.see(/pair your Oryne again/);
    await app.press('OK');
    await app.see('Take both earbuds out of the case');
    const { installed } = service.production.of(pairing);
    await expect
      .poll(() => [...installed.values()])
      .toEqual([[{ item: 'PixArt', version: '1.0.5' }]]);
  },
);

flow(
  'a guide opens, and both earbuds are updated',
  { scene: 'earbuds', only: 'ios' },
  async ({ app, phone }) => {
    phone.devices.pace = 0.05;
    await app.press('Charge', 'BACK', 'Check for updates', 'OK');
    phone.devices.link.setBluetooth(false);
    await app.press('Next');
    await app.see('Try again');
    phone.devices.link.setBluetooth(true);
    await app.press('Try again', 'Oryne_1BLEL_5C12', 'OK');
    await app.see('Connect the right earbud to your phone');
    await app.press('Next', 'Oryne_1BLER_5C13', 'OK');
    await app.see("You're all set!");
    await expect
      .poll(() => [...phone.disk.files.keys()].filter((name) => name.endsWith('.zip')))
      .toEqual([]);
  },
);
