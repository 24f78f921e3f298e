import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { findBrowser } from '../findBrowser.mjs';
import { Picture, rect } from './kit/svg.mjs';
import { mark } from './parts/earbuds.mjs';
import { logo } from './sets/login.mjs';

/** Makes the icons and the splash picture of the maker's logo. Phones take these as PNG only. */

const PALE = '#f4f6f8';
const pictures = {
  icon: [
    256,
    256,
    (art) => [
      rect(0, 0, 256, 256, 0, {
        fill: art.linear(['#2b3038', '#121418', '#08090b'], [0.2, 0, 0.7, 1]),
      }),
      mark(126, 125, 72, PALE),
    ],
  ],
  // Android cuts its own shape out of the middle two thirds.
  mark: [256, 256, () => mark(127, 126, 48, PALE)],
  splash: [240, 136, () => logo(PALE)],
};

const folder = fileURLToPath(new URL('../../static/app/', import.meta.url));
mkdirSync(folder, { recursive: true });
const browser = await chromium.launch({ executablePath: findBrowser() });
for (const [name, [width, height, draw]] of Object.entries(pictures)) {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 4 });
  const art = new Picture(width, height);
  await page.setContent(`<body style="margin:0">${art.file(draw(art))}`);
  await page.screenshot({ path: join(folder, `${name}.png`), omitBackground: true });
}
await browser.close();
