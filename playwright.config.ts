import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/buildOnce.ts',
  timeout: 60_000,
  fullyParallel: true,
  workers: 4,
  reporter: 'list',
  use: {
    viewport: { width: 1000, height: 940 },
    launchOptions: { executablePath: process.env.CHROMIUM || undefined },
    screenshot: 'only-on-failure',
  },
});
