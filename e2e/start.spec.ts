import { controls, expect, inNoTime, showsBriefly, test, untilKept } from './simulator';

const firstPage = /or sign up with/i;

test('the first start asks to sign up on either platform, and the phone outlives the page', async ({
  page,
  app,
}) => {
  await expect(app.getByText(firstPage)).toBeVisible();
  await page.getByLabel('Platform').selectOption('iOS');
  await expect(app.getByRole('button', { name: 'Apple' })).toBeVisible();
  await page.reload();
  await expect(page.getByLabel('Platform')).toHaveValue('ios');
  await expect(app.getByText(firstPage)).toBeVisible();
});

test('a full storage and a damaged database are told, and the app starts', async ({
  page,
  app,
}) => {
  await expect(app.getByText(firstPage)).toBeVisible();
  const notice = page.getByRole('alertdialog');
  const storage = await controls(page, 'Storage');
  await storage.getByLabel('Full').check();
  await expect(notice).toContainText('storage of your phone is full');
  await notice.getByRole('button', { name: 'OK' }).click();

  await storage.getByLabel('Full').uncheck();
  await expect(app.getByText(firstPage)).toBeVisible();
  await page.waitForFunction(() => window.simulator?.phone.disk.files.has('rivanta.db'));
  await expect(notice).toBeHidden();
  await storage.getByRole('button', { name: /Damage/ }).click();
  await expect(notice).toContainText('could not be read');
  await notice.getByRole('button', { name: 'OK' }).click();
  await expect(app.getByText(firstPage)).toBeVisible();
});

test('the side menu leads to the other products, and the app comes back to the last one', async ({
  page,
  app,
  address,
}) => {
  await page.goto(`${address}?scene=watch`);
  const menu = app.getByRole('button', { name: 'Connected devices' });
  const earphones = app.getByRole('radio', { name: 'Earphones' });
  const back = page.getByRole('button', { name: 'Back key' });
  await menu.click();
  await expect(earphones).toBeInViewport();
  await page.evaluate(() => {
    void window.simulator?.phone.dialogs.show({ message: 'Which photo?', buttons: ['Cancel'] });
  });
  await back.click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(earphones).toBeInViewport();
  await back.click();
  await expect(earphones).not.toBeInViewport();
  await back.click();
  await page.getByRole('button', { name: 'Rivanta', exact: true }).click();

  await menu.click();
  await earphones.click();
  await expect(app.getByRole('radio', { name: 'Earphones', checked: true })).toBeAttached();
  await untilKept(page, '"deviceCategory":"EARBUDS"');
  await page.getByRole('button', { name: 'Start the app again' }).click();
  await expect(app.getByRole('radio', { name: 'Earphones', checked: true })).toBeAttached();
});

test('without nearby devices the app says where to allow them, and opens all the same', async ({
  page,
  app,
  address,
}) => {
  await page.goto(`${address}?scene=watch`);
  await (await controls(page, 'Permissions')).getByLabel('Nearby devices').selectOption('Refused');
  await page.getByRole('button', { name: 'Start the app again' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('status')).toContainText("phone's settings");
  await expect(app.getByRole('button', { name: 'Connected devices' })).toBeVisible();
});

test('an ended session asks to sign in again, where nine taps switch the logs on', async ({
  page,
  app,
  address,
}) => {
  await page.goto(`${address}?scene=renewal refused`);
  await expect(app.getByText(/forgot your password/i)).toBeVisible();
  await showsBriefly(app, 'switch to the development environment', () =>
    inNoTime(app, () => app.getByTestId('sign').click({ clickCount: 9 })),
  );
  await expect(page.getByText('Its account')).toContainText('robin@example.com, password Rivanta1');
  await page.getByRole('button', { name: 'Start the app again' }).click();
  const logs = await controls(page, 'Log files');
  await logs
    .getByRole('button', { name: /^log_app_/ })
    .last()
    .click();
  await expect(logs.locator('pre')).toContainText('can use google result: true');
});

test('on a narrow window the controls fold away, and an app that starts behind them is whole', async ({
  page,
  app,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await expect(page.getByLabel('Platform')).toBeHidden();
  await page.getByRole('button', { name: 'Controls' }).click();
  await page.getByLabel('Platform').selectOption('iOS');
  await expect(app.getByLabel('Apple')).toBeAttached();
  await page.getByRole('button', { name: 'Back to the phone' }).click();
  await expect(app.getByText(firstPage)).toBeInViewport();
  await expect(app.getByText(firstPage)).not.toHaveCSS('font-size', '0px');
});

test('a spoilt answer waits in the panel until the app has got it', async ({ page, app }) => {
  await expect(app.getByText(firstPage)).toBeVisible();
  const service = await controls(page, 'Service');
  await expect(service.getByRole('listitem').first()).toContainText('200 GET');
  await service.getByLabel('Next answer of').selectOption('The region probe');
  await service.getByRole('combobox').last().selectOption('403 Forbidden');
  await expect(service).toContainText('Waiting: The region probe, 403 Forbidden');
  await page.getByRole('button', { name: 'Start the app again' }).click();
  await expect(service.getByRole('listitem').first()).toContainText('403 GET');
  await expect(service).not.toContainText('Waiting');
  const record = () => page.evaluate("simulator.phone.disk.texts.get('AppStorage')");
  await expect.poll(record).toContain('"inChina":true');
});
