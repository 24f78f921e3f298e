import { test as base, type FrameLocator, type Locator, type Page } from '@playwright/test';

interface Fixtures {
  /** The app inside the phone's frame, started. */
  app: FrameLocator;
}

/** Each worker opens a simulator of its own; each test gets a browser without a past. */
export const test = base.extend<Fixtures, { address: string }>({
  address: [
    async ({}, provide) => {
      const { openSimulator } = (await import('../scripts/simulator.mjs')) as {
        openSimulator: () => Promise<{ address: string; close: () => void }>;
      };
      const simulator = await openSimulator();
      await provide(simulator.address);
      simulator.close();
    },
    { scope: 'worker' },
  ],
  app: async ({ page, address }, provide) => {
    await page.goto(address);
    await provide(page.frameLocator('iframe[title="Phone"]'));
  },
});

/** Of the pages on the stack only the one on top can be seen. */
export const onTop = (app: FrameLocator, name: string | RegExp): Locator =>
  app.getByRole('button', { name, exact: true }).locator('visible=true').last();

export async function press(app: FrameLocator, ...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) await onTop(app, name).click();
}

/** A section of the panel, with its group opened. */
export async function controls(page: Page, title: string): Promise<Locator> {
  const section = page.locator(`.controls section[aria-label="${title}"]`);
  const group = await section.evaluate((found) => found.parentElement?.dataset.group);
  if (group) await page.getByRole('tab', { name: group, exact: true }).click();
  return section;
}

/** Lets the devices hurry through what is not the flow's subject. */
export async function hurried(page: Page, steps: () => Promise<unknown>): Promise<void> {
  const setPace = (pace: number) =>
    page.waitForFunction(
      (to) => window.simulator && (window.simulator.phone.devices.pace = to),
      pace,
    );
  await setPace(0.01);
  await steps();
  await setPace(1);
}

export { expect } from '@playwright/test';
