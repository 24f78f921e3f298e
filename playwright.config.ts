import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/findBrowser.mjs';
import { freeCores } from './scripts/freeCores.mjs';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/buildOnce.ts',
  // Only a flow that fails waits this long, and a busy machine fails none.
  timeout: 180_000,
  expect: { timeout: 40_000 },
  fullyParallel: true,
  workers: freeCores(2),
  reporter: 'list',
  use: {
    timezoneId: 'UTC',
    viewport: { width: 1280, height: 940 },
    launchOptions: { executablePath: findBrowser() },
    screenshot: 'only-on-failure',
  },
});
