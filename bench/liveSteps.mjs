import { chromium } from '@playwright/test';

const SECONDS = 5;

/** React tells this hook of each time that it changes something. */
const countChanges = () => {
  window.changes = 0;
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    renderers: new Map(),
    inject: () => 1,
    onScheduleFiberRoot: () => {},
    onCommitFiberRoot: () => (window.changes += 1),
    onCommitFiberUnmount: () => {},
    onPostCommitFiberRoot: () => {},
  };
};

/** What the pages do while a connected watch sends its steps every second. */
export async function measure({ address, browserPath }) {
  const browser = await chromium.launch({ executablePath: browserPath });
  const page = await browser.newPage({ viewport: { width: 1000, height: 940 } });
  await page.addInitScript(countChanges);
  await page.goto(`${address}?scene=watch`);
  await page.getByText('Corvik3 0417, linked').waitFor({ state: 'attached' });
  await page.getByLabel('Keep walking').check();

  const app = page.frame({ url: /app\.html/ });
  const changes = async () => {
    // What the page does when it opens, and what the watch brought with the connection, is over by then.
    await page.waitForTimeout(4000);
    const before = await app.evaluate(() => window.changes);
    await page.waitForTimeout(SECONDS * 1000);
    return (await app.evaluate(() => window.changes)) - before;
  };
  const shown = await changes();
  let hidden = 0;
  for (const tab of (await app.getByRole('tab').all()).slice(1)) {
    await tab.click();
    hidden += await changes();
  }
  await browser.close();
  return [
    { name: `Changes in ${SECONDS} s of walking, on the home page`, value: shown, ok: shown > 0 },
    {
      name: 'On the pages that show no steps',
      value: hidden,
      target: 0,
      ok: hidden === 0,
    },
  ];
}
