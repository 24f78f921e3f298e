import { longestFrame } from './support/longestFrame.mjs';
import { withBrowser } from './support/withBrowser.mjs';

const LIMIT = 32;

/** Opens a page of the watch-face tab, and answers the app's frame. */
async function open(page, address, scene, entry) {
  await page.goto(`${address}?scene=${scene}`);
  await page
    .frameLocator('iframe')
    .getByText(/^Last sync .* at /)
    .waitFor();
  // What the watch brought with the connection is sent by then.
  await page.waitForTimeout(8000);
  const app = page.frame({ url: /app\.html/ });
  await app.getByLabel('Watch faces', { exact: true }).click();
  await app.getByLabel(entry).click();
  await page.waitForTimeout(2000);
  return app;
}

async function scrollPresets(page, address) {
  const app = await open(page, address, 'pemra', 'SELECT A WATCH FACE');
  const last = app.getByLabel('Watch face 31');
  await app.getByLabel('Watch face 3', { exact: true }).hover();
  const longest = await longestFrame(app, async () => {
    for (let turn = 0; turn < 100; turn++) {
      await page.mouse.wheel(0, 40);
      await page.waitForTimeout(16);
    }
  });
  if ((await last.boundingBox()).y > page.viewportSize().height)
    throw new Error('The grid was not scrolled to its end');
  return longest;
}

async function dragDesign(page, address) {
  const app = await open(page, address, 'own faces', 'MY CREATIONS');
  const { x, y } = await app.getByLabel('Stored watch face 1').boundingBox();
  await app.getByLabel('Saved watch face 2').hover();
  const longest = await longestFrame(app, async () => {
    await page.mouse.down();
    for (const across of [0, 180, 60]) await page.mouse.move(x + across, y + 30, { steps: 40 });
    await page.mouse.up();
  });
  await app.getByText(/^Do you want to send/).waitFor();
  return longest;
}

/** How smoothly the 31 presets of a Pemra scroll, and a design follows the finger. */
export async function measure({ address, browserPath }) {
  const acts = {
    'longest frame of an empty page': (page) => longestFrame(page, () => page.waitForTimeout(2000)),
    'longest frame while 31 presets are scrolled': scrollPresets,
    'longest frame while a design is dragged': dragDesign,
  };
  const rows = [];
  for (const [name, act] of Object.entries(acts)) {
    // Each in a browser of its own, in which no earlier scene is left to be cleared away.
    const value = await withBrowser(browserPath, { width: 390, height: 844 }, (page) =>
      act(page, address),
    );
    rows.push({ name, value: value.toFixed(0), unit: 'ms', target: LIMIT, ok: value <= LIMIT });
  }
  return rows;
}
