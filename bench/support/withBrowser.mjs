import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';

/** Measures on a page of a browser with a profile, as people have: without one Chromium compiles every script anew. */
export async function withBrowser(executablePath, viewport, measure, args = []) {
  const profile = mkdtempSync(join(tmpdir(), 'rivanta-'));
  const browser = await chromium.launchPersistentContext(profile, {
    executablePath,
    viewport,
    args,
  });
  try {
    return await measure(await browser.newPage());
  } finally {
    await browser.close();
    rmSync(profile, { recursive: true, force: true });
  }
}
