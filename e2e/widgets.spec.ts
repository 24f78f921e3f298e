/*
 * Tries the gallery's wheels, charts and swiping with low-level input, each test on the one part
 * that `show` names. Touches go through `stroke`, mouse input through `page.mouse` or `drag`.
 * Targets are measured from bounding boxes, and where a widget may still be moving, its position
 * is polled until it has settled.
 */
import type { Locator, Page } from '@playwright/test';
import { drag, expect, test } from './simulator';

// The chart test touches at x = 372, which needs this width of 390.
test.use({ viewport: { width: 390, height: 844 }, hasTouch: true });

/** Longer than a wheel remembers a finger's speed, from the frame in which the page has heard the last move. */
const keepStill = (page: Page) =>
  page.evaluate(() => new Promise((done) => requestAnimationFrame(() => setTimeout(done, 200))));

/**
 * `boundingBox` gives null for an element that isn't visible, and the destructuring then throws. A
 * box at x 20 that is 100 wide has its middle at 70.
 */
async function middleOf(widget: Locator) {
  const { x, y, width, height } = (await widget.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}

/** Draws a finger along these points, and lets it rest before it lifts. */
async function stroke(page: Page, first: { x: number; y: number }, ...rest: (typeof first)[]) {
  // Playwright's own touchscreen only taps, so the drag is sent over the DevTools protocol, which
  // needs a Chromium browser.
  const screen = await page.context().newCDPSession(page);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [first] });
  for (const point of rest)
    await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [point] });
  // Lifting at once would leave the finger its speed, and a wheel would be thrown past the row
  // under test.
  await keepStill(page);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('a wheel follows the finger, the mouse and its wheel, and rests on a row', async ({
  page,
  address,
}) => {
  await page.goto(`${address}gallery.html?show=Wheels`);
  const wheel = page.getByRole('slider', { name: 'Height' });
  const { x, y } = await middleOf(wheel);
  // Checks the value told beside the wheel, then that the row's middle comes within a pixel of
  // `y`, the wheel's middle as measured before any input.
  const restsOn = async (row: string) => {
    await expect(page.getByText(`${row} cm`)).toBeVisible();
    const fromMiddle = async () => Math.abs((await middleOf(wheel.getByText(row))).y - y);
    await expect.poll(fromMiddle).toBeLessThan(1);
  };

  // Further down, 105 pixels make three rows, 178 to 175, or about 35 each. These 85 are some 2.4
  // rows, so the wheel has to settle on a row by itself.
  await stroke(page, { x, y }, { x, y: y - 40 }, { x, y: y - 85 });
  await restsOn('177');

  // Wheel events go to whatever lies under the pointer, so it has to be there first.
  await page.mouse.move(x, y);
  await page.mouse.wheel(0, 120);
  await restsOn('178');

  await page.mouse.down();
  await page.mouse.move(x, y + 105, { steps: 5 });
  await keepStill(page);
  await page.mouse.up();
  await restsOn('175');
});

test('a thrown wheel has its value as soon as it is let go', async ({ page, address }) => {
  await page.goto(`${address}gallery.html?show=Wheels`);
  const wheel = page.getByRole('slider', { name: 'Height' });
  const { x, y } = await middleOf(wheel);
  await page.mouse.move(x, y + 80);
  await page.mouse.down();
  await page.mouse.move(x, y - 80, { steps: 5 });
  // No `keepStill` comes before this, so the mouse lets go with its speed and throws the wheel.
  await page.mouse.up();
  // Read once, straight after the release; the checks below demand that the wheel comes to rest on
  // this very value.
  const height = (await wheel.getAttribute('aria-valuetext'))!;
  expect(Number(height)).toBeGreaterThan(175);
  await expect(page.getByText(`${height} cm`)).toBeVisible();
  const fromMiddle = async () => Math.abs((await middleOf(wheel.getByText(height))).y - y);
  await expect.poll(fromMiddle).toBeLessThan(1);
  expect(await wheel.getAttribute('aria-valuetext')).toBe(height);
});

test('a chart reads out the point under the finger, and keeps it', async ({ page, address }) => {
  await page.goto(`${address}gallery.html?show=Charts`);
  const { y: title } = await middleOf(page.getByText('A day of 288 values'));
  const y = title + 90;
  // 288 values a day are one every 5 minutes, so the last, number 287 from zero, stands at 1435
  // minutes: 23:55. It is looked for after the finger has lifted.
  await stroke(page, { x: 200, y }, { x: 300, y }, { x: 372, y });
  await expect(page.getByText('23:55')).toBeVisible();
});

test('a mouse turns pages and swipes a row aside, which is no press on it', async ({
  page,
  address,
}) => {
  await page.goto(`${address}gallery.html?show=Swiping`);
  const swipe = (text: string, by: number) => drag(page.getByText(text, { exact: true }), by);
  await swipe('Page 1', -150);
  await expect(page.getByText('Page 2')).toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'Next page' }).click();
  await expect(page.getByText('Page 3')).toBeInViewport({ ratio: 1 });
  // Page 3 is the last: a further swipe must leave it in full view.
  await swipe('Page 3', -150);
  await expect(page.getByText('Page 3')).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('button', { name: 'Next page' })).toBeHidden();

  await swipe('Tuesday', -160);
  await page.getByRole('button', { name: /delete/i }).click();
  await expect(page.getByText('Tuesday')).toBeHidden();
  // The drag also presses and releases the mouse on the row, which must not count as a press. The
  // click on Monday then shows that a real press is told.
  await expect(page.getByText('Nothing was pressed')).toBeVisible();
  await page.getByText('Monday').click();
  await expect(page.getByText('Monday was pressed')).toBeVisible();
});
