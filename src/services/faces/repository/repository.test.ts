// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest';
import { WidgetType } from '@/app/config/faceWidgets';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import { needs } from '@/device/needs';
import { resetWatch } from '@/services/pairing/resetWatch';
import { openApp } from '@/sync/testing/openApp';
import { fromBase64, toBase64, toPng } from '../../../../sim/bitmaps/formats';
import { facePath } from '../../../../sim/phone/modules/fileUtils';
import { noel } from '../../../../sim/scenes/parts/people';
import { newPhone, thePhone } from '../../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../../sim/testing/service';
import { folderOf } from './FileUtils';
import { getThumbnails } from './thumbnailActions';
import { forgetFaces, openRepository, WatchFaceUtil } from './WatchFaceUtil';

const service = await serviceOfTheFile();
afterEach(async () => {
  vi.useRealTimers();
  await ble.unPair('the test is over');
});

const names = { halvo: 'Halvo 3F2A', corvik3: 'Corvik3 D2F5' };
const models = ['halvo', 'corvik3'] as const;

/**
 * One pixel whose red value tells the pictures apart: face 5 has red 5 in its picture and 105 in
 * its thumbnail, so a test can see which of the two it got back.
 */
const picture = (red: number) =>
  toBase64(toPng({ width: 1, height: 1, pixels: Uint8Array.of(red, 0, 0, 255) }));
const thumbnail = (face: number) => picture(100 + face);
const widgets = [{ type: WidgetType.STEP, posX: 120, posY: 62.4 }];

/**
 * Starts from a new phone and service, connects a watch of the model and opens its record. Calling
 * `open` again makes a new repository object, so what it then shows comes from the list file and,
 * for a Corvik3, from the watch, not from memory.
 */
async function wear(type: keyof typeof names) {
  service.reset();
  const { disk, devices } = newPhone({}, service.address);
  needs.forgetFaces = forgetFaces;
  const app = await openApp(noel.id, service.production.signIn(noel.id).access_token, type);
  const watch = devices.get(names[type]);
  ble.setDelaySync(true);
  await ble.connect({ device: watch.paired, log: 'test' });
  const open = () => openRepository(watch.paired);
  await open();
  return {
    ...app,
    watch,
    open,
    listFile: facePath(watch.name, 'watchface_config.cfg'),
    // The list file counts too: a record of n faces, each with a picture and a thumbnail, makes 2n
    // + 1 files.
    files: () => [...disk.files.keys()].filter((name) => name.startsWith(facePath(watch.name, ''))),
    async row() {
      await app.dispatch(getThumbnails());
      return app.getState().local.savedInWatchList;
    },
  };
}

/** A Corvik3 gets it under its number. */
const sendOne = (face: number) =>
  WatchFaceUtil.setWatchFace(picture(face), widgets, thumbnail(face), 1000 * face - 999);

/**
 * One after another, as each face is appended to the list that the one before it left. Face 5 goes
 * out with the time 4001, which `faceIdOf` rounds up to the id 5.
 */
async function send(...faces: number[]) {
  for (const face of faces) expect(await sendOne(face)).toBe(true);
}

test.each(models)('a %s keeps four faces, even if all are sent in one ms', async (type) => {
  const { watch, open, row, files } = await wear(type);
  // With the date alone faked, the clock stands still while timers run on. File names must then
  // differ by counting up from the last one, or a face would overwrite another's files.
  vi.useFakeTimers({ toFake: ['Date'] });
  await send(1, 2, 3, 4, 5);
  await open();
  expect(await row()).toEqual([2, 3, 4, 5].map(thumbnail));
  // Four faces with two files each, and the list: the files of face 1 and the temporary ones of
  // each transfer are gone.
  expect(files()).toHaveLength(9);

  const { shown } = watch.faces;
  expect(shown?.widgets).toEqual(widgets);
  const sent = [...((shown && watch.faces.pictureOf(shown)) ?? [])];
  // The header of a BMP takes 54 bytes, and its pixels are stored as blue, green, red; the red 5
  // therefore comes last. A Corvik3 holds the very bytes of the PNG.
  if (type === 'halvo') expect(sent.slice(54, 57)).toEqual([0, 0, 5]);
  else expect([shown?.id, sent]).toEqual([5, [...fromBase64(picture(5))]]);
});

test('a picture that a Halvo gets again moves to the end, and is deleted by its bytes', async () => {
  const { watch, row, files } = await wear('halvo');
  // The third face has the MD5 of the first, so it takes that entry's place in the record and is
  // appended: 1, 2 becomes 2, 1.
  await send(1, 2, 1);
  expect(await row()).toEqual([2, 1].map(thumbnail));
  const [second] = watch.faces.all;
  // Index 2 is beyond the list of two and is turned down before the watch is asked; index 1 is
  // picture 1, which leaves `second` on the watch.
  expect([await WatchFaceUtil.delete(2), await WatchFaceUtil.delete(1)]).toEqual([false, true]);
  expect([await row(), watch.faces.all]).toEqual([[thumbnail(2)], [second]]);
  expect(files()).toHaveLength(3);
});

test.each(models)('what a %s refuses changes neither list nor files', async (type) => {
  const { watch, row, files } = await wear(type);
  await send(1, 2, 3, 4);
  const before = [await row(), files()];
  // Whichever call of `deleteFromWatch` it hits, the failure comes before `keepOnly`, so neither
  // the list nor a file has been touched.
  watch.nextCall('fails');
  expect(await WatchFaceUtil.delete(0)).toBe(false);
  for (const faceTransfers of ['fail', 'lose the link'] as const) {
    watch.behave({ faceTransfers });
    // The list is full, yet face 1 must not make way: `putToSlot` is reached only after the
    // transfer has succeeded.
    expect(await sendOne(5)).toBe(false);
  }
  expect([await row(), files()]).toEqual(before);
});

