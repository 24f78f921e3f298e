import type { Locator, Page } from '@playwright/test';
import { controls, expect, test } from './simulator';

async function drag(page: Page, from: Locator, x: number, y = 0) {
  await from.hover();
  const box = (await from.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(box.x + box.width / 2 + x, box.y + box.height / 2 + y, { steps: 6 });
  await page.mouse.up();
}

test('a weigh-in comes to the dashboard, the chart and the history, and is deleted', async ({
  page,
  address,
}) => {
  await page.goto(`${address}?scene=scale`);
  const app = page.frameLocator('iframe[title="Phone"]');
  const press = async (...names: string[]) => {
    for (const name of names)
      await app.getByLabel(name, { exact: true }).locator('visible=true').last().click();
  };
  const gauge = app.getByRole('button', { name: /^Weight \d/ });
  await expect(gauge).toBeVisible();

  const scale = await controls(page, 'Scale');
  await scale.getByLabel('Weight on the scale, kg').fill('76.3');
  await scale.getByRole('button', { name: 'Step on the scale' }).click();
  await expect(scale.getByRole('status')).toHaveText('76.3 kg of ROBIN, sent');
  await drag(page, gauge, 0, 90);
  await expect(gauge).toContainText('76.3Kg');

  await gauge.click();
  const [chart, bubble] = [app.getByTestId('weight chart'), app.getByTestId('weight bubble')];
  await expect(bubble).toContainText('76.3Kg');
  await drag(page, chart, -50);
  await expect(bubble).not.toContainText('76.3Kg');
  await app.getByRole('tab', { name: 'Year' }).click();
  await drag(page, chart, 120);
  await expect(app.getByText(String(new Date().getFullYear() - 1), { exact: true })).toBeVisible();
  await expect(bubble).toHaveCount(0);
  await chart.click();
  await expect(bubble).toHaveText(/^\d\d\.\dKg(Jun|Jul)$/);

  await press('HISTORY');
  const row = app.getByTestId('weigh-in').filter({ hasText: '76.3Kg' });
  await row.click();
  const slide = app.locator(
    '[aria-hidden=false] > [data-testid=slide], :not([aria-hidden]) > [data-testid=slide]',
  );
  await expect(slide).toContainText('76.3Kg');
  await drag(page, slide, 120);
  await expect(slide).not.toContainText('76.3Kg');
  await press('GOAL', 'HISTORY');
  await expect(slide).toHaveCount(0);

  await drag(page, row, -150);
  await app.getByRole('button', { name: 'delete' }).click();
  await press('OK');
  await expect(row).toHaveCount(0);
  await press('DASHBOARD');
  await expect(gauge).not.toContainText('76.3Kg');
});
