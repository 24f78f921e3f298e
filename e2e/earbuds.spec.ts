import type { Page } from '@playwright/test';
import { expect, hurried, test } from './simulator';

async function openEarbuds(page: Page, address: string, platform: 'Android' | 'iOS') {
  await page.goto(address);
  await page.getByLabel('Platform').selectOption(platform);
  await page.getByLabel('Begin with').selectOption('earbuds');
  const app = page.frameLocator('iframe[title="Phone"]');
  const press = async (...names: (string | RegExp)[]) => {
    for (const name of names) await app.getByRole('button', { name, exact: true }).last().click();
  };
  return { app, press };
}

test('a profile is dragged, saved, and heard again after a restart', async ({ page, address }) => {
  const { app, press } = await openEarbuds(page, address, 'Android');
  await expect(page.getByText('Equaliser on: 60 / 50 / 50 / 50 / 60')).toBeVisible();
  await app.getByRole('slider', { name: '910 Hz' }).hover();
  await page.mouse.down();
  await page.mouse.move(200, 0, { steps: 5 });
  const heard = page.getByText('Equaliser on: 60 / 50 / 100 / 50 / 60');
  await expect(heard).toBeVisible();
  await page.mouse.up();
  await press('Save');
  await expect(app.getByRole('textbox')).toHaveValue('Custom 1');
  await app.getByRole('textbox').fill('Voices');
  await press('OK');
  await app.getByText('Custom 2').click();
  await expect(page.getByText('Equaliser on: 50 / 50 / 50 / 50 / 50')).toBeVisible();

  await page.getByRole('button', { name: 'Start the app again' }).click();
  await expect(heard).toBeVisible();
  await expect(app.getByRole('slider', { name: 'Sound profile' })).toHaveAttribute(
    'aria-valuetext',
    'Voices',
  );
  await page.evaluate(() => window.simulator?.phone.devices.link.setBluetooth(false));
  await expect(app.getByRole('switch', { name: 'Equaliser', checked: false })).toBeDisabled();
});

test('an iPhone updates the left earbud, then the right one, and then has nothing to do', async ({
  page,
  address,
}) => {
  const { app, press } = await openEarbuds(page, address, 'iOS');
  const connect = async (name: string) => {
    await press('Next');
    await app.getByRole('radio', { name }).click();
    await press('OK');
  };
  await hurried(page, async () => {
    await press('Check for updates', 'OK');
    await connect('Oryne_1BLEL_5C12');
    await expect(app.getByText('Connect the right earbud to your phone')).toBeVisible();
    await connect('Oryne_1BLER_5C13');
    await expect(app.getByText("You're all set!")).toBeVisible();
    await press('OK', 'Check for updates', 'OK');
    await connect('Oryne_1BLEL_5C12');
    await expect(app.getByText('It already has the latest software.')).toBeVisible();
  });
});
