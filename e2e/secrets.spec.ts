import { outsideKeys } from '../sim/phone/settings';
import { expect, hurried, openSynced, press, tap, test } from './simulator';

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
  /** All that lies on the phone, once it holds the text. The page searches: it is too much to fetch at each look. */
  const inTheClear = async (wanted: string) => {
    const found = await page.waitForFunction(
      (text) => {
        const { texts, files } = window.simulator!.phone.disk;
        // The simulated scales keep their memory among the phone's files.
        const ofTheApp = [...files].filter(([name]) => !name.startsWith('scale '));
        const all = [
          ...texts.values(),
          ...ofTheApp.map(([, bytes]) => new TextDecoder().decode(bytes)),
        ].join();
        return all.includes(text) && all;
      },
      wanted,
      { polling: 250 },
    );
    return String(await found.jsonValue());
  };
  const collect = async (wanted: string) => {
    written.push(await inTheClear(wanted));
    // Whose session it is lies there as well, and is no secret.
    const held = await page.evaluate(() =>
      [...window.simulator!.phone.disk.secrets].flatMap(([name, text]) =>
        name === 'accountId' ? [] : text,
      ),
    );
    // Some entries of the keychain are records of keys.
    for (const text of held)
      for (const secret of text.match(/[\w.-]{16,}/g) ?? []) secrets.add(secret);
    written.push(await (await page.request.get(`${address}control/journal`)).text());
  };

  await startWithLogs();
  await tap(app.getByLabel('HISTORY', { exact: true }));
  await collect('/v2/tarvel/');

  await openSynced(page, address, 'halvo');
  await hurried(page, async () => {
    await startWithLogs();
    await inTheClear('weatherList');
  });
  await tap(app.getByLabel('Community', { exact: true }));
  const site = app.locator('iframe').locator('visible=true').last().contentFrame();
  await site.getByRole('button', { name: 'Where am I?' }).click();
  await tap(app.getByLabel('Watch faces', { exact: true }));
  await press(app, 'WATCH FACE STORE');
  await site.getByLabel('Download Tide').click();
  await press(app, 'OK');
  await collect('/v2/watchfaces/');

  expect(secrets.size).toBeGreaterThan(7);
  expect([...secrets].filter((secret) => written.some((text) => text.includes(secret)))).toEqual(
    [],
  );
});
