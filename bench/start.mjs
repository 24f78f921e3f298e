import { gzipSync } from 'node:zlib';
import { middle } from './support/median.mjs';
import { withBrowser } from './support/withBrowser.mjs';

const RUNS = 60;
/** Chromium keeps a script compiled from its third run on, as a phone has it from the first. */
const WARM_UPS = 3;

/** Loads a page into the phone's frame and presses its first button as soon as there is one, until something happens. */
const untilAnswered = (source) =>
  new Promise((resolve) => {
    const frame = document.querySelector('iframe[title="Phone"]');
    const begun = performance.now();
    const look = () => {
      const page = frame.contentDocument;
      const button = page?.querySelector('[role="button"], button');
      if (!button || !page.URL.endsWith(`?${begun}`)) return setTimeout(look);
      new MutationObserver((_, observer) => {
        observer.disconnect();
        resolve(performance.now() - begun);
      }).observe(page.body, { subtree: true, childList: true, characterData: true });
      button.click();
    };
    frame.src = `./${source}?${begun}`;
    look();
  });

async function scriptSize(page, address) {
  const scripts = new Set();
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.add(response.url());
  });
  await page.evaluate(untilAnswered, 'app.html');
  // Half a second after its first screen, the app begins to read the others.
  await page.waitForTimeout(300);
  const sizes = await Promise.all(
    [...scripts].map(async (url) => gzipSync(await (await fetch(url)).text()).length),
  );
  return sizes.reduce((sum, size) => sum + size, 0);
}

/** The time from the start of the app until its first screen answers a press, beside a page with one button. */
export async function measure({ address, browserPath }) {
  return withBrowser(browserPath, { width: 1000, height: 940 }, async (page) => {
    await page.goto(`${address}?scene=first%20start`);
    await page.frameLocator('iframe[title="Phone"]').getByRole('button').first().waitFor();
    const size = await scriptSize(page, address);

    const times = { 'app.html': [], 'empty.html': [] };
    for (let run = 0; run < WARM_UPS + RUNS; run += 1)
      for (const source of Object.keys(times)) {
        // What the page before still writes and reads belongs to none of them.
        await page.waitForTimeout(1500);
        times[source].push(await page.evaluate(untilAnswered, source));
      }
    const [app, empty] = Object.values(times).map((all) => middle(all.slice(WARM_UPS)));
    const ratio = app / empty;
    return [
      {
        name: `first screen answers a press after ${app.toFixed(0)} ms, an empty page after ${empty.toFixed(0)} ms`,
        value: ratio.toFixed(2),
        target: 1.5,
        ok: ratio <= 1.5,
      },
      {
        name: 'script for the first screen, compressed',
        value: (size / 1024).toFixed(0),
        unit: 'kB',
        target: 400,
        ok: size / 1024 < 400,
      },
    ];
  });
}
