import { flow } from '../flow';

flow(
  'the watch rings the phone and stops it, each time',
  { scene: 'watch' },
  async ({ app, phone }) => {
    const watch = phone.devices.get('Corvik3 0417');
    const { rings } = phone.module<{ rings: () => boolean }>('Alarm');
    await app.see(/^Last sync .* at /);
    for (let times = 0; times < 2; times += 1) {
      watch.findPhone(true);
      await app.until(rings);
      watch.findPhone(false);
      await app.until(() => !rings());
    }
  },
);

flow('a service out of reach is told', { scene: 'watch' }, async ({ app, service }) => {
  await app.see(/^Last sync .* at /);
  service.close();
  await app.press(String(new Date(Date.now() - 2 * 86_400_000).getDate()));
  await app.see(/^Network is unavailable/);
});

flow(
  'a watch is paired, and its first steps show',
  { scene: 'no device' },
  async ({ app, phone }) => {
    await app.press('Yes', 'OK', 'SETTINGS', 'PAIRED DEVICES', 'SELECT YOUR DEVICE');
    await app.press('Halvo', 'Pair without a QR code', 'OK');
    await app.see('Halvo 3F2A');
    await app.press('OK');
    await app.see(/^Your watch asks to confirm the pairing/);
    phone.devices.get('Halvo 3F2A').answerConfirm('accept');
    await app.see('SUCCESSFUL PAIRING');
    await app.press('OK', 'LEFT', 'OK', 'Close');
    await app.until(() => app.figureOf('STEPS') > 0);
  },
);

flow("a picture's texts are drawn", { scene: 'virell' }, async ({ app }) => {
  await app.press('Watch faces');
  await app.until(() => app.views().some(({ node }) => node.name === 'RNSVGText'));
});
