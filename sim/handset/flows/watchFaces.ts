import { expect } from 'vitest';
import { flow } from '../flow';

flow(
  'a Halvo gets a preset, and a face is designed',
  { scene: 'halvo' },
  async ({ app, phone }) => {
    await app.see(/^Last sync .* at /);
    const watch = await app.until(() => phone.devices.linked);
    await app.press('Watch faces', 'SELECT A WATCH FACE', 'Watch face 4');
    await app.isTold('succeed');
    expect(watch.memory.watchFace).toBe(3);

    await app.press('Close', 'MY CREATIONS', 'New watch face', 'WALLPAPERS', 'Wallpaper 3', 'OK');
    await app.press('WIDGETS', 'Structure', 'Diamond', 'Steps', 'TAP HERE 1', 'OK', 'OK');
    await app.drag('Saved watch face 1', { y: 220 });
    await app.press('OK');
    await app.see('Stored watch face 1');
    const face = watch.faces.shown;
    expect(face?.widgets).toEqual([
      { type: 9, posX: expect.closeTo(120), posY: expect.closeTo(62.4) },
    ]);
    // A BMP file of 240 × 240 pixels.
    expect(face && watch.faces.pictureOf(face)).toHaveLength(54 + 3 * 240 * 240);
  },
);

flow('a face is designed on a photo', { scene: 'halvo' }, async ({ app }) => {
  await app.see(/^Last sync .* at /);
  await app.press('Watch faces', 'MY CREATIONS', 'New watch face', 'PHOTO');
  await app.press(/library/i, 'Portrait', 'OK');
  await app.see('Saved watch face 1');
});
