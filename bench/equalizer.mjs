import { longestFrame } from './support/longestFrame.mjs';
import { withBrowser } from './support/withBrowser.mjs';

const LIMIT = 32;

/** How smoothly a slider follows the finger, and whether the phone plays the level at which it stops. */
export const measure = ({ address, browserPath }) =>
  withBrowser(browserPath, { width: 390, height: 844 }, async (page) => {
    await page.goto(`${address}?scene=earbuds`);
    await page
      .frameLocator('iframe')
      .getByText(/^Oryne 1/)
      .waitFor();
    await page.waitForTimeout(2000);
    const app = page.frame({ url: /app\.html/ });
    const knob = app.getByRole('slider', { name: '910 Hz' });
    const { x, y, width, height } = await knob.boundingBox();
    const track = await knob.locator('..').boundingBox();
    const [across, start] = [x + width / 2, Math.round(y + height / 2)];
    const up = 40;

    await page.mouse.move(across, start);
    const longest = await longestFrame(app, async () => {
      await page.mouse.down();
      for (const by of [-60, 60, -up]) await page.mouse.move(across, start + by, { steps: 40 });
      await page.mouse.up();
    });
    await page.waitForTimeout(500);
    const held = await page.evaluate(() => window.simulator.phone.devices.sound.levels[2]);
    const off = 30 * Math.abs(held - (0.5 + up / (track.height - height)));
    return [
      {
        name: 'longest frame while a slider is dragged',
        value: longest.toFixed(0),
        unit: 'ms',
        target: LIMIT,
        ok: longest <= LIMIT,
      },
      {
        name: "from the finger's level to the phone's",
        value: off.toFixed(2),
        unit: 'dB',
        target: 0.1,
        ok: off <= 0.1,
      },
    ];
  });
