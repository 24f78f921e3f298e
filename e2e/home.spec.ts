/*
 * Exercises the home page with its step ring, its day and week sliders, the calendar and the
 * workouts that lie behind it. The tests read numbers and dates from accessible names, and
 * positions from bounding boxes, because much of what they check is movement. Values are polled
 * where the app needs time to catch up, and a scene is loaded first, with screen size and time
 * zone set before it.
 */
import dayjs from 'dayjs';
import { robin } from '../sim/scenes/parts/people';
import { drag, expect, openSynced, showsBriefly, tap, test } from './simulator';

test('steps arrive while the watch is worn, a pull syncs, and last week leads back to today', async ({
  page,
  address,
}) => {
  const app = await openSynced(page, address, 'watch');
  const ring = app.getByRole('button', { name: /STEPS/ });
  // Takes the first run of digits in the ring. Without digits this is NaN, which meets none of the
  // expectations below.
  const steps = async () => Number(/\d+/.exec((await ring.textContent()) ?? '')?.[0]);
  const reading = app.getByRole('progressbar', { name: 'Refresh' });
  const told = () =>
    page.evaluate(() => window.simulator!.phone.devices.inHand.got('setTime').length);

  const before = await steps();
  // By day the wearer takes a few steps of their own meanwhile.
  const hundredsMore = async () => Math.floor(((await steps()) - before) / 100);
  await page.getByRole('button', { name: 'Walk 100 steps' }).click();
  await expect.poll(hundredsMore).toBe(1);

  const toldBefore = await told();
  // No pull counts while the values are being read.
  await expect(reading).toBeHidden();
  await showsBriefly(app, 'REFRESH', () => drag(ring, 0, 250));
  await expect(reading).toBeHidden();
  // A sync tells the watch the time once, so one more setTime means that the pull caused exactly
  // one sync.
  await expect.poll(told).toBe(toldBefore + 1);
  // The sync must not add the walked steps a second time.
  expect(await hundredsMore()).toBe(1);

  const days = app.getByRole('slider', { name: 'DAY' });
  const today = await days.getAttribute('aria-valuetext');
  await tap(days);
  await tap(app.getByRole('tab', { name: 'WEEK' }));
  await tap(app.getByRole('button', { name: '1', exact: true }));
  const weeks = app.getByRole('slider', { name: 'WEEK' });
  await expect(app.getByRole('tab', { name: 'WEEK' })).toBeHidden();
  // End goes to the current week whatever day was chosen above, and one step left from there is
  // last week.
  await weeks.press('End');
  await weeks.press('ArrowLeft');
  // The label of a week is its Sunday. On Wednesday 14 January 2026, a week less is the 7th, and
  // day(0) takes that back to 4 January.
  await expect(weeks).toHaveAttribute(
    'aria-valuetext',
    dayjs().subtract(1, 'week').day(0).format('D MMMM YYYY'),
  );
  await expect(reading).toBeHidden();
  // The ring now holds the sum of a week, which exceeds the day's count by far more than one walk.
  await expect.poll(hundredsMore).toBeGreaterThan(1);

  const back = app.getByRole('button', { name: 'TODAY' });
  await expect(back).toBeHidden();
  // Last week does not offer the way back yet; three weeks further it has to be there. It leads to
  // the same day as before, with the day's own steps in the ring again.
  for (let week = 0; week < 3; week += 1) await weeks.press('ArrowLeft');
  await tap(back);
  await expect(days).toHaveAttribute('aria-valuetext', today!);
  await expect.poll(hundredsMore).toBe(1);
});

