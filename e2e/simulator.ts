import { test as base, type FrameLocator } from '@playwright/test';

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

export { expect } from '@playwright/test';
