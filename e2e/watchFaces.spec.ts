import type { Locator, Page } from '@playwright/test';
import { fromPng } from '../sim/bitmaps/formats';
import {
  atRest,
  expect,
  grab,
  hold,
  hurried,
  onTop,
  openSynced,
  press as pressIn,
  showsBriefly,
  test,
} from './simulator';

// A capture has the watch's pixels, whatever the screen's density.
test.use({ deviceScaleFactor: 2 });

async function openFaces(page: Page, address: string, scene: string) {
  const app = await openSynced(page, address, scene);
  await app.getByLabel('Watch faces', { exact: true }).click();
  const press = (...names: string[]) => pressIn(app, ...names);
  return { app, press };
}

const CELLS = 12;

/** The mean colours of a round picture, cell by cell, without the cells at its rim. */
async function coloursOf(picture: Locator): Promise<number[]> {
  const { width, height, pixels } = fromPng(await picture.screenshot());
  const sums = new Map<number, number[]>();
  for (let at = 0; at < width * height; at++) {
    const column = Math.floor(((at % width) / width) * CELLS);
    const row = Math.floor((Math.floor(at / width) / height) * CELLS);
    if (Math.hypot(column + 0.5 - CELLS / 2, row + 0.5 - CELLS / 2) > CELLS / 2 - 1) continue;
    const sum = sums.get(row * CELLS + column) ?? [0, 0, 0, 0];
    const pixel = [...pixels.subarray(4 * at, 4 * at + 3), 1];
    sums.set(
      row * CELLS + column,
      sum.map((value, part) => value + pixel[part]!),
    );
  }
  return [...sums.values()].flatMap((sum) => sum.slice(0, 3).map((value) => value / sum[3]!));
}

const furthest = (one: number[], other: number[]) =>
  Math.max(...one.map((value, at) => Math.abs(value - other[at]!)));

const sizeOf = (picture: Locator) =>
  picture.evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight]);

test('a design is dragged onto a Corvik3, which shows what the preview did', async ({
  page,
  address,
}) => {
  const { app, press } = await openFaces(page, address, 'own faces');
  await press('MY CREATIONS', 'New watch face', 'WALLPAPERS', 'Wallpaper 5', 'OK');
  await press('WIDGETS', 'Structure', 'Triangle', 'Steps', 'TAP HERE 3');
  await press('Dials', 'Watch face 8', 'Hands', 'Watch face 2', 'OK');
  await expect(app.getByLabel('Preview')).toHaveCount(1);
  const preview = await coloursOf(app.getByLabel('Preview'));
  await press('OK');

  const design = app.getByLabel('Saved watch face 4');
  await design.hover();
  expect(await sizeOf(design.locator('img'))).toEqual([280, 280]);
  const watch = page.locator('.shownFace');
  expect(furthest(preview, await coloursOf(watch))).toBeGreaterThan(100);

  const { x, y } = (await app.getByLabel('Stored watch face 1').boundingBox())!;
  for (const [to, asks] of [
    [y - 70, false],
    [y, true],
  ] as const) {
    await grab(design);
    await page.mouse.move(x + 150, to, { steps: 5 });
    const copy = app.getByRole('alertdialog').locator('img');
    await expect(copy).toBeVisible();
    const { y: top, height } = (await copy.boundingBox())!;
    expect(top + height / 2).toBeCloseTo(to, 0);
    await page.mouse.up();
    await expect(copy).toBeHidden();
    await expect(app.getByText(/^Do you want to send/)).toHaveCount(Number(asks));
  }
  await hurried(page, async () => {
    await press('OK');
    await expect(app.getByLabel('Stored watch face 3')).toBeVisible();
  });
  expect(await sizeOf(watch.getByAltText('Own face'))).toEqual([390, 390]);
  await expect.poll(async () => furthest(preview, await coloursOf(watch))).toBeLessThan(30);

  await hold(app.getByLabel('Stored watch face 1'), app.getByText('X', { exact: true }).first());
  await press('Stored watch face 3', 'OK');
  await expect(app.getByLabel('Stored watch face 3')).toBeHidden();
  await expect(watch).toBeHidden();
  await app.getByText('STORED IN MY').click();
  await expect(app.getByText('X', { exact: true })).toHaveCount(0);

  await hurried(page, async () => {
    await page.evaluate(() => (window.simulator!.phone.devices.inHand.calls = []));
    await page.getByRole('button', { name: 'Start the app again' }).click();
    // The designs open once the app has its watch, which it then tells the time.
    await page.waitForFunction(() => window.simulator?.phone.devices.inHand.got('setTime').length);
    await app.getByLabel('Watch faces', { exact: true }).click();
    await press('MY CREATIONS');
    await expect(design).toBeVisible();
  });
});

test('a double press on a question reaches no design behind it', async ({ page, address }) => {
  const { app, press } = await openFaces(page, address, 'own faces');
  await press('MY CREATIONS');
  await hold(app.getByLabel('Saved watch face 1'), app.getByText('X', { exact: true }).first());
  await press('Saved watch face 1');
  await atRest(page);
  // The third design lies behind the button.
  await onTop(app, 'Close').dblclick();
  await atRest(page);
  await expect(app.getByRole('alertdialog')).toHaveCount(0);
});

test('a face from the store becomes the background of a Halvo', async ({ page, address }) => {
  const { app, press } = await openFaces(page, address, 'halvo');
  await press('WATCH FACE STORE');
  const store = app.frameLocator('iframe[title$="STORE"]');
  await store.getByLabel('Download Tide').hover();
  const offered = await coloursOf(store.locator('img').nth(1));
  await store.getByLabel('Download Tide').click();
  await showsBriefly(app, 'Save WatchFace Image Success', () => press('OK'));
  await expect(app.getByText('You are downloading the image')).toHaveCount(0);
  await store.getByRole('button', { name: 'Back' }).click();

  await press('MY CREATIONS', 'New watch face');
  // Both pages have their close button in the same place.
  await expect(app.getByLabel('Preview')).toBeVisible();
  await onTop(app, 'Close').dblclick();
  await expect(app.getByLabel('Preview')).toHaveCount(0);
  await press('New watch face', 'PHOTO');
  await app.getByRole('button', { name: /LIBRARY/ }).click();
  await page.getByRole('button', { name: 'Saved photo 1' }).click();
  await expect(app.getByRole('button', { name: /LIBRARY/ })).toBeHidden();
  await press('OK');
  await hurried(page, async () => {
    await press('Saved watch face 1', 'OK');
    await expect(app.getByLabel('Stored watch face 1')).toBeVisible();
  });

  const picture = page.getByAltText('Own face');
  expect(await sizeOf(picture)).toEqual([240, 240]);
  await page.addStyleTag({ content: '.shownFace img[alt$="hand"] { display: none }' });
  expect(furthest(offered, await coloursOf(picture))).toBeLessThan(30);
});
