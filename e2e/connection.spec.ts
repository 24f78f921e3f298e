import { expect, test } from './simulator';

test('a watch is brought up to date in order, and comes back when it was lost', async ({
  page,
  address,
}) => {
  await page.goto(`${address}?scene=watch`);
  const hand = page.getByLabel('Device in hand').locator('option:checked');
  await expect(hand).toHaveText('Corvik3 0417, linked');
  await expect(async () => {
    const latestFirst = await page.locator('.arrivals b').allTextContents();
    const order = ['setPersonalInfo', 'setUnit', 'setSecondCity', 'setTarget', 'setTime'];
    expect(latestFirst.reverse().filter((name) => order.includes(name))).toEqual(order);
  }).toPass();

  await page.getByRole('checkbox', { name: 'In range' }).uncheck();
  await expect(hand).toHaveText('Corvik3 0417, away');
  await page.getByRole('checkbox', { name: 'In range' }).check();
  await expect(hand).toHaveText('Corvik3 0417, linked', { timeout: 15_000 });

  await page.getByRole('checkbox', { name: 'Bluetooth' }).uncheck();
  await expect(hand).toHaveText('Corvik3 0417, in range');
  await page.getByRole('checkbox', { name: 'Bluetooth' }).check();
  await expect(hand).toHaveText('Corvik3 0417, linked', { timeout: 15_000 });
});
