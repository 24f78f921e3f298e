import dayjs from 'dayjs';
import { robin } from '../sim/scenes/parts/people';
import { expect, hurried, test } from './simulator';

test('steps arrive while the watch is worn, a pull syncs, and last week leads back to today', async ({
  page,
  address,
}) => {
  await page.goto(`${address}?scene=watch`);
  const app = page.frameLocator('iframe[title="Phone"]');
  const ring = app.getByRole('button', { name: /STEPS/ });
  const steps = async () => Number(/\d+/.exec((await ring.textContent()) ?? '')?.[0]);
  const reading = app.getByRole('progressbar', { name: 'Refresh' });
  const told = () => page.locator('.arrivals b', { hasText: /^setTime$/ }).count();
  await hurried(page, async () => {
    await expect(app.getByText(/^Last sync/)).toBeVisible();
    await expect(reading).toBeHidden();
  });

  const before = await steps();
  // By day the wearer takes a few steps of their own meanwhile.
  const hundredsMore = async () => Math.floor(((await steps()) - before) / 100);
  await page.getByRole('button', { name: 'Walk 100 steps' }).click();
  await expect.poll(hundredsMore).toBe(1);

  const toldBefore = await told();
  await ring.hover();
  const { x, y } = (await ring.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(x + 80, y + 330, { steps: 10 });
  await Promise.all([reading.waitFor(), page.mouse.up()]);
  await expect(reading).toBeHidden();
  await expect.poll(told).toBe(toldBefore + 1);
  expect(await hundredsMore()).toBe(1);

  const days = app.getByRole('slider', { name: 'DAY' });
  const today = await days.getAttribute('aria-valuetext');
  await days.click();
  await app.getByRole('tab', { name: 'WEEK' }).click();
  // A week of the month that the calendar shows, whichever day today is.
  await app.getByRole('button', { name: '1', exact: true }).click();
  const weeks = app.getByRole('slider', { name: 'WEEK' });
  await expect(app.getByRole('tab', { name: 'WEEK' })).toBeHidden();
  await weeks.press('End');
  await weeks.press('ArrowLeft');
  await expect(weeks).toHaveAttribute(
    'aria-valuetext',
    dayjs().subtract(1, 'week').day(0).format('D MMMM YYYY'),
  );
  await expect(reading).toBeHidden();
  await expect.poll(hundredsMore).toBeGreaterThan(1);

  const back = app.getByRole('button', { name: 'TODAY' });
  await expect(back).toBeHidden();
  for (let week = 0; week < 3; week += 1) await weeks.press('ArrowLeft');
  await back.click();
  await expect(days).toHaveAttribute('aria-valuetext', today!);
  await expect.poll(hundredsMore).toBe(1);
});

test('a Dashel2 has its workouts behind the home page, and the way back', async ({
  page,
  address,
}) => {
  await page.goto(`${address}?scene=dashel`);
  const app = page.frameLocator('iframe[title="Phone"]');
  await hurried(page, () => expect(app.getByText(/^Last sync/)).toBeVisible());
  const days = app.getByRole('slider', { name: 'DAY' });
  const top = async () => (await days.boundingBox())!.y;
  const { x, y, width } = (await days.boundingBox())!;
  const drag = async (from: number, by: number) => {
    await page.mouse.move(x + width / 2, from);
    await page.mouse.down();
    await page.mouse.move(x + width / 2, from + by, { steps: 10 });
    await page.mouse.up();
  };

  const avatar = y - 80;
  // Waits until nothing lies over the page.
  await app.getByTestId('avatar').hover();
  await drag(avatar, 250);
  await expect.poll(top).toBeGreaterThan(y + 500);
  // Fails while another page lies over it.
  await app.getByLabel('Workouts').click({ trial: true });
  await drag(avatar + (await top()) - y, -250);
  await expect.poll(top).toBeCloseTo(y, 0);
});

test.describe('far from the service', () => {
  test.use({ timezoneId: 'Asia/Kolkata' });
  const zone = Intl.DateTimeFormat().resolvedOptions().timeZone;
  test.afterEach(({ request, address }) =>
    request.put(`${address}control/zone`, { data: { name: zone } }),
  );

  test("the past is of the phone's zone, and rows that are covered log nothing", async ({
    page,
    address,
  }) => {
    const errors: string[] = [];
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    await page.goto(`${address}?scene=rows`);
    const app = page.frameLocator('iframe[title="Phone"]');
    await hurried(page, () => expect(app.getByText(/^Last sync/)).toBeVisible());
    const past = await page.request.get(`${address}control/samples/${robin.id}/step`);
    expect((await past.json())[0].datetime).toMatch(/:00:00\.000\+05:30$/);

    await app.getByRole('slider', { name: 'DAY' }).click();
    await app.getByRole('tab', { name: 'WEEK' }).click();
    await app.getByRole('button', { name: '1', exact: true }).click();
    await expect(app.getByRole('slider', { name: 'WEEK' })).toBeVisible();
    expect(errors.filter((error) => error.includes('negative'))).toEqual([]);
  });
});
