import { middle } from './support/median.mjs';
import { withBrowser } from './support/withBrowser.mjs';

const OPENINGS = 15;
const MONTHS_IN_SIGHT = 8;
/** A day of the first month that the list knows. */
const FIRST_MONTH = new Date(2016, 3, 20, 12).getTime();

const appOf = (page) => page.frame({ url: /app\.html/ });

async function begin(page, address, scene) {
  await page.goto(`${address}?scene=${scene}`);
  await page
    .frameLocator('iframe')
    .getByText(/^Last sync/)
    .waitFor();
  // What the watch brought with the connection is sent by then.
  await page.waitForTimeout(8000);
}

/** A move a frame, as a finger makes them. */
async function drag(page, x, y, by) {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + by, y, { steps: 40 });
  await page.mouse.up();
}

async function longestChartFrame(page, address) {
  await page.route(/heartrate.*by-5-minutes/, async (route) => {
    const json = await (await route.fetch()).json();
    json.data[0].values = Array.from({ length: 288 }, (_, at) => 60 + ((at * 37) % 70));
    await route.fulfill({ json });
  });
  await begin(page, address, 'watch');
  const app = appOf(page);
  await app.getByRole('button', { name: /BPM/ }).click();
  await page.waitForTimeout(3000);
  const { x, y, width } = await app.getByTestId('plot').boundingBox();
  const [across, down] = [x + width / 2, y + 60];

  await app.evaluate(() => {
    window.frameTimes = [];
    const note = (time) => window.frameTimes.push(time) && requestAnimationFrame(note);
    requestAnimationFrame(note);
  });
  for (let round = 0; round < 3; round += 1) {
    await page.keyboard.down('Shift');
    await drag(page, across, down, 120);
    await page.keyboard.up('Shift');
    for (const by of [-140, 140]) await drag(page, across, down, by);
  }
  const times = await app.evaluate(() => window.frameTimes);
  if ((await app.locator('text', { hasText: /^\d\d:[0-5]0$/ }).count()) < 3)
    throw new Error('The chart was not zoomed');
  return Math.max(...times.slice(1).map((time, at) => time - times[at]));
}

/** Runs in the app's frame: from the touch of the avatar to the frame that shows the workouts, and so many months below them. */
function openList(months) {
  const avatar = document.querySelector('[data-testid=avatar]');
  return new Promise((resolve) => {
    const began = performance.now();
    new MutationObserver((_, observer) => {
      const list = document.querySelector('[aria-label=Workouts]');
      if (!list?.textContent.includes('RUNNING')) return;
      if (list.querySelectorAll('[aria-expanded]').length < months) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - began)));
    }).observe(document, { childList: true, subtree: true });
    avatar.dispatchEvent(new MouseEvent('mousedown', { bubbles: true, buttons: 1 }));
  });
}

/** Opens the list in turn today and in its first month, with the same workouts on top. */
async function listOpenings(page, address) {
  const sports = [1, 2, 3, 4, 5].map((day) => {
    const startTime = `2016-04-0${day}T08:00:00`;
    return { id: String(day), mode: 1, startTime, endTime: startTime };
  });
  await page.route(/\/v1\/sport\/startTime/, (route) => route.fulfill({ json: { sports } }));
  await begin(page, address, 'dashel');
  const times = [[], []];
  for (let i = 0; i < OPENINGS; i++)
    for (const [at, clockAhead] of [0, FIRST_MONTH - Date.now()].entries()) {
      await page.evaluate((ahead) => {
        const { phone } = window.simulator;
        // The watch stays out of it: it would tell of ten years.
        phone.devices.link.setBluetooth(false);
        phone.set({ clockAhead: ahead });
        document.querySelector('iframe').contentWindow.location.reload();
      }, clockAhead);
      await page.waitForTimeout(2500);
      times[at].push(await appOf(page).evaluate(openList, at === 0 ? MONTHS_IN_SIGHT : 0));
      const months = await appOf(page)
        .getByText(/^[A-Z]+ 20\d\d$/)
        .count();
      if (months > 0 !== (at === 0)) throw new Error(`The list has ${months} older months`);
    }
  return times;
}

/** How smoothly a day of heart rates is zoomed, and what the years cost the list of workouts. */
export const measure = ({ address, browserPath }) =>
  withBrowser(browserPath, { width: 390, height: 844 }, async (page) => {
    const frame = await longestChartFrame(page, address);
    const times = await listOpenings(page, address);
    const [years, month] = times.map(middle);
    const ratio = years / month;
    return [
      {
        name: 'longest frame while 288 heart rates are pinched and panned',
        value: frame.toFixed(0),
        unit: 'ms',
        target: 32,
        ok: frame <= 32,
      },
      {
        name: `workouts of ten years open in ${years.toFixed(0)} ms, those of one month in ${month.toFixed(0)} ms`,
        value: ratio.toFixed(2),
        target: 1.5,
        ok: ratio <= 1.5,
      },
    ];
  });
