/*
 * Writes a page that refers to the SVG files of one folder, opens it in a browser and saves a
 * picture of the whole page beside it. Everything runs once from top to bottom, and the page has
 * to be on disk before the browser can open it.
 */
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { chromium } from '@playwright/test';
import { findBrowser } from '../findBrowser.mjs';

/**
 * Lays the pictures of a folder of static/ side by side, to judge them together:
 * node scripts/pictures/sheet.mjs devices 300
 */

const [, , folder = 'devices', size = '160'] = process.argv;
const home = fileURLToPath(new URL('../../', import.meta.url));
const from = join(home, 'static', folder);
/**
 * Numeric comparison puts a name with 2 before one with 10.
 */
const files = readdirSync(from, { recursive: true })
  .filter((file) => file.endsWith('.svg'))
  .map((file) => join(from, file))
  .sort(new Intl.Collator('en', { numeric: true }).compare);

const cell = (file) => `<figure style="margin:0 12px 12px 0;width:${size}px;text-align:center">
  <img src="${pathToFileURL(file)}" style="width:100%;height:auto">
  <figcaption>${relative(from, file).replace(/\.svg$/, '')}</figcaption>
</figure>`;
const page = `<body style="margin:12px;background:#dfe4ea;font:10px sans-serif;color:#777">
  <div style="display:flex;flex-wrap:wrap;align-items:end">${files.map(cell).join('')}</div>`;

const out = join(home, 'test-results');
mkdirSync(out, { recursive: true });
writeFileSync(join(out, 'pictures.html'), `<!doctype html><meta charset="utf-8">${page}`);
const browser = await chromium.launch({ executablePath: findBrowser() });
/**
 * The width decides how many pictures share a row: at size 300 each takes 312 of the 1476 between
 * the margins, so four fit. The height may be small because the screenshot covers the full page.
 */
const view = await browser.newPage({ viewport: { width: 1500, height: 200 } });
await view.goto(pathToFileURL(join(out, 'pictures.html')).href);
await view.screenshot({ path: join(out, 'pictures.png'), fullPage: true });
await browser.close();
console.log(`${files.length} pictures in test-results/pictures.png`);
