/*
 * Measures in a browser what a long history of weigh-ins costs the app: the longest gap between
 * frames while the weight chart is dragged and swiped, and the time from a reload until the
 * dashboard shows a weight. The chart part runs in one scene; the opening part restarts two scenes
 * in turn and compares their medians. The chart comes first in measure, since the init script that
 * the openings add stays on the page for all its later loads.
 */
import { median } from './support/median.mjs';
import { withBrowser } from './support/withBrowser.mjs';

/**
 * An odd count, so that the median is a time really measured: the fourth of seven.
 */
const OPENINGS = 7;

const appOf = (page) => page.frame({ url: /app\.html/ });
const gaugeOf = (page) => page.frameLocator('iframe').getByRole('button', { name: /^Weight \d/ });

/** Runs in the app's frame from its start: notes the frame that shows the newest weight. */
function noteDashboard() {
  // Only a label with a digit after "Weight " counts. The timeout inside the frame callback runs
  // once that frame's work is done, and performance.now() starts at zero with each load, so
  // shownAt is already the duration.
  new MutationObserver((_, observer) => {
    if (!/^Weight \d/.test(document.querySelector('[aria-label^="Weight "]')?.ariaLabel)) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => (window.shownAt = performance.now())));
  }).observe(document, { childList: true, subtree: true, attributes: true });
}

async function restart(page) {
  await page.waitForTimeout(1500);
  // The wait for the navigation has to begin before the reload, which could otherwise be over
  // unnoticed.
  await Promise.all([
    appOf(page).waitForNavigation(),
    appOf(page).evaluate(() => location.reload()),
  ]);
  return (await appOf(page).waitForFunction(() => window.shownAt)).jsonValue();
}

/** Starts the app in turn with three years of weigh-ins and with one. */
async function openings(page, address) {
  await page.addInitScript(noteDashboard);
  const times = [[], []];
  // The scenes alternate within a round, so that a machine growing slower burdens both alike.
  for (let i = 0; i < OPENINGS; i++)
    for (const [at, scene] of ['scale', 'no weigh-ins'].entries()) {
      await page.goto(`${address}?scene=${scene}`);
      await page.frameLocator('iframe').getByText('This week').waitFor();
      // This adds one weigh-in to either scene, which is why the scene without any stands for
      // "one".
      await page.evaluate(() => window.simulator.phone.scales.stepOn(78));
      // The first start of a scene has the browser's caches against it.
      await restart(page);
      times[at].push(await restart(page));
    }
  return times.map(median);
}

async function longestChartFrames(page, address) {
  await page.goto(`${address}?scene=scale`);
  await gaugeOf(page).click();
  await page.waitForTimeout(3000);
  const app = appOf(page);
  const { x, y, height } = await app.getByTestId('weight chart').boundingBox();
  const drag = async (from, to, steps) => {
    await page.mouse.move(x + from, y + height / 2);
    await page.mouse.down();
    await page.mouse.move(x + to, y + height / 2, { steps });
    await page.mouse.up();
    await page.waitForTimeout(600);
  };
  // The array also marks its own run: the next call puts a new one in window.frameTimes, and the
  // older loop ends at its next frame.
  const longest = async (moves) => {
    await app.evaluate(() => {
      const times = (window.frameTimes = []);
      const note = (time) =>
        times === window.frameTimes && times.push(time) && requestAnimationFrame(note);
      requestAnimationFrame(note);
    });
    await moves();
    const times = await app.evaluate(() => window.frameTimes);
    // After slice(1) the index lags by one, so each time meets the one before it: 0, 16 and 50
    // give 16 and 34, and the answer is 34.
    return Math.max(...times.slice(1).map((time, at) => time - times[at]));
  };

  const dragging = await longest(async () => {
    for (const [from, to] of [
      [40, 290],
      [290, 40],
    ])
      await drag(from, to, 90);
  });
  const swiping = await longest(async () => {
    for (let swipes = 0; swipes < 10; swipes += 1) await drag(100, 220, 8);
  });
  const reached = await app
    .getByText(/^\w+\.20\d\d$/)
    .first()
    .textContent();
  // Guards against swipes that moved nothing and so look smooth: in 2026 a label ending in 2024
  // passes, one ending in 2025 throws.
  if (new Date().getFullYear() - Number(reached.slice(-4)) < 2)
    throw new Error(`The swipes led to ${reached}`);
  return { dragging, swiping };
}

/** What three years of weigh-ins cost the scale's charts and its dashboard. */
export const measure = ({ address, browserPath }) =>
  withBrowser(browserPath, { width: 390, height: 844 }, async (page) => {
    const { dragging, swiping } = await longestChartFrames(page, address);
    const [years, one] = await openings(page, address);
    // The limit is held against the unrounded time: 32.4 is shown as 32 and still fails.
    const frame = (name, ms) => ({
      name,
      value: ms.toFixed(0),
      unit: 'ms',
      target: 32,
      ok: ms <= 32,
    });
    return [
      frame('longest frame while a finger drags across a chart of weights', dragging),
      frame('longest frame while it swipes back through three years', swiping),
      {
        name: `the scale's dashboard shows in ${years.toFixed(0)} ms with three years, in ${one.toFixed(0)} ms with one weigh-in`,
        value: (years / one).toFixed(2),
        target: 1.2,
        ok: years / one <= 1.2,
      },
    ];
  });