test.each(models)('the oldest face of a %s stays when the new one finds no room', async (type) => {
  const { watch, row, files } = await wear(type);
  await send(1, 2, 3, 4);
  const before = [await row(), files()];
  // The disk fills up once the watch is receiving, and stays full. The temporary files have been
  // written by then, so it is `record` that finds no room. It deletes the oldest face's files only
  // after the new list is written, which is why face 1 survives.
  const stop = thePhone().watch(() => (thePhone().disk.isFull ||= watch.faces.isReceiving));
  expect(await sendOne(5)).toBe(false);
  stop();
  thePhone().disk.isFull = false;
  expect([await row(), files()]).toEqual(before);
});

test.each(models)('on a full disk the faces of a %s can be seen and removed', async (type) => {
  const { watch, open, row, files } = await wear(type);
  await send(1, 2);
  thePhone().disk.isFull = true;
  await open();
  expect(await row()).toEqual([1, 2].map(thumbnail));
  // Removal has to work even where the shorter list can't be written: `keepOnly` deletes the files
  // first and lets a failed write of the list pass.
  expect(await WatchFaceUtil.delete(0)).toBe(true);
  expect([watch.faces.all.length, files().length]).toEqual([1, 3]);
  // The list file may still name both faces here. A Halvo's record drops the entry whose thumbnail
  // is gone; a Corvik3's follows the list of the watch.
  await open();
  expect(await row()).toEqual([thumbnail(2)]);
});

test('the list follows a Corvik3 that another phone has changed, down to none', async () => {
  const { watch, open, row, files } = await wear('corvik3');
  await send(1, 2);
  // The watch now holds 2 and 9 while the app's list says 1 and 2. Opening keeps the entry of 2,
  // deletes the files of 1 and adds 9 with nothing but its id, hence the empty thumbnail.
  watch.faces.keepOnly(watch.faces.all.slice(1));
  watch.faces.add(fromBase64(picture(9)), [], 9);
  await open();
  expect(await row()).toEqual([thumbnail(2), '']);
  expect(files()).toHaveLength(3);

  watch.faces.keepOnly([]);
  await open();
  expect(await row()).toEqual([]);
});

test('a Corvik3 deletes the face that was meant, wherever it stands by now', async () => {
  const { watch, row } = await wear('corvik3');
  await send(1, 2, 3);
  // The watch holds 2 and 3, the app still lists 1, 2, 3. Index 1 means face 2, which is at
  // position 0 on the watch; sending the app's index would have deleted face 3. Index 0 then means
  // face 1, which the watch no longer has: nothing is sent, and the entry still goes.
  watch.faces.keepOnly(watch.faces.all.slice(1));
  expect([await WatchFaceUtil.delete(1), await WatchFaceUtil.delete(0)]).toEqual([true, true]);
  expect(watch.faces.all.map(({ id }) => id)).toEqual([3]);
  expect(await row()).toEqual([thumbnail(3)]);
});

// The text is read from the first `[` to the first `]`, so the leftover after the first list is
// ignored. Without either bracket the slice is empty, parsing fails and the list counts as empty.
// An entry without a thumbnail name stays in a Halvo's list.
test.each([
  ['[{"uuid":1}],{"uuid":2}]', 1],
  ['[{"uuid":1},{"uu', 0],
  ['{}', 0],
])('the list file %s holds %i faces', async (text, count) => {
  const { open, listFile } = await wear('halvo');
  thePhone().disk.files.set(listFile, new TextEncoder().encode(text));
  await open();
  expect(WatchFaceUtil.getCount()).toBe(count);
});

// The percent sign is encoded as well, so a name with `%2F` in it can't share a folder with one
// that has a slash there. Dots are replaced only in a name made of nothing else; in `../a` they
// are harmless once the slash is encoded.
test.each([
  ['Halvo 3F2A ä.', 'Halvo 3F2A ä.'],
  ['../a\\b%2F\n', '..%2Fa%5Cb%252F%0A'],
  ['..', '%2E%2E'],
])('the watch %j has the folder %j', async (name, folder) => {
  expect(folderOf(name)).toBe(folder);
  await openRepository({ type: 'halvo', name });
  // Clearing writes the list file even when there are no faces, which shows the folder in use.
  await WatchFaceUtil.clearCache();
  expect(thePhone().disk.files.has(facePath(folder, 'watchface_config.cfg'))).toBe(true);
});

test.each(models)(
  'those of a %s go once it is set up again after a reset of its own',
  async (type) => {
    const { watch, files, listFile } = await wear(type);
    await send(1);
    watch.memory.boxOpened = true;
    await ble.openBox(type);
    // Setting up a watch whose box was opened before leaves its faces alone; the same step after
    // the reset empties the record, and just the list file remains.
    expect(files()).toHaveLength(3);
    watch.reset();
    await ble.openBox(type);
    expect(files()).toEqual([listFile]);
  },
);

test.each(models)('the faces of a %s go with a reset, unless it refuses', async (type) => {
  const { watch, dispatch, files, listFile } = await wear(type);
  dispatch(AppActions.deviceStorage.rep([watch.paired]));
  await send(1);
  // Puts an empty repository without a device name in place of the open one, so the reset must
  // find the faces by the name of the watch. `forgetFaces` does so with a Halvo's record for
  // either model, as that one opens from the file without asking the watch.
  WatchFaceUtil.initRepository();
  watch.nextCall('fails', 'reset');
  await dispatch(resetWatch(watch.paired));
  expect(files()).toHaveLength(3);
  await dispatch(resetWatch(watch.paired));
  expect(files()).toEqual([listFile]);
});
