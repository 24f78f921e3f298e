import { controls, drag, expect, inNoTime, tap, test } from './simulator';

test('a weigh-in comes to the dashboard, the chart and the history, and is deleted', async ({
  page,
  address,
}) => {
  await page.goto(`${address}?scene=scale`);
  const app = page.frameLocator('iframe[title="Phone"]');
  const press = async (...names: string[]) => {
    for (const name of names)
      await tap(app.getByLabel(name, { exact: true }).locator('visible=true').last());
  };
  const gauge = app.getByRole('button', { name: /^Weight \d/ });
  await expect(gauge).toBeVisible();

  const scale = await controls(page, 'Scale');
  await scale.getByLabel('Weight on the scale, kg').fill('76.3');
  await scale.getByRole('button', { name: 'Step on the scale' }).click();
  await expect(scale.getByRole('status')).toHaveText('76.3 kg of ROBIN, sent');
  await drag(gauge, 0, 90);
  await expect(gauge).toContainText('76.3Kg');

  await tap(gauge);
  const [chart, bubble] = [app.getByTestId('weight chart'), app.getByTestId('weight bubble')];
  await expect(bubble).toContainText('76.3Kg');
  await drag(chart, -50);
  await expect(bubble).not.toContainText('76.3Kg');
  await tap(app.getByRole('tab', { name: 'Year' }));
  await inNoTime(app, () => drag(chart, 120));
  await expect(app.getByText(String(new Date().getFullYear() - 1), { exact: true })).toBeVisible();
  await expect(bubble).toHaveCount(0);
  await tap(chart);
  await expect(bubble).toHaveText(/^\d\d\.\dKg(Jun|Jul)$/);

  await press('HISTORY');
  const row = app.getByTestId('weigh-in').filter({ hasText: '76.3Kg' });
  await tap(row);
  const slide = app.locator(
    '[aria-hidden=false] > [data-testid=slide], :not([aria-hidden]) > [data-testid=slide]',
  );
  await expect(slide).toContainText('76.3Kg');
  await drag(slide, 120);
  await expect(slide).not.toContainText('76.3Kg');
  await press('GOAL', 'HISTORY');
  await expect(slide).toHaveCount(0);

  await drag(row, -150);
  await tap(app.getByRole('button', { name: 'delete' }));
  await press('OK');
  await expect(row).toHaveCount(0);
  await press('DASHBOARD');
  await expect(gauge).not.toContainText('76.3Kg');
});
