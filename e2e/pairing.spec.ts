/*
 * Takes watches through pairing from the first sign-up to unpairing and reset, including attempts
 * that are refused, interrupted or made without the service. Buttons in the app are pressed inside
 * the phone's frame, while the page around it stands for the phone's own dialogs and for the watch
 * that accepts or refuses. The device list on that page is the second witness: it tells whether
 * the watch is really linked, whatever the app shows.
 */
import type { FrameLocator, Page } from '@playwright/test';
import { expect, onTop, press, showsBriefly, test } from './simulator';

/**
 * A page that is covered or left may still hold a field with the same placeholder, so only the
 * visible one is filled.
 */
const type = (app: FrameLocator, field: string, text: string) =>
  app.getByPlaceholder(field).locator('visible=true').fill(text);

const inHand = (page: Page) => page.getByLabel('Device in hand').locator('option:checked');

/** The app of someone without a device, whom it first reminds to confirm an address. */
async function open(page: Page, address: string): Promise<FrameLocator> {
  await page.goto(`${address}?scene=no device`);
  // The reminder is a dialog of the phone, outside the app's frame, and has to be answered before
  // the app can be used.
  await page.getByRole('button', { name: 'Yes', exact: true }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  return page.frameLocator('iframe[title="Phone"]');
}

test('someone signs up, pairs a watch and sees the first steps', async ({ page, app }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await app.getByRole('checkbox').click();
  await press(app, 'SIGN UP WITH YOUR EMAIL', 'Smartwatches and trackers', 'OK');
  await type(app, 'First name', 'Mia');
  await type(app, 'Last name', 'Lund');
  await press(app, 'OK', 'Next', 'Next', 'OK', 'OK', 'OK');
  await type(app, 'Email', 'mia@example.com');
  await type(app, 'Password', 'secret1');
  await press(app, 'OK', 'SKIP', 'SELECT YOUR DEVICE');

  await press(app, 'Halvo', 'Pair without a QR code', 'OK');
  await expect(onTop(app, 'Halvo 3F2A')).toBeVisible();
  await press(app, 'OK');
  await expect(app.getByText('Your watch asks to confirm the pairing')).toBeVisible();
  const accept = page.getByRole('button', { name: 'Accept' });
  // This has to come before the click, which would itself scroll the button into view and hide
  // that it was out of reach.
  await expect(accept).toBeInViewport({ ratio: 1 });
  await accept.click();
  await expect(app.getByText('SUCCESSFUL PAIRING')).toBeVisible();
  await press(app, 'OK', 'LEFT', 'OK');

  await expect(inHand(page)).toHaveText('Halvo 3F2A, linked');
  // The number may not begin with 0, so a ring that has not received any steps does not pass.
  await expect(app.getByRole('button', { name: /^[1-9]\d* STEPS$/ })).toBeVisible();
});

const addDevice = 'SELECT YOUR DEVICE';

test('a watch is paired by its code, updated first, and then used, unpaired and reset', async ({
  page,
  address,
}) => {
  const app = await open(page, address);
  await press(app, 'SETTINGS', 'PAIRED DEVICES', addDevice, 'Corvik⁴', 'OK');
  // Returns a function instead of clicking at once, so that showsBriefly can start the action
  // itself.
  const show = (what: string) => () =>
    page.getByRole('button', { name: `Show it ${what}` }).click();
  await showsBriefly(app, 'This is not the QR code of your watch', show('the menu'));

  // The wrong code did not end the scan: the right one is shown without opening the camera page
  // again.
  await showsBriefly(app, 'DOWNLOADING', show('the code'));
  await expect(app.getByText('FIRMWARE UPDATE')).toBeVisible();
  await expect(app.getByText('SUCCESSFUL', { exact: true })).toBeVisible();
  await press(app, 'OK');
  await expect(app.getByText('SUCCESSFUL PAIRING')).toBeVisible();
  await press(app, 'OK', 'OK', 'OK');

  const watch = app.getByRole('group', { name: 'Corvik4 9B1C' });
  // The update was part of the pairing, so there is nothing left to install.
  await expect(watch.getByRole('button', { name: 'UPDATE' })).toBeDisabled();
  // Unpairing only cuts the link: the watch stays listed, and USE links it again without a new
  // pairing. RESET is what removes it from the list.
  await press(app, 'UNPAIR', 'OK');
  await expect(inHand(page)).toHaveText('Corvik4 9B1C, in range');
  await press(app, 'USE');
  await expect(inHand(page)).toHaveText('Corvik4 9B1C, linked');
  await press(app, 'SETTINGS', 'PAIRED DEVICES', 'RESET', 'OK');
  await expect(watch).toHaveCount(0);
  await expect(onTop(app, addDevice)).toBeVisible();
});

test('a pairing that fails or is broken off leaves no watch behind', async ({ page, address }) => {
  const app = await open(page, address);
  // Goes from the home page up to the question on the watch and stops there, leaving the answer to
  // the caller.
  const begin = async () => {
    await press(app, 'SETTINGS', 'PAIRED DEVICES', addDevice, 'Dashel²', 'Pair without a QR code');
    await press(app, 'OK');
    await expect(onTop(app, 'Dashel2 7C40')).toBeVisible();
    await press(app, 'OK');
    await expect(page.getByRole('button', { name: 'Refuse' })).toBeVisible();
  };
  const hasNone = async () => {
    await expect(inHand(page)).toHaveText('Dashel2 7C40, in range');
    await press(app, 'SETTINGS', 'PAIRED DEVICES');
    // Waiting for this button comes first, because a count of zero would also hold on a page that
    // has not appeared yet.
    await expect(onTop(app, addDevice)).toBeVisible();
    await expect(app.getByRole('group')).toHaveCount(0);
  };
  await page.getByLabel('Device in hand').selectOption('Dashel2 7C40');
  await begin();
  await page.getByRole('button', { name: 'Refuse' }).click();
  await expect(app.getByText('FAILED')).toBeVisible();
  await press(app, 'Close');
  // After a refusal the app is back at the choice of watches, where the same one can be tried
  // again.
  await expect(onTop(app, 'Dashel2 7C40')).toBeVisible();

  await page.getByRole('button', { name: 'Start the app again' }).click();
  await begin();
  await page.getByRole('button', { name: 'Accept' }).click();
  // The restart follows the acceptance at once, so the pairing is cut off between the watch's
  // consent and the app's last steps.
  await page.getByRole('button', { name: 'Start the app again' }).click();
  await hasNone();
});

test('without the service the choice of a product can be left', async ({ page, address }) => {
  // Blocked before the app opens, so no list of products can have been loaded earlier.
  await page.route(/\/products/, (request) => request.abort());
  const app = await open(page, address);
  await press(app, 'SETTINGS', 'PAIRED DEVICES', addDevice);
  await expect(onTop(app, 'Refresh')).toBeVisible();
  await press(app, 'Close');
  await expect(onTop(app, 'Refresh')).toBeHidden();
});
