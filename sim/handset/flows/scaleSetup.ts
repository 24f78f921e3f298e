import { setTimeout as pause } from 'node:timers/promises';
import { expect } from 'vitest';
import { State } from '@/app/config/watchLink';
import { home } from '../../devices/scale/networks';
import { mira } from '../../scenes/parts/people';
import { area as weighIns } from '../../service/areas/weighIns';
import { flow, type World } from '../flow';

flow(
  'the first user sets a scale up, and their weigh-in is at the service',
  { scene: 'first start' },
  async ({ app, phone, service, os }) => {
    await app.press('SKIP', 'Smart devices', 'Tarvel');
    await app.type('Email', mira.email);
    await app.type('Password', mira.password);
    await app.press('OK', 'I’m the first person to set up this scale');
    await app.type('Pseudonym', 'MIRA');
    await app.press('Confirm');
    if (os === 'android') await app.press('Select Wi-Fi network', home.SSID);
    await app.type('Enter the network key', home.key);
    await app.press('OK');
    await app.see(/^Ensure your scale/);
    await app.press('OK');
    await app.see(/^Enable Bluetooth/);
    await app.press('OK', 'Tarvel#47:21', 'OK');
    await app.see(/^Step onto your Tarvel/);
    void phone.scales.stepOn(61.3);
    await app.see('Successful pairing');
    await app.press('OK', 'Generate a QR code to invite users', 'Next');
    await app.see('QR code of the invitation');
    expect(service.production.of(weighIns).of(mira.id)).toMatchObject([{ weight: 61.3 }]);
  },
);

const link = 'rudiredadirerizevo://invitation?code=A1B2&product=tarvel';
const startWith = ({ phone }: World) =>
  phone.module<{ startWith: (link: string) => void }>('App').startWith(link);
const invited = { before: startWith };

flow(
  'an invitation starts the app of somebody who is signed in',
  { scene: 'no scale yet', ...invited },
  async ({ app }) => {
    await app.see('You are invited to join Tarvel');
    // Longer than the dashboard below waits with its offer of an export, which must not cover the page.
    await pause(1500);
    await app.press('OK');
    await app.see('I’m joining a scale that’s already set up');
    expect(app.shows('I’m the first person to set up this scale')).toBe(false);
  },
);

flow(
  'the list of scales holds no watch, though a lost one is reached for',
  { scene: 'watch away', ...invited },
  async ({ app, phone }) => {
    await app.see('You are invited to join Tarvel');
    await app.press('OK', 'I’m joining a scale that’s already set up', 'OK', 'OK', /^Tarvel#47/);
    const found = () => app.texts().filter((text) => text.startsWith('Tarvel#')).length;
    await app.until(() => found() === 3);
    phone.devices.pace = 0.05;
    const { link } = phone.devices;
    for (const state of [State.CONNECTING, State.DISCONNECTED, State.CONNECTING])
      await app.until(() => link.state === state, state);
    await app.settle();
    expect(found()).toBe(3);
  },
);

flow(
  'an invitation is obeyed each time that it is pressed, and not when the phone brings the app back',
  { scene: 'no scale yet', ...invited },
  async (world) => {
    const { app } = world;
    const invitation = 'You are invited to join Tarvel';
    await app.see(invitation);
    startWith(world);
    app.restart();
    await app.see(invitation);
    app.restart();
    await app.see(/^(DASHBOARD|Allow Quillmor)/);
    await pause(1000);
    expect(app.shows(invitation)).toBe(false);
    app.handset.emit('url', { url: link });
    await app.see(invitation);
  },
);
