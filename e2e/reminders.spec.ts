/*
 * Creates, edits and deletes reminders in the app and compares each result with the panel's list
 * of what the watch holds. Both tests work through the helpers that openTab returns, which go by
 * the names of the buttons; those names contain the time and days, so a tile has to be addressed
 * by its latest values.
 */
import type { Page } from '@playwright/test';
import { controls, expect, hold, openSynced, tap, test } from './simulator';

// The zone is fixed because the watch's list gives a dated reminder in UTC.
test.use({ timezoneId: 'Europe/Paris' });

/** The reminders tab of a scene, beside the panel's list of what the watch holds. */
async function openTab(page: Page, address: string, scene: string) {
  const app = await openSynced(page, address, scene);
  await tap(app.getByLabel('Reminders', { exact: true }));
  // Playwright ignores exact for a regular expression, so patterns have to bring their own
  // anchors.
  const button = (name: string | RegExp) => app.getByRole('button', { name, exact: true });
  await expect(button(/^ALARM, 06:45/)).toBeVisible();
  const sheet = app.getByRole('dialog');
  return {
    app,
    button,
    watch: await controls(page, 'Reminders on the watch'),
    /** Opens a field's sheet, turns its wheels by keys and confirms. */
    async choose(field: string | RegExp, turns: Record<string, string> = {}) {
      await tap(button(field));
      for (const [name, key] of Object.entries(turns))
        await sheet.getByRole('slider', { name }).press(key);
      await sheet.getByRole('button', { name: 'OK' }).click();
      // The next field lies under the sheet, so the helper returns only after it has closed.
      await expect(sheet).toBeHidden();
    },
    async remove(tile: string) {
      const deleting = button(new RegExp(`^DELETE ${tile}`));
      // The anchor keeps the tile apart from its delete button, whose name holds the same text
      // after DELETE.
      await hold(button(new RegExp(`^${tile}`)), deleting);
      await tap(deleting);
      await tap(button('OK'));
      // Without an anchor this also covers the delete button, so both have to be gone.
      await expect(button(new RegExp(tile))).toHaveCount(0);
    },
  };
}

test('a Halvo gets, changes and loses a reminder, and tells of its own', async ({
  page,
  address,
}) => {
  const { app, button, watch, choose, remove } = await openTab(page, address, 'halvo');
  await tap(button('ADD REMINDER'));
  await tap(button('ICON'));
  await tap(button('BILLS'));
  await choose('TIME', { HOURS: 'End', MINS: 'End' });
  for (const name of ['Sunday', 'Wednesday']) await tap(app.getByRole('checkbox', { name }));
  await tap(app.getByRole('radio', { name: 'Ringtone', exact: true }));
  await tap(button('OK'));
  await expect(watch).toContainText('5: BILL, 23:59, Wed Sun, RING');

  await tap(button('BILLS, 23:59, Wednesday, Sunday'));
  // A date takes the place of the weekdays. In Paris 23:59 in January is 22:59 in UTC, as the
  // watch lists it.
  await choose('DATE', { YEAR: 'End' });
  await tap(button('OK'));
  await expect(watch).toContainText('5: BILL, 23:59, 2099-01-01T22:59:00Z, RING');

  await remove('BILLS, 01/01/2099');
  await expect(watch).not.toContainText('BILL');

  // The other direction: a reminder made on the watch has to appear in the app.
  await watch.getByRole('button', { name: 'Add a reminder' }).click();
  await expect(button('SLEEP, 14:15, Saturday, Sunday')).toBeVisible();
});

test('a Virell gets, changes and loses a repeated reminder', async ({ page, address }) => {
  const { button, watch, choose, remove } = await openTab(page, address, 'virell');
  await tap(button('ADD REMINDER'));
  // It turns red once the watch has said that it has room.
  await expect(button('MEDICINE').locator('path')).toHaveAttribute('stroke', '#D42625');
  await tap(button('MEDICINE'));
  // Only the beginning is turned. The end and the interval are confirmed as their sheets open,
  // which gives 20:00 and 2 h.
  await choose('BEGIN TIME', { HOURS: 'ArrowUp' });
  await choose('END TIME');
  await choose('CUSTOM REPEAT');
  await tap(button('OK'));
  await expect(watch).toContainText('4: MEDICINE, 07:00, until 20:00, every 2 h');

  await tap(button('MEDICINE, 07:00'));
  // The field's name includes its present value, and End turns the interval to its largest, 12 h.
  // The number 4 stays, so the reminder is changed rather than added again.
  await choose('CUSTOM REPEAT, 2 h', { INTERVAL: 'End' });
  await tap(button('OK'));
  await expect(watch).toContainText('4: MEDICINE, 07:00, until 20:00, every 12 h');

  await remove('MEDICINE, 07:00');
  await expect(watch).not.toContainText('07:00');
});
