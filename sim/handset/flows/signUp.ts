import { expect } from 'vitest';
import { flow } from '../flow';

flow(
  'someone signs up with a picture, and is still signed in at the next start',
  { scene: 'first start' },
  async ({ app, service }) => {
    await app.press('checkbox', 'SIGN UP WITH YOUR EMAIL', 'Smartwatches and trackers', 'OK');
    await app.type('First name', 'Mia');
    await app.type('Last name', 'Lund');
    await app.press('OK', 'CHOOSE YOUR AVATAR', 'FROM LIBRARY', 'Portrait');
    await app.press('Next', 'Next', 'OK', 'OK', 'OK');
    await app.type('Email', 'mia@example.com');
    await app.type('Password', 'secret1');
    await app.press('OK', 'SKIP');
    await app.see('SELECT YOUR DEVICE');
    const upload = await app.until(() =>
      service.journal.find(({ path, status }) => path.endsWith('/avatar') && status),
    );
    expect(upload.status).toBe(204);

    app.restart();
    // The home page first asks about the address, which isn't confirmed yet.
    await app.press('Yes', 'OK', 'SETTINGS');
    await app.see('PAIRED DEVICES');
  },
);

flow('someone signs up with Facebook', { scene: 'first start' }, async ({ app, phone }) => {
  await app.press('checkbox', /facebook/i, 'Sam Keller');
  await app.until(() => phone.disk.secrets.get('refreshToken'));
});
