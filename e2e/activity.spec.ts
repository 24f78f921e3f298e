import { expect, hurried, test } from './simulator';

test('steps that were counted without a network reach the service with the next ones', async ({
  page,
  address,
}) => {
  await page.goto(`${address}?scene=watch`);
  await expect(page.getByLabel('Device in hand').locator('option:checked')).toHaveText(/linked/);
  await hurried(page, () => expect(page.locator('.arrivals')).toContainText('setCalendar'));
  const road = page.getByRole('region', { name: 'From the watch to the service' });
  const phone = page.getByRole('region', { name: 'At hand', exact: true });
  const network = phone.getByRole('combobox', { name: 'Network' });
  const walk = page.getByRole('button', { name: 'Walk 100 steps' });
  const sync = page.getByRole('button', { name: 'Ask for a sync' });
  /** Where the latest steps are: on the watch, in the phone, at the service. */
  const latest = async () =>
    (await road.locator('tbody tr').first().locator('td').allTextContents()).map((text) =>
      Number(text) >= 100 ? 'here' : '',
    );
  const comeTo = (...stations: string[]) => expect.poll(latest).toEqual(stations);

  // Until the first sync has died down, the watch hands over by itself.
  const quietFor = () =>
    page.evaluate(() => {
      const devices = window.simulator?.phone.devices;
      return devices ? devices.now() - (devices.inHand.calls.at(-1)?.at ?? Infinity) : 0;
    });
  await expect.poll(quietFor).toBeGreaterThan(2000);
  // By day the wearer walks on, and those steps would be the latest.
  await page.evaluate(() => {
    const { counted } = window.simulator?.phone.devices.inHand.memory ?? {};
    if (counted) counted.wornSince = null;
  });
  await network.selectOption('off');
  await walk.click();
  await comeTo('here', '', '');
  await sync.click();
  await comeTo('', 'here', '');

  await network.selectOption('on');
  await walk.click();
  await sync.click();
  await comeTo('', 'here', 'here');
  await expect(road.locator('tbody tr').nth(1)).toHaveText(/(\d{3,})\1$/);
});
