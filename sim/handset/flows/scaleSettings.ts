import { expect } from 'vitest';
import type { HealthPlatforms } from '../../phone/modules/healthProvider';
import { appleHealthOf } from '../../phone/modules/healthKit';
import { family } from '../../scenes/parts/households';
import { area as scales } from '../../service/areas/scale';
import { flow } from '../flow';

flow("each of the scale's seven settings opens", { scene: 'scale' }, async ({ app, service }) => {
  const scale = service.production.of(scales).scales.get(family.scale.macAddress)!;
  await app.see(/^Weight \d/);
  await app.press('SETTINGS', 'PROFILE');
  await app.see(/^Height/);

  await app.press('DEVICE MANAGEMENT');
  await app.see('AN');
  await app.press(scale.info.deviceName!, 'RENAME');
  await app.type('RENAME', 'Bathroom ');
  await app.press('Confirm');
  await app.until(() => scale.info.deviceName === 'Bathroom');
  await app.press('Back');

  await app.press('ADVANCED SETTINGS', 'Assign weigh-ins', '81.1 Kg', 'OK');
  await app.until(() => scale.unknown.length === 4);
  await app.press('Back');

  await app.press('TUTORIAL', 'Next page', 'Next page', 'Next page', 'Next page');
  await app.see('HOW TO RETRIEVE UNKNOWN MEASUREMENTS?');
  await app.press('Back');

  await app.press('HELP');
  await app.see('FAQ');

  scale.newestFirmware = 20;
  await app.press('ABOUT', 'CHECK FOR UPDATES');
  await app.see('Firmware version 1.20.0');
  await app.press('OK', 'LOG OUT', 'OK');
  await app.until(() => !app.shows('DASHBOARD'));
});

flow(
  'Google Fit is looked for, and gets the newest weigh-in',
  { scene: 'scale', only: 'android' },
  async ({ app, phone }) => {
    const links = phone.module<{ install: (app: string, on: boolean) => void }>('Links');
    const { platforms } = phone.module<{ platforms: () => HealthPlatforms }>(
      'HealthProviderModule',
    );
    links.install('googleFit', false);
    await app.see(/^Weight \d/);
    await app.press('SETTINGS', 'ADVANCED SETTINGS', 'Sync to Google Fit', 'OK');
    await app.isTold('You need to install Google Fit before use');

    links.install('googleFit', true);
    await app.press('Sync to Google Fit', 'OK', 'Allow');
    await app.isTold('SUCCESSFUL');
    await app.press('DASHBOARD');
    await app.until(() => platforms().weighIns.length > 0);
    expect(platforms().weighIns).toMatchObject([{ weight: expect.any(Number) }]);
  },
);

flow('weigh-ins reach Apple Health', { scene: 'scale', only: 'ios' }, async ({ app, phone }) => {
  await app.until(() => appleHealthOf(phone).entries().length > 100);
});
