import type { FrameLocator, Page } from '@playwright/test';
import { controls, expect, openSynced, press, test } from './simulator';

async function openSettings(page: Page, address: string, scene: string): Promise<FrameLocator> {
  const app = await openSynced(page, address, scene);
  await press(app, 'SETTINGS');
  return app;
}

// A small phone, whose keyboard reaches up to the fields.
test.use({ viewport: { width: 1280, height: 640 } });

for (const [scene, here, typed, row, weather] of [
  ['halvo', 'Zurich', 'osl', 'Oslo, Norway', /^Oslo.*snow-9 to -1 °C/],
  ['china', '上海市', '深圳', '深圳市, 广东省', /^深圳市.*thunderstorm23 to 31 °C/],
] as const)
  test(`the watch shows the weather of ${here}, then of a city that is found by typing`, async ({
    page,
    address,
  }) => {
    const app = await openSettings(page, address, scene);
    await (await controls(page, 'Keyboard')).getByLabel('On-screen keyboard').check();
    const days = (await controls(page, 'Weather on the watch')).getByRole('table');
    await press(app, 'ADVANCED', 'WEATHER');
    await expect(days).toContainText(here);

    await app.getByRole('switch', { name: 'Auto track' }).click();
    await press(app, `City, ${here}`);
    const field = app.getByPlaceholder('Search');
    await expect(async () => {
      const [keys, box] = [
        await page.locator('.keyboard').boundingBox(),
        await field.boundingBox(),
      ];
      expect(box!.y + box!.height).toBeLessThan(keys!.y);
    }).toPass();
    await page.keyboard.type(typed);
    await press(app, row);
    await expect(days).toHaveText(weather);
    await expect(days.getByRole('row')).toHaveCount(4);
    await expect(page.locator('.keyboard')).toBeHidden();
  });

test('a new picture waits for its OK, and help leads to the guide of the watch', async ({
  page,
  address,
}) => {
  const app = await openSettings(page, address, 'halvo');
  await press(app, 'PROFILE', 'Change the picture', 'FROM LIBRARY');
  await page.getByRole('button', { name: 'Portrait' }).click();
  const upload = page.waitForResponse(/\/profile\/avatar$/);
  await press(app, 'OK');
  expect((await upload).status()).toBe(204);

  await press(app, 'HELP');
  await expect(app.getByText(/^Firmware: .*\(57\)$/)).toBeVisible();
  const guide = page.waitForEvent('popup');
  await press(app, 'User guide');
  await expect((await guide).getByText('halvo-user-guide')).toBeVisible();
});
