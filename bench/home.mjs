import { chromium } from '@playwright/test';

const STARTS = 9;
const DAYS = [1, 2, 3, 2, 1, 0];

const middle = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** Notes in the app's frame when its first page, which is still empty, and the first figures are there. */
function noteStart() {
  if (window === window.top) return;
  const seen = (window.seen = {});
  const look = () => {
    const root = document.getElementById('root');
    if (!root) return;
    if (root.querySelector('img')) seen.empty ??= performance.now();
    if (/[1-9]\d*\s*STEPS/.test(root.textContent)) seen.figures ??= performance.now();
  };
  new MutationObserver(look).observe(document, { childList: true, subtree: true });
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
  const browser = await chromium.launch({ executablePath: browserPath });
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.addInitScript(noteStart);
    await page.goto(`${address}?scene=watch`);
    await page.waitForFunction(() => window.simulator);
    // The watch hands over all that it counted when it connects.
    await page.evaluate(() => window.simulator.phone.devices.get('Corvik3 0417').wear(90));
    const phone = page.frameLocator('iframe[title="Phone"]');
    await phone.getByText('Corvik³').waitFor();
    await page.waitForTimeout(6000);

    const starts = [];
    for (let i = 0; i < STARTS; i++) {
      await page.evaluate(() => document.querySelector('iframe').contentWindow.location.reload());
      await phone.getByText('Corvik³').waitFor();
      starts.push(await page.frames()[1].evaluate(() => window.seen));
    }
    const ratio = middle(starts.map(({ empty, figures }) => figures / empty));

    await page.waitForTimeout(3000);
    const changes = [];
    const today = new Date();
    for (const back of DAYS) {
      const day = new Date(today.getFullYear(), today.getMonth(), today.getDate() - back);
      changes.push(await page.frames()[1].evaluate(pressDay, String(day.getDate())));
      await page.waitForTimeout(800);
    }
    const frames = Math.max(...changes.map((change) => change.frames));
    const whole = (values) => Math.round(middle(values));
    return [
      {
        name: "From the app's icon to its first, empty page",
        value: whole(starts.map(({ empty }) => empty)),
        unit: 'ms',
      },
      {
        name: "To today's figures, as a multiple of that",
        value: Math.round(ratio * 100) / 100,
        target: 1.3,
        ok: ratio <= 1.3,
      },
      {
        name: 'Another day on the home page',
        value: whole(changes.map(({ ms }) => ms)),
        unit: 'ms',
      },
      { name: 'Frames until it shows', value: frames, target: 1, ok: frames <= 1 },
    ];
  } finally {
    await browser.close();
  }
}
