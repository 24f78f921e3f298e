import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/findBrowser.mjs';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/buildOnce.ts',
  timeout: 60_000,
  expect: { timeout: 15_000 },
  fullyParallel: true,
  workers: 4,
  reporter: 'list',
  use: {
    viewport: { width: 1000, height: 940 },
    launchOptions: { executablePath: findBrowser() },
    screenshot: 'only-on-failure',
  },
});
