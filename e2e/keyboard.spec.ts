/*
 * Opens a card in the gallery by keyboard alone and checks that Tab lands on its Close button and
 * that focus returns to the opener afterwards.
 */
import { expect, test } from './simulator';

test('a card keeps the keyboard until it closes, and gives it back', async ({ page, address }) => {
  await page.goto(`${address}gallery.html?show=Cards`);
  const opener = page.getByRole('button', { name: 'Alert', exact: true });
  await opener.focus();
  await page.keyboard.press('Enter');
  const card = page.getByRole('alertdialog', { name: 'Are you sure' });
  await expect(card).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(card.getByRole('button', { name: 'Close' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(card).toBeHidden();
  await expect(opener).toBeFocused();
});
