/*
 * Runs whole flows between the phone's app and a simulated watch. `openSynced` gives a test its
 * own app with the named kind of watch; `press` then walks the phone's screens by their labels,
 * while `controls` opens a panel on the page that acts for the watch or its wearer. What counts is
 * what the phone shows in the end.
 */
import { cameraViews } from '../sim/phone/cameraViews';
import { controls, expect, hurried, onTop, openSynced, press, test } from './simulator';

test("the watch's shutter takes a photo, which is then in the phone's library", async ({
  page,
  address,
}) => {
  const app = await openSynced(page, address, 'halvo');
  await press(app, 'SETTINGS', 'CAMERA', 'Other camera');
  // The shutter counts once the camera sees.
  await expect(app.locator(`img[src="${cameraViews.front}"]`)).toBeAttached();
  const wearer = await controls(page, 'On the watch');
  await wearer.getByRole('button', { name: 'Press the shutter' }).click();
  await press(app, 'OK', 'Album');
  await page.getByRole('button', { name: 'Saved photo 1' }).click();
  await expect(onTop(app, 'Album')).toBeHidden();
  await expect(onTop(app, 'OK')).toBeHidden();
});

test('the hands of a Halvo are set with its crown', async ({ page, address }) => {
  const app = await openSynced(page, address, 'halvo');
  const mishaps = await controls(page, 'Bad days of the watch');
  // Chosen before the calibration opens, so that the phone goes through the steps by hand: minute
  // hand, then hour hand.
  await mishaps.getByLabel('Watch sets its hands by itself').selectOption('Go on by hand');
  await press(app, 'SETTINGS', 'ADVANCED', 'CALIBRATION', 'OK');
  await expect(page.getByText('Minute hand unlocked')).toBeVisible();
  await press(app, 'OK');
  await expect(page.getByText('Hour hand unlocked')).toBeVisible();
  await press(app, 'OK');
  // Without `exact`, the text matches a part of both messages, so this waits until neither hand is
  // unlocked before the last OK is pressed.
  await expect(page.getByText('hand unlocked')).toBeHidden();
  await press(app, 'OK');
  await expect(onTop(app, 'INACTIVITY')).toBeVisible();
});

test('a Halvo on old firmware is updated in place of the calibration', async ({
  page,
  address,
}) => {
  const app = await openSynced(page, address, 'old halvo');
  await press(app, 'SETTINGS', 'ADVANCED', 'CALIBRATION');
  await hurried(page, async () => {
    await press(app, 'OK');
    // The wait belongs inside the callback, which thus ends only once the update has succeeded.
    await expect(app.getByText('SUCCESSFUL', { exact: true })).toBeVisible();
  });
  await press(app, 'OK');
  await expect(onTop(app, 'INACTIVITY')).toBeVisible();
});
