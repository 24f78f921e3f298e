/*
 * Follows the link between the app and a watch while range and Bluetooth come and go, reading the
 * state from the device list and the commands from the panel's log of arrivals.
 */
import { expect, test } from './simulator';

test('a watch is brought up to date in order, and comes back when it was lost', async ({
  page,
  address,
}) => {
  await page.goto(`${address}?scene=watch`);
  const hand = page.getByLabel('Device in hand').locator('option:checked');
  await expect(hand).toHaveText('Corvik3 0417, linked');
  const order = ['setPersonalInfo', 'setUnit', 'setTarget', 'setTime'];
  /** What arrived of the latest sync. */
  const arrived = async () => {
    const names = (await page.locator('.arrivals b').allTextContents()).reverse();
    // Keeps what came from the last setPersonalInfo on, so an earlier sync cannot fill a gap in
    // the latest one. The log shows the newest first, hence the reversal before.
    const latest = names.slice(names.lastIndexOf('setPersonalInfo'));
    return latest.filter((name) => order.includes(name));
  };
  await expect.poll(arrived).toEqual(order);

  await page.getByRole('checkbox', { name: 'In range' }).uncheck();
  await expect(hand).toHaveText('Corvik3 0417, away');
  const goal = page.getByLabel('Goal, steps');
  const ofTheApp = await goal.inputValue();
  // Changed on the watch while it is away, the goal has to give way to the app's when the link
  // returns.
  await goal.fill('1000');
  await page.getByRole('checkbox', { name: 'In range' }).check();
  await expect(hand).toHaveText('Corvik3 0417, linked');
  await expect(goal).toHaveValue(ofTheApp);
  await expect.poll(arrived).toEqual(order);

  await page.getByRole('checkbox', { name: 'Bluetooth' }).uncheck();
  await expect(hand).toHaveText('Corvik3 0417, in range');
  await page.getByRole('checkbox', { name: 'Bluetooth' }).check();
  await expect(hand).toHaveText('Corvik3 0417, linked');
});
