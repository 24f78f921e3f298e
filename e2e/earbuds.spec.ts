/*
 * Plays the earbud pages on both platforms: an equaliser profile on Android and a software update
 * on an iPhone. Both tests start from the same opening steps, then press buttons inside the
 * phone's frame and compare what the app shows with what the panel reports of the earbuds.
 */
import type { Page } from '@playwright/test';
import { expect, grab, hurried, press as pressIn, test, untilKept } from './simulator';

async function openEarbuds(page: Page, address: string, platform: 'Android' | 'iOS') {
  await page.goto(address);
  await page.getByLabel('Platform').selectOption(platform);
  await page.getByLabel('Begin with').selectOption('earbuds');
  const app = page.frameLocator('iframe[title="Phone"]');
  await expect(page.getByLabel('Device in hand').locator('option:checked')).toHaveText(/^Oryne/);
  const press = (...names: string[]) => pressIn(app, ...names);
  return { app, press };
}

test('a profile is dragged, saved, and heard again after a restart', async ({ page, address }) => {
  const { app, press } = await openEarbuds(page, address, 'Android');
  await expect(page.getByText('Equaliser on: 60 / 50 / 50 / 50 / 60')).toBeVisible();
  // The banner moves the sliders when it comes.
  await expect(app.getByText('Update available')).toBeVisible();
  await grab(app.getByRole('slider', { name: '910 Hz' }));
  // The mouse goes to the top edge of the page, which takes the third band from 50 to 100. The
  // button is still down at the next check, so the change has to be heard during the drag.
  await page.mouse.move(200, 0, { steps: 5 });
  const heard = page.getByText('Equaliser on: 60 / 50 / 100 / 50 / 60');
  await expect(heard).toBeVisible();
  await page.mouse.up();
  await press('Save');
  await expect(app.getByRole('textbox')).toHaveValue('Custom 1');
  await app.getByRole('textbox').fill('Voices');
  await press('OK');
  // A flat profile in between makes the restart count: otherwise the text with 100 would still be
  // on the page from before.
  await app.getByText('Custom 2').click();
  await expect(page.getByText('Equaliser on: 50 / 50 / 50 / 50 / 50')).toBeVisible();

  // The restart must not come before the profile is stored, or there would be nothing to read
  // back.
  await untilKept(page, 'Voices');
  await page.getByRole('button', { name: 'Start the app again' }).click();
  await expect(heard).toBeVisible();
  await expect(app.getByRole('slider', { name: 'Sound profile' })).toHaveAttribute(
    'aria-valuetext',
    'Voices',
  );
  await page.evaluate(() => window.simulator?.phone.devices.link.setBluetooth(false));
  await expect(app.getByRole('switch', { name: 'Equaliser', checked: false })).toBeDisabled();
});

test('an iPhone updates the left earbud, then the right one, and then has nothing to do', async ({
  page,
  address,
}) => {
  const { app, press } = await openEarbuds(page, address, 'iOS');
  // One round of choosing an earbud in the app; the update needs it once for the left and once for
  // the right.
  const connect = async (name: string) => {
    await press('Next');
    await app.getByRole('radio', { name }).click();
    await press('OK');
  };
  await press('Charge');
  await expect(app.getByRole('img', { name: /^Charge: Put both earbuds into/ })).toBeVisible();
  await press('BACK');
  await hurried(page, async () => {
    await press('Check for updates', 'OK');
    await connect('Oryne_1BLEL_5C12');
    await expect(app.getByText('Connect the right earbud to your phone')).toBeVisible();
    await connect('Oryne_1BLER_5C13');
    await expect(app.getByText("You're all set!")).toBeVisible();
    // The second check stops at the left earbud, since it is already up to date, and never asks
    // for the right one.
    await press('OK', 'Check for updates', 'OK');
    await connect('Oryne_1BLEL_5C12');
    await expect(app.getByText('It already has the latest software.')).toBeVisible();
  });
});
