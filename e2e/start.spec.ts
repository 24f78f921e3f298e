import { expect, test } from './simulator';

test('the app starts in the phone of either platform', async ({ page, app }) => {
  const apple = app.getByRole('button', { name: 'Apple' });
  await expect(app.getByRole('button', { name: 'Google' })).toBeVisible();
  await expect(apple).toHaveCount(0);
  await page.getByLabel('Platform').selectOption('iOS');
  await expect(apple).toBeVisible();
});
