/*
 * Walks a browser through the pages behind the home page: the heart rate chart, a workout that is
 * shared to a community page in a nested frame, and a share card that ends up among the phone's
 * photos. Each test loads its own scene and goes on from the screen its previous step left, so the
 * steps cannot be reordered. Taps go to the app, while the page around it plays the phone with its
 * share sheet, photos and stored secrets.
 */
import { controls, drag, expect, openSynced, press, showsBriefly, tap, test } from './simulator';

test('yesterday’s heart rate is read, zoomed and panned, and a week meets its own goal', async ({
  page,
  address,
}) => {
  const app = await openSynced(page, address, 'watch');
  // One step back from today gives a day that is over, so there are readings around noon at
  // whatever hour the test runs.
  await app.getByRole('slider', { name: 'DAY' }).press('ArrowLeft');
  await tap(app.getByRole('button', { name: /BPM/ }));
  await expect(app.getByRole('button', { name: /\d+\s*AVG BPM/ })).toBeVisible();
  const plot = app.getByTestId('plot');
  await tap(plot);
  const marker = plot.getByRole('status');
  // The tap lands in the middle of the plot, which is noon while the whole day is shown. The
  // pattern takes 11:50 to 12:00, as the nearest reading may lie a little earlier.
  await expect(marker).toHaveAttribute('aria-label', /^(11:5\d|12:00): \d+$/);

  await page.keyboard.down('Shift');
  for (let pinches = 0; pinches < 3; pinches += 1) await drag(plot, 120);
  // Shift turns a drag into a pinch. Held any longer, it would make the next drag zoom again
  // instead of moving the chart.
  await page.keyboard.up('Shift');
  await expect(app.locator('text', { hasText: '11:30' })).toBeVisible();
  await drag(plot, -150);
  await tap(plot);
  // Dragging left brought later hours under the middle, so the same tap now has to read something
  // from 12:20 to 13:59.
  await expect(marker).toHaveAttribute('aria-label', /^1(2:[2-5]|3:)/);

  await tap(app.getByRole('button', { name: /AVG BPM/ }));
  await tap(app.getByRole('slider', { name: 'DAY' }));
  await tap(app.getByRole('tab', { name: 'WEEK' }));
  await tap(app.getByRole('button', { name: '1', exact: true }));
  await tap(app.getByRole('button', { name: /STEPS/ }));
  // The anchors and the five digits leave no room for a smaller goal: 70000 would match, 8000
  // would not.
  await expect(app.getByText(/^GOAL\d{5}STEPS$/)).toBeVisible();
});

test('a workout is shared and found in the community, which no other site can sign out of', async ({
  page,
  address,
}) => {
  const app = await openSynced(page, address, 'dashel');
  await drag(app.getByTestId('avatar'), 0, 250);
  const firstMonth = app.getByRole('button', { name: /^[A-Z]+ 20\d\d$/ }).first();
  await tap(firstMonth);
  // Pulled down, the list is read again and returns to its place.
  const place = await firstMonth.boundingBox();
  await drag(app.getByLabel('Workouts'), 0, 200);
  await expect.poll(() => firstMonth.boundingBox()).toEqual(place);
  await tap(app.getByRole('button', { name: /BIKING/ }).first());
  await expect(app.getByRole('button', { name: 'Track' })).toBeVisible();
  await tap(app.getByRole('button', { name: 'Share' }));
  await tap(app.getByText(/QUILLMOR/));
  // The first picture fails, and nothing is posted for it.
  await app.locator('body').evaluate(() => {
    const { prototype } = HTMLCanvasElement;
    const { toDataURL } = prototype;
    // Calls without a type pass straight through. The first one with a type puts the original back
    // before it throws, so exactly one picture fails and the second press of OK succeeds.
    prototype.toDataURL = function (this: HTMLCanvasElement, type) {
      if (!type) return toDataURL.call(this);
      prototype.toDataURL = toDataURL;
      throw new Error('Out of memory');
    };
  });
  for (const toast of ['share failed', 'share success.'])
    await showsBriefly(app, toast, () => press(app, 'OK'));

  await tap(app.getByLabel('Community', { exact: true }));
  const site = app.frameLocator('iframe[title="Community page"]');
  await site.getByText('Signed in as Mira Lindqvist').hover();
  const picture = site.getByAltText('Picture by Mira Lindqvist');
  const [r, g, b] = await page.evaluate(
    async (source) => {
      const bitmap = await createImageBitmap(await (await fetch(source!)).blob());
      const canvas = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d')!;
      canvas.drawImage(bitmap, 0, 0);
      // Takes a single pixel from the last column but one and the last row but one: in a picture
      // 100 wide, x is 98. The fourth value, alpha, is dropped by the caller.
      return [...canvas.getImageData(bitmap.width - 2, bitmap.height - 2, 1, 1).data];
    },
    await picture.getAttribute('src'),
  );
  // The exact name leaves out the "Signed in as" line, so this counts posts: two attempts to
  // share, one post.
  await expect(site.getByText('Mira Lindqvist', { exact: true })).toHaveCount(1);
  // The bar ends in the purple of a ride.
  expect(Math.hypot(r! - 0x8c, g! - 0x04, b! - 0xb7)).toBeLessThan(8);

  await site.getByText('Write to us').click();
  await site.getByText('Win a watch').click();
  await site.getByRole('button', { name: 'Claim the prize' }).click();
  await expect(site.getByText(/^Asked for/)).toBeVisible();
  await tap(app.getByLabel('Community', { exact: true }));
  await site.getByRole('button', { name: 'Where am I?' }).click();
  await expect(site.getByText(/^You are at/)).toBeVisible();
  // The claim on the other page has left the access token in place. Signing out on the community
  // page itself, which follows, is what takes the Community tab away.
  expect(
    await page.evaluate(() => window.simulator?.phone.disk.secrets.get('accessToken')),
  ).toMatch(/^production/);
  await site.getByRole('button', { name: 'Sign out' }).click();
  await expect(app.getByLabel('Community', { exact: true })).toBeHidden();
});

const FAILURE = 'The picture could not be shared';

test('the share card keeps one copy, and tells of a failure but not of a closed sheet', async ({
  page,
  address,
}) => {
  const app = await openSynced(page, address, 'watch');
  await page.evaluate(() => window.simulator?.phone.emit('DeveloperMenu', 'Developer page'));
  await tap(app.getByRole('button', { name: 'Share card' }));
  await tap(app.getByRole('button', { name: 'Choose a background' }));
  await tap(app.getByText(/LIBRARY/));
  await page.getByRole('button', { name: 'Lake' }).click();
  await expect(app.getByRole('button', { name: 'Choose a background' })).toBeHidden();

  const saved = (await controls(page, 'Photos')).getByRole('img');
  const sheet = page.getByRole('alertdialog', { name: 'Share' });
  const failure = app.getByText(FAILURE);
  await tap(app.getByRole('button', { name: 'OK' }));
  await sheet.getByRole('button', { name: 'Close' }).click();
  await expect(saved).toHaveCount(1);
  // Counting does not wait, so it comes after the photo has arrived. By then a closed sheet would
  // have been reported if it were taken for a failure.
  expect(await failure.count()).toBe(0);
  await tap(app.getByRole('button', { name: 'OK' }));
  await showsBriefly(app, FAILURE, () => sheet.getByRole('button', { name: 'Fail' }).click());
  await expect(failure).toBeHidden();
  // OK was pressed twice by now, and there is still one photo.
  await expect(saved).toHaveCount(1);
});
