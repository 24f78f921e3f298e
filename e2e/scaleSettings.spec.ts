import type { Page } from '@playwright/test';
import { controls, drag, expect, tap, test } from './simulator';

async function begin(page: Page, address: string, scene: string) {
  await page.goto(`${address}?scene=${scene}`);
  const app = page.frameLocator('iframe[title="Phone"]');
  const named = (name: string | RegExp) =>
    app
      .getByLabel(name, { exact: true })
      .or(app.getByText(name, { exact: true }))
      .locator('visible=true');
  const press = async (...names: (string | RegExp)[]) => {
    for (const name of names) await tap(named(name).last());
  };
  await expect(named(/^Weight \d/)).toBeVisible();
  return { app, named, press };
}

test('the master claims a weigh-in, deletes one, and hands the scale over', async ({
  page,
  address,
}) => {
  const { app, named, press } = await begin(page, address, 'two scales');
  await press('HISTORY', 'SETTINGS', 'ADVANCED SETTINGS', 'Assign weigh-ins');
  const rows = app.getByTestId('unknown weigh-in');
  await press('81.1 Kg', 'OK');
  await expect(rows).toHaveCount(4);

  await drag(rows.filter({ hasText: '24.6' }), -150);
  await tap(app.getByRole('button', { name: 'delete' }));
  await expect(rows).toHaveText([/70\.5/, /70\.2/, /81\.4/]);

  await press('Back', 'DASHBOARD', 'SETTINGS', 'DEVICE MANAGEMENT');
  await expect(named('AN')).toBeVisible();
  await press('Users', 'ROBIN', 'ANNA', 'OK');
  await expect(named('Tarvel 0808').first()).toBeVisible();
  await expect(named('EV')).toBeVisible();
  await expect(named('Share')).toHaveCount(0);
  await expect(await controls(page, 'Scale at the service')).toContainText(
    'Users: 2 ANNA (master), 3 TIM',
  );
});

test('Apple Health gets each weigh-in once, though a write fails', async ({ page, address }) => {
  const { named, press } = await begin(page, address, 'scale');
  await page.getByLabel('Platform').selectOption('iOS');
  const entries = () =>
    page.evaluate(() =>
      window
        .simulator!.phone.module<{ entries: () => { kind: number; startDate: string }[] }>(
          'HealthKitModule',
        )
        .entries()
        .map(({ kind, startDate }) => `${kind} ${startDate}`),
    );
  await expect.poll(async () => (await entries()).length).toBeGreaterThan(100);
  const before = await entries();

  const failing = (await controls(page, 'Apple Health')).getByLabel('The next write fails of');
  await failing.selectOption('BMI');
  const scale = await controls(page, 'Scale');
  await scale.getByRole('button', { name: 'Step on the scale' }).click();
  await expect(scale.getByRole('status')).toContainText('sent');
  await press('DASHBOARD');
  await expect.poll(entries).toHaveLength(before.length + 3);

  await press('SETTINGS', 'ADVANCED SETTINGS', 'Sync to Apple health app');
  await expect(named('Heart Rate').last()).toBeChecked();
  await press('OK');
  await expect.poll(entries).toHaveLength(before.length + 4);
  await expect(named(/^Allow Quillmor/)).toHaveCount(0);
  expect(new Set(await entries()).size).toBe(before.length + 4);
});
