import { expect, test } from './simulator';

test('the app starts in the phone of either platform', async ({ page, app }) => {
  await expect(app.getByText('Rivanta on android')).toBeVisible();
  await page.getByLabel('Platform').selectOption('iOS');
  await expect(app.getByText('Rivanta on ios')).toBeVisible();
});
