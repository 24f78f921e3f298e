import type { Page } from '@playwright/test';
import { controls, expect, test } from './simulator';

test.use({ timezoneId: 'Europe/Paris' });

/** The reminders tab of a scene, beside the panel's list of what the watch holds. */
async function openTab(page: Page, address: string) {
  await page.goto(address);
  const app = page.frameLocator('iframe[title="Phone"]');
  await expect(app.getByText(/^Last sync/)).toBeVisible();
  await app.getByLabel('Reminders', { exact: true }).click();
  const button = (name: string | RegExp) => app.getByRole('button', { name, exact: true });
  await expect(button(/^ALARM, 06:45/)).toBeVisible();
  const sheet = app.getByRole('dialog');
  return {
    app,
    button,
    watch: await controls(page, 'Reminders on the watch'),
    /** Opens a field's sheet, turns its wheels by keys and confirms. */
    async choose(field: string | RegExp, turns: Record<string, string> = {}) {
      await button(field).click();
      for (const [name, key] of Object.entries(turns))
        await sheet.getByRole('slider', { name }).press(key);
      await sheet.getByRole('button', { name: 'OK' }).click();
      await expect(sheet).toBeHidden();
    },
    async remove(tile: string) {
      await button(new RegExp(`^${tile}`)).click({ delay: 900 });
      await button(new RegExp(`^DELETE ${tile}`)).click();
      await button('OK').click();
      await expect(button(new RegExp(tile))).toHaveCount(0);
    },
  };
}

test('a Halvo gets, changes and loses a reminder, and tells of its own', async ({
  page,
  address,
}) => {
  const { app, button, watch, choose, remove } = await openTab(page, `${address}?scene=halvo`);
  await button('ADD REMINDER').click();
  await button('ICON').click();
  await button('BILLS').click();
  await choose('TIME', { HOURS: 'End', MINS: 'End' });
  for (const name of ['Sunday', 'Wednesday']) await app.getByRole('checkbox', { name }).click();
  await app.getByRole('radio', { name: 'Ringtone', exact: true }).click();
  await button('OK').click();
  await expect(watch).toContainText('5: BILL, 23:59, Wed Sun, RING');

  await button('BILLS, 23:59, Wednesday, Sunday').click();
  await choose('DATE', { YEAR: 'End' });
  await button('OK').click();
  await expect(watch).toContainText('5: BILL, 23:59, 2099-01-01T22:59:00Z, RING');

  await remove('BILLS, 01/01/2099');
  await expect(watch).not.toContainText('BILL');

  await watch.getByRole('button', { name: 'Add a reminder' }).click();
  await expect(button('SLEEP, 14:15, Saturday, Sunday')).toBeVisible();
});

test('a Virell gets, changes and loses a repeated reminder', async ({ page, address }) => {
  const { button, watch, choose, remove } = await openTab(page, `${address}?scene=virell`);
  await button('ADD REMINDER').click();
  // It turns red once the watch has said that it has room.
  await expect(button('MEDICINE').locator('path')).toHaveAttribute('stroke', '#D42625');
  await button('MEDICINE').click();
  await choose('BEGIN TIME', { HOURS: 'ArrowUp' });
  await choose('END TIME');
  await choose('CUSTOM REPEAT');
  await button('OK').click();
  await expect(watch).toContainText('4: MEDICINE, 07:00, until 20:00, every 2 h');

  await button('MEDICINE, 07:00').click();
  await choose('CUSTOM REPEAT, 2 h', { INTERVAL: 'End' });
  await button('OK').click();
  await expect(watch).toContainText('4: MEDICINE, 07:00, until 20:00, every 12 h');

  await remove('MEDICINE, 07:00');
  await expect(watch).not.toContainText('07:00');
});
