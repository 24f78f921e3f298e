import { expect } from 'vitest';
import type { CalendarInfo } from '@/app/db/CalendarUtils';
import { flow, type World } from '../flow';

const plain = { lacks: /./, settings: { facebookAppId: '' } };
const NOT_IN_BUILD = /^This version of Rivanta was built without/;

const logOf = ({ phone }: World) =>
  [...phone.disk.files]
    .flatMap(([name, file]) => (name.includes('log_app') ? Buffer.from(file).toString() : []))
    .join();

flow(
  "a build without the host app's modules signs in, shows what the service holds, and says what it lacks",
  {
    scene: 'first start',
    ...plain,
    before: ({ phone }) => phone.disk.texts.set('logAppSwitch', 'on'),
  },
  async (world) => {
    const { app } = world;
    await app.press('I ALREADY HAVE AN ACCOUNT', 'Smartwatches and trackers');
    await app.type('Email', 'robin@example.com');
    await app.type('Password', 'Rivanta1');
    await app.press('OK');
    await app.until(() => app.figureOf('STEPS') > 0);
    await app.press('SETTINGS', 'PAIRED DEVICES', 'USE');
    await app.isTold(NOT_IN_BUILD);
    await expect.poll(() => logOf(world)).toContain('Push is off');
  },
);

flow(
  'such a build takes an avatar, and says that it cannot pair',
  { scene: 'first start', ...plain },
  async ({ app }) => {
    await app.press('checkbox', 'SIGN UP WITH YOUR EMAIL', 'Smartwatches and trackers', 'OK');
    await app.type('First name', 'Mia');
    await app.type('Last name', 'Lund');
    await app.press('OK', 'CHOOSE YOUR AVATAR', /CAMERA|PHOTO/, 'Portrait');
    await app.press('Next', 'Next', 'OK', 'OK', 'OK');
    await app.type('Email', 'mia@example.com');
    await app.type('Password', 'secret1');
    await app.press('OK', 'SKIP', 'SELECT YOUR DEVICE', 'Halvo');
    await app.isTold(NOT_IN_BUILD);
  },
);

const ofOurOwn = /^(Permission|Calendar|DatePattern|Bluetooth)Utils|^ScreenIdle/;

flow(
  "modules of our own read the phone's calendar and its order of dates, and open its settings",
  { scene: 'watch', lacks: ofOurOwn, before: ({ phone }) => phone.set({ locales: ['en-US'] }) },
  async ({ app, phone, os }) => {
    const calendar = phone.module<{ getCalendar: () => CalendarInfo[] }>('CalendarUtilsModule');
    const { memory } = phone.devices.inHand;
    await app.until(() => memory.calendar.length > 0);
    expect(memory.calendar).toEqual(calendar.getCalendar().slice(0, 20));
    const today = new Date().toLocaleDateString('en-US', { month: '2-digit', day: '2-digit' });
    await app.see(RegExp(`^Last sync ${today}`));

    phone.devices.link.setBluetooth(false);
    await app.press(/Bluetooth/i);
    if (os === 'ios') await app.until(() => phone.permissions.settingsAreOpen);
    else await app.press('On');
  },
);

flow(
  'a module of our own keeps the screen lit through an update',
  { scene: 'firmware offer', only: 'ios', lacks: ofOurOwn },
  async ({ app, phone }) => {
    const { staysLit } = phone.module<{ staysLit: () => boolean }>('ScreenIdleModule');
    await app.press('Update available', 'OK');
    await app.until(staysLit);
    await app.see('SUCCESSFUL');
    await app.until(() => !staysLit());
  },
);

flow(
  'a build without an id for Facebook says so',
  { scene: 'first start', ...plain },
  async ({ app }) => {
    await app.press('checkbox', /facebook/i);
    await app.isTold(NOT_IN_BUILD);
  },
);
