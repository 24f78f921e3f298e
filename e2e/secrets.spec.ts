import { outsideKeys } from '../sim/phone/settings';
import { expect, hurried, press, test } from './simulator';

test('with both logs on, community, store, weather and scale leave no secret in the clear', async ({
  page,
  address,
}) => {
  await page.goto(`${address}?scene=scale`);
  const app = page.frameLocator('iframe[title="Phone"]');
  await expect(app.getByRole('button', { name: /^Weight \d/ })).toBeVisible();
  const secrets = new Set<string>(Object.values(outsideKeys));
  const written: string[] = [];

  const startWithLogs = async () => {
    await page.evaluate(() => {
      const { texts } = window.simulator!.phone.disk;
      texts.set('logAppSwitch', 'on').set('AppConfig.isEnableFileLog', 'true');
    });
    await page.getByRole('button', { name: 'Start the app again' }).click();
  };
  const inTheClear = () =>
    page.evaluate(() => {
      const { texts, files } = window.simulator!.phone.disk;
      // The simulated scales keep their memory among the phone's files.
      const ofTheApp = [...files].filter(([name]) => !name.startsWith('scale '));
      return [
        ...texts.values(),
        ...ofTheApp.map(([, bytes]) => new TextDecoder().decode(bytes)),
      ].join();
    });
  const collect = async () => {
    const held = await page.evaluate(() => [...window.simulator!.phone.disk.secrets.values()]);
    // Some entries of the keychain are records of keys.
    for (const text of held)
      for (const secret of text.match(/[\w.-]{16,}/g) ?? []) secrets.add(secret);
    written.push(
      await inTheClear(),
      await (await page.request.get(`${address}control/journal`)).text(),
    );
  };

  await startWithLogs();
  await app.getByLabel('HISTORY', { exact: true }).click();
  await expect.poll(inTheClear).toContain('/v2/tarvel/');
  await collect();

  await page.getByLabel('Begin with').selectOption('halvo');
  await hurried(page, async () => {
    await expect(app.getByText(/^Last sync/)).toBeVisible();
    await startWithLogs();
    await expect.poll(inTheClear).toContain('weatherList');
  });
  await app.getByLabel('Community', { exact: true }).click();
  const site = app.locator('iframe').locator('visible=true').last().contentFrame();
  await site.getByRole('button', { name: 'Where am I?' }).click();
  await app.getByLabel('Watch faces', { exact: true }).click();
  await press(app, 'WATCH FACE STORE');
  await site.getByLabel('Download Tide').click();
  await press(app, 'OK');
  await expect.poll(inTheClear).toContain('/v2/watchfaces/');
  await collect();

  expect(secrets.size).toBeGreaterThan(7);
  expect([...secrets].filter((secret) => written.some((text) => text.includes(secret)))).toEqual(
    [],
  );
});
