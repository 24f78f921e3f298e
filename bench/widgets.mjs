import { chromium } from '@playwright/test';
import { longestFrame } from './support/longestFrame.mjs';

const limit = 32;
/** A machine that holds 60 frames a second has none longer than this on an empty page. */
const steady = 20;
const tries = 5;

async function drag(page, from, by, steps) {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  for (let i = 1; i <= steps; i++) {
    await page.mouse.move(from.x + (by.x * i) / steps, from.y + (by.y * i) / steps);
    await page.waitForTimeout(8);
  }
  await page.mouse.up();
}

const middle = ({ x, y, width, height }) => ({ x: x + width / 2, y: y + height / 2 });

/** Pulls the wheel slowly, throws it both ways, and waits until it rests. */
async function turnWheel(page) {
  const at = middle(await page.getByRole('slider', { name: 'Height' }).boundingBox());
  await drag(page, at, { x: 0, y: -110 }, 60);
  for (const y of [-100, 100]) {
    await page.waitForTimeout(400);
    await drag(page, { x: at.x, y: at.y - y }, { x: 0, y: 2 * y }, 8);
  }
  await page.waitForTimeout(1400);
}

/** Moves along the whole chart and back, so that the read-out shows point after point. */
async function readChart(page) {
  const title = await page.getByText('A day of 288 values').boundingBox();
  const from = { x: 60, y: title.y + 100 };
  await drag(page, from, { x: 300, y: 0 }, 120);
  await drag(page, { x: 360, y: from.y }, { x: -300, y: 0 }, 120);
}

/** Frames of the widgets that are dragged, beside those of an empty page on the same machine. */
export async function measure({ address, browserPath }) {
  const browser = await chromium.launch({ executablePath: browserPath });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const rows = [];
  const tell = (name, value, target) =>
    rows.push({
      name,
      value: Math.round(value * 10) / 10,
      target,
      unit: 'ms',
      ok: value <= target,
    });

  const widgets = [
    ['A wheel of 241 rows, longest frame while dragged', 'Wheels', turnWheel],
    ['A chart of 288 points, longest frame while dragged', 'Charts', readChart],
  ];
  try {
    let idle = Infinity;
    for (const [name, show, act] of widgets) {
      let longest;
      // Other work on the machine shows on the empty page, too: such a try says nothing about the widget.
      for (let i = 0; i < tries; i++) {
        await page.goto('about:blank');
        const before = await longestFrame(page, () => page.waitForTimeout(1000));
        await page.goto(new URL(`gallery.html?show=${show}`, address).href);
        await page.getByText(show, { exact: true }).waitFor();
        await page.waitForTimeout(1000);
        longest = await longestFrame(page, () => act(page));
        await page.goto('about:blank');
        const after = await longestFrame(page, () => page.waitForTimeout(1000));
        idle = Math.max(before, after);
        if (idle <= steady) break;
      }
      tell(`An empty page beside it, longest frame`, idle, steady);
      tell(name, longest, limit);
    }
  } finally {
    await browser.close();
  }
  return rows;
}
