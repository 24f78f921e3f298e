import { join } from 'node:path';
import { build } from 'vite';
import { project } from '../scripts/prepare.mjs';
import { median, middle } from './support/median.mjs';
import { withBrowser } from './support/withBrowser.mjs';

const STARTS = 60;
/** Chromium keeps a script compiled from its third run on, as a phone has it from the first. */
const WARM_UPS = 3;
const DAYS = [1, 2, 3, 2, 1, 0];

const EMPTY = 'An empty page';

/** Builds the same app once more, with an empty page in the place of a screen; answers where it lies. */
async function buildWithout(file, name) {
  const page = `import { Text } from 'react-native'; export const ${name} = () => <Text>${EMPTY}</Text>;`;
  let wasEmptied = false;
  const load = (id) => {
    wasEmptied ||= id.endsWith(file);
    return id.endsWith(file) ? page : null;
  };
  await build({
    configFile: join(project, 'vite.config.mts'),
    logLevel: 'error',
    base: `/without/${name}/`,
    plugins: [{ name: 'empty-page', enforce: 'pre', load }],
    build: {
      outDir: join(project, 'build/page/without', name),
      rolldownOptions: { input: join(project, 'sim/app.html') },
    },
  });
  if (!wasEmptied) throw new Error(`The app has no ${file}`);
  return `without/${name}/app.html`;
}

/** Runs in the app's frame before the app, and notes when today's steps or the empty page are there. */
function noteStart(empty) {
  const wanted = new RegExp(`${empty}|[1-9]\\d*\\s*STEPS`);
  new MutationObserver((_, observer) => {
    if (!wanted.test(document.getElementById('root')?.textContent ?? '')) return;
    observer.disconnect();
    // What is in the page is seen with the next frame.
    requestAnimationFrame(() => (window.shownAfter = performance.now()));
  }).observe(document, { childList: true, subtree: true });
}

/** Starts each of the apps in turn, again and again; answers how long each takes to show its page. */
async function measureStarts(page, apps) {
  const times = apps.map(() => []);
  for (let i = 0; i < WARM_UPS + STARTS; i++)
    for (const [at, app] of apps.entries()) {
      await page.evaluate((source) => (document.querySelector('iframe').src = `/${source}`), app);
      // By then a start is over, and the reading of the watch, which belongs to none of the next, hasn't begun.
      await page.waitForTimeout(1500);
      const time = await page.frames()[1].evaluate(() => window.shownAfter);
      if (!time) throw new Error(`${app} shows nothing`);
      times[at].push(time);
    }
  return times.map((all) => all.slice(WARM_UPS));
}

/** Presses a day on the strip; answers how many frames and ms its steps took to appear. */
function pressDay(day) {
  const steps = () => /(\d+)\s*STEPS/.exec(document.getElementById('root').textContent)?.[1];
  const before = steps();
  let frames = 0;
  const count = () => {
    frames += 1;
    next = requestAnimationFrame(count);
  };
  let next = requestAnimationFrame(count);
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`The steps of ${day} never came`)), 5000);
    const began = performance.now();
    frames = 0;
    const observer = new MutationObserver(() => {
      if (steps() === before) return;
      observer.disconnect();
      cancelAnimationFrame(next);
      clearTimeout(timer);
      resolve({ frames: frames + 1, ms: performance.now() - began });
    });
    observer.observe(document, { childList: true, subtree: true, characterData: true });
    const strip = document.querySelector('[role=slider][aria-label=DAY]');
    const item = [...strip.querySelectorAll('*')].find(
      (element) => element.childElementCount === 0 && element.textContent === day,
    );
    item.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  });
}

/** How fast the home page is there, and how fast it changes, on a phone with 90 days of data. */
export async function measure({ address, browserPath }) {
  const apps = [await buildWithout('/TodayGoal/TodayGoal.tsx', 'TodayGoal'), 'app.html'];
  return withBrowser(browserPath, { width: 390, height: 844 }, async (page) => {
    await page.addInitScript(noteStart, EMPTY);
    await page.goto(`${address}?scene=watch`);
    await page.waitForFunction(() => window.simulator);
    // The watch hands over all that it counted when it connects.
    await page.evaluate(() => window.simulator.phone.devices.get('Corvik3 0417').walk(4200));
    await page.frameLocator('iframe').getByText('Corvik³').waitFor();
    await page.waitForTimeout(6000);

    const [empty, figures] = (await measureStarts(page, apps)).map(middle);
    const ratio = figures / empty;
    await page.waitForTimeout(3000);
    const changes = [];
    const today = new Date();
    for (const back of DAYS) {
      const day = new Date(today.getFullYear(), today.getMonth(), today.getDate() - back);
      changes.push(await page.frames()[1].evaluate(pressDay, String(day.getDate())));
      await page.waitForTimeout(800);
    }
    const frames = Math.max(...changes.map((change) => change.frames));
    return [
      {
        name: `today's figures after ${figures.toFixed(0)} ms, the same app with an empty home page after ${empty.toFixed(0)} ms`,
        value: ratio.toFixed(2),
        target: 1.3,
        ok: ratio <= 1.3,
      },
      {
        name: `frames until another day shows, in ${median(changes.map(({ ms }) => ms)).toFixed(0)} ms`,
        value: frames,
        target: 1,
        ok: frames <= 1,
      },
    ];
  });
}