test('a Dashel2 has its workouts behind the home page, and the way back', async ({
  page,
  address,
}) => {
  const app = await openSynced(page, address, 'dashel');
  const days = app.getByRole('slider', { name: 'DAY' });
  // The height of the day slider tells where the home page is: it moves down with the page when
  // the workouts are uncovered.
  const top = async () => (await days.boundingBox())!.y;
  const y = await top();
  const avatar = app.getByTestId('avatar');

  await drag(avatar, 0, 250);
  await expect.poll(top).toBeGreaterThan(y + 500);
  // Fails while another page lies over it.
  const list = app.getByLabel('Workouts');
  await list.click({ trial: true });
  await expect(list.getByText('RUNNING').first()).toBeVisible();
  await list.evaluate((months) => (months.scrollTop = months.scrollHeight));
  await expect(list.getByText('APRIL 2016')).toBeVisible();

  // By its place: to reach the avatar while it swings out of sight, the driver would scroll what no finger can.
  const { x, y: listTop, width, height } = (await list.boundingBox())!;
  const handle = listTop + height;
  // The avatar has come to rest once its top is at the lower edge of the list, give or take five
  // pixels. Pressing earlier would miss it.
  await expect.poll(async () => (await avatar.boundingBox())!.y).toBeGreaterThan(handle - 5);
  await page.mouse.move(x + width / 2, handle + 20);
  await page.mouse.down();
  // From 20 pixels below the edge to 230 above it, the way back is 250 pixels, as long as the pull
  // that opened the list. The steps make it a drag rather than a jump.
  await page.mouse.move(x + width / 2, handle - 230, { steps: 10 });
  await page.mouse.up();
  await expect.poll(top).toBeCloseTo(y, 0);
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('the calendar opens with the chosen day and the name of its month', async ({
    page,
    address,
  }) => {
    // The four presses below have to lead from December to August 2026, so they rely on the date
    // of this scene.
    const app = await openSynced(page, address, 'firmware offer');
    const days = app.getByRole('slider', { name: 'DAY' });
    const months = app.getByRole('slider', { name: 'MONTH' });
    const lastSunday = app.getByRole('button', { name: '30', exact: true });
    await tap(days);
    // August 2026 has days in six weeks.
    for (let month = 12; month > 8; month -= 1) await months.press('ArrowLeft');
    // With weeks that begin on Sunday, 1 August 2026 is alone in the first row and the 30th opens
    // the sixth, the hardest one to fit on this screen.
    await tap(lastSunday);
    await expect(days).toHaveAttribute('aria-valuetext', 'Sunday 30 August 2026');
    await expect(months).toBeHidden();
    await tap(days);
    for (const part of [months.getByText('August'), lastSunday])
      await expect(part).toBeInViewport({ ratio: 1 });

    // From the week of an earlier day on, the rest of the month is in sight.
    await tap(app.getByRole('button', { name: '16', exact: true }));
    await expect(months).toBeHidden();
    await tap(days);
    await expect(lastSunday).toBeInViewport({ ratio: 1 });
  });
});

test('another month begins at the top of a calendar that is too small for its weeks', async ({
  page,
  address,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const app = await openSynced(page, address, 'firmware offer');
  await tap(app.getByRole('slider', { name: 'DAY' }));
  const months = app.getByRole('slider', { name: 'MONTH' });
  const first = app.getByRole('button', { name: '1', exact: true });
  // The calendar opens at the chosen day, which leaves the first row at least partly out of sight.
  // Without this check the one after the key press would prove nothing.
  await expect(first).not.toBeInViewport({ ratio: 1 });
  await months.press('ArrowLeft');
  await expect(first).toBeInViewport({ ratio: 1 });
});

test.describe('far from the service', () => {
  test.use({ timezoneId: 'Asia/Kolkata' });

  test("the past is of the phone's zone, and rows that are covered log nothing", async ({
    page,
    address,
  }) => {
    const errors: string[] = [];
    // Listening has to begin before the scene opens, or errors from the first drawing would be
    // missed.
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    const app = await openSynced(page, address, 'rows');
    const past = await page.request.get(`${address}control/samples/${robin.id}/step`);
    // The half hour in this zone gives away hours that were cut in UTC: 09:00 here is 03:30 there.
    expect((await past.json())[0].datetime).toMatch(/:00:00\.000\+05:30$/);

    await tap(app.getByRole('slider', { name: 'DAY' }));
    await tap(app.getByRole('tab', { name: 'WEEK' }));
    await tap(app.getByRole('button', { name: '1', exact: true }));
    await expect(app.getByRole('slider', { name: 'WEEK' })).toBeVisible();
    // Only complaints about negative values matter here; other errors in the console do not fail
    // the test.
    expect(errors.filter((error) => error.includes('negative'))).toEqual([]);
  });
});
