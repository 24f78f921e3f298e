/*
 * Plays the watch face pages in the whole app, against a simulated phone, watch and web service.
 * One service runs for all tests, while `open` sets a scene for each, starts the app, waits for
 * the watch and fills the database. The tests press what a user would and then look at the screen,
 * the store, the saved designs and the calls that reached the watch. A fault has to be set before
 * the press that is to meet it.
 */
import { Blob } from 'node:buffer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { presetsOf } from '@/app/config/watchfaces';
import { NavigationService } from '@/app/navigation/NavigationService';
import { AppDatabase } from '@/app/db/AppDatabase';
import { WatchfaceORM } from '@/app/db/accessors/WatchfaceORM';
import { credentials } from '@/app/store/credentials';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { press, tap } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { unauthorizedAction } from '@/services/account/signOut';
import { toBase64 } from '../../../sim/bitmaps/formats';
import { motifs, painted } from '../../../sim/bitmaps/motifs';
import type { PhotoLibrary } from '../../../sim/phone/modules/photoLibrary';
import { area as faceStore } from '../../../sim/service/areas/watchFaceStore';
import { ELSEWHERE } from '../../../sim/service/webApp';
import { thePhone } from '../../../sim/testing/phone';
import { enterScene } from '../../../sim/testing/scene';
import { startService } from '../../../sim/testing/service';
import { webPage } from '../../../sim/testing/webPage';

// A test's document draws nothing; the flows in the browser look at real captures.
vi.mock('@/platform/pictures/snapshot', () => ({
  snapshot: async () => toBase64(painted(motifs.Tide, 8)),
}));

// That of a test's document can't be read.
vi.stubGlobal('Blob', Blob);

let service: Awaited<ReturnType<typeof startService>>;
beforeAll(async () => {
  service = await startService();
  // Gives each element the same size of 375 by 420, for code that measures before it draws.
  HTMLElement.prototype.getBoundingClientRect = () => new DOMRect(0, 0, 375, 420);
});
afterAll(() => service.close());
afterEach(async () => {
  // The tests share `ble`, so a pairing left over from one would reach into the next.
  await ble.unPair('the test is over');
});

/**
 * `act` lets the updates that the key causes finish before the test goes on.
 */
const backKey = () => act(async () => thePhone().emit('BackKey', 'press'));
const route = () => NavigationService.getTopLevelNavigator()?.getRootState()?.routes.at(-1)?.name;
const accountId = () => stateStore.getState().account.account_id ?? '';
/**
 * `loading` is a count, so the screen is free only when it is back at 0.
 */
const isLoading = () => stateStore.getState().control.loading > 0;

/** Opens the tab of the faces, with so many designs saved for the scene's watch. */
async function open(name: string, designs = 0) {
  const phone = enterScene(service, name, { os: 'ios' });
  await startApp(/^Last sync .* at /);
  // The pages talk to the watch as soon as they are used, so nothing is pressed before the link is
  // up.
  await waitFor(() => expect(stateStore.getState().local.device.isConnect).toBe(true));
  const watch = phone.devices.inHand;
  const picture = toBase64(painted(motifs.Dunes, 8));
  // Designs of an earlier test go first, so that the list holds exactly the number asked for.
  AppDatabase.deleteRecords(AppDatabase.queryRecords('watchfacelist'));
  // The creation times rise with the number, which makes "design 1" the oldest.
  for (let at = 1; at <= designs; at++)
    WatchfaceORM.insertWatch({
      id: `design ${at}`,
      appId: accountId(),
      createTime: 1000 * at,
      deviceType: watch.productId,
      watchfaceImg: picture,
      watchChassisImg: picture,
      content: '{"hand":0}',
    });
  await press('Watch faces');
  return watch;
}

test('a Pemra set to 12 hours is offered the faces that write them so', async () => {
  const watch = await open('pemra');
  watch.memory.timeFormat.is12Hours = true;
  await press('SELECT A WATCH FACE');
  const faces = (await screen.findByLabelText('Watch face 1')).querySelectorAll('img');
  // Comparing the whole list also shows that just one picture is drawn for the face.
  expect([...faces].map(({ src }) => src)).toEqual([presetsOf('pemra4', true)[0]?.source]);
});

test('a design is sent to a Corvik3 once, and only selected after that', async () => {
  const watch = await open('watch', 2);
  await press('MY CREATIONS', 'Saved watch face 1');
  await screen.findByText('Do you want to send your watch face to your Corvik3 ?');
  // The back key turns the question down without sending, so the next press has to ask it again.
  await backKey();
  await press('Saved watch face 1');
  await tap('OK');
  await screen.findByText('This operation can take up to 5 minutes.');
  await screen.findByLabelText('Stored watch face 1');
  await press('Saved watch face 2', 'OK');
  await screen.findByLabelText('Stored watch face 2');

  // Only the next call fails. The same press afterwards goes through, which shows that a failed
  // selection can be repeated.
  watch.nextCall('fails', 'setWatchFace');
  await press('Saved watch face 1', 'OK');
  await screen.findByText('failed');
  expect(screen.queryByText('succeed')).toBeNull();
  await press('Saved watch face 1', 'OK');
  await screen.findByText('succeed');
  // Both calls name the same face: the failed selection and the repeated one.
  expect(watch.got('setWatchFace')).toEqual([[31], [31]]);
  // Four confirmed presses led to two transfers, one for each design; the last two only selected
  // what the watch already held.
  expect([watch.faces.shown?.id, watch.got('addCustomWatchFace').length]).toEqual([1, 2]);
});

test('a transfer that is never answered holds the screen and the back key until the link drops', async () => {
  const watch = await open('halvo', 1);
  await press('MY CREATIONS', 'Saved watch face 1');
  watch.nextCall('never answers', 'setCustomWatchFace');
  await tap('OK');
  // The back key is tried only after the watch has got the call, when the transfer is surely under
  // way.
  await waitFor(() => expect(watch.got('setCustomWatchFace')).toHaveLength(1));
  await backKey();
  expect([isLoading(), route()]).toEqual([true, 'WFCreate']);

  // Out of range the link drops and stays down. That ends the loading, and the next press gets the
  // request to pair instead of a transfer.
  act(() => watch.behave({ inRange: false }));
  await waitFor(() => expect(isLoading()).toBe(false));
  await press('Saved watch face 1');
  await screen.findAllByText('Please pair your smart watch first!');
  await backKey();
  expect(route()).toBe('Main');
});

test('nor does it hold the back key of whoever signs in next', async () => {
  const watch = await open('halvo', 1);
  await press('MY CREATIONS', 'Saved watch face 1');
  watch.nextCall('never answers', 'setCustomWatchFace');
  await tap('OK');
  await waitFor(() => expect(watch.got('setCustomWatchFace')).toHaveLength(1));
  // The sign-out comes while the transfer is still open. If its hold on the back key outlived the
  // account, the key would not lead from "Forgot" to "Login" below.
  await act(() => stateStore.dispatch(unauthorizedAction()));
  await press('Forgot your password?');
  expect(route()).toBe('Forgot');
  await backKey();
  expect(route()).toBe('Login');
});

test('a Corvik3 that never says what it holds can be asked again once its link has dropped', async () => {
  const watch = await open('watch', 1);
  await press('MY CREATIONS');
  watch.nextCall('never answers', 'getCurrentList');
  await tap('Saved watch face 1');
  expect(isLoading()).toBe(true);
  // Here the watch stays in range, so the link is made again after the loss.
  act(() => watch.loseLink());
  await waitFor(() => expect(isLoading()).toBe(false));
  // The design is pressed again only once the link is back; before that there would be no watch to
  // ask.
  await waitFor(() => expect(stateStore.getState().local.device.isConnect).toBe(true));
  await press('Saved watch face 1', 'OK');
  await screen.findByLabelText('Stored watch face 1');
});

test("a watch whose faces can't be read leads back to the hub, and a silent one can be left", async () => {
  const watch = await open('watch');
  watch.nextCall('fails', 'getCurrentList');
  await press('MY CREATIONS');
  await screen.findByText('failed');
  // No press is needed here: when the list can't be read, the page closes by itself.
  await waitFor(() => expect(route()).toBe('Main'));

  // The list is asked for when the page opens, so the silence is set before the press. This time
  // the page stays until "Close" is pressed.
  watch.nextCall('never answers', 'getCurrentList');
  await press('MY CREATIONS', 'Close');
  await waitFor(() => expect(route()).toBe('Main'));
});

/**
 * The tests below rely on the oldest design coming first and the newest last.
 */
const saved = () => WatchfaceORM.findSavedWatchByAppId(accountId(), 'halvo').rows;
/**
 * The tests decide when pictures have loaded. Until these events the loads of the preview stay
 * open and a capture waits.
 */
const loadPictures = () => document.querySelectorAll('img').forEach((one) => fireEvent.load(one));

test('a design is saved once, however long its pictures take', async () => {
  await open('halvo');
  await press('MY CREATIONS', 'New watch face', 'WALLPAPERS', 'Wallpaper 7', 'OK');
  // The chooser has an OK too, so the test waits until it is gone and the label means the editor's
  // button.
  await waitFor(() => expect(screen.queryByLabelText('Wallpaper 7')).toBeNull());
  // Only `setTimeout` is faked: any time limit set with it runs out at once in the loop, while
  // promises work as usual. The real one must be back before `findByLabelText`, which needs it for
  // its own limit.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  // Two presses, each followed by ten seconds without a loaded picture, must end in a single save.
  for (let times = 0; times < 2; times += 1) {
    fireEvent.click(screen.getByLabelText('OK'));
    vi.advanceTimersByTime(10_000);
  }
  vi.useRealTimers();
  loadPictures();
  await screen.findByLabelText('Saved watch face 1');
  await press('New watch face');
  expect(saved()).toHaveLength(1);
});

test("an eleventh design takes the oldest one's place only once it is saved", async () => {
  await open('halvo', 10);
  // Stops at the question that a full list brings up, so the caller can prepare what happens after
  // the answer.
  async function save() {
    loadPictures();
    await press('OK');
    await screen.findByText(/^You have reached/);
  }
  await press('MY CREATIONS', 'New watch face', 'WALLPAPERS');
  await screen.findByLabelText('Wallpaper 3');
  // OK without a choice brings up the message and leaves the chooser open.
  await press('OK');
  await screen.findByText('Please choose one wallpaper');
  // The second tap replaces the first choice; the content checked at the end holds position 6,
  // which is "Wallpaper 7".
  await press('Wallpaper 3', 'Wallpaper 7', 'OK');
  await waitFor(() => expect(screen.queryByLabelText('Wallpaper 7')).toBeNull());

  await save();
  // Makes a single insertion fail, after the question has been asked and before it is answered.
  const insert = vi.spyOn(WatchfaceORM, 'insertWatch').mockImplementationOnce(() => {
    throw new Error('database or disk is full');
  });
  await press('OK');
  await screen.findByText('The picture could not be saved');
  // After the failure all ten designs are still there with the oldest in front, and the editor is
  // still open for another try.
  expect([saved().length, saved()[0]?.id, route()]).toEqual([10, 'design 1', 'WFShow']);
  insert.mockRestore();

  // The first question has to be gone, or `save` would find it and return before the second one is
  // up.
  await waitFor(() => expect(screen.queryByText(/^You have reached/)).toBeNull());
  await save();
  await press('OK');
  // Still ten: the new design is in and "design 1" is out, which leaves "design 2" in front.
  expect([saved().length, saved()[0]?.id, route()]).toEqual([10, 'design 2', 'WFCreate']);
  expect(saved()[9]?.content).toBe('{"background":{"wallpaper":6}}');
});

test('the editor says what is missing or full', async () => {
  await open('halvo');
  await press('MY CREATIONS', 'New watch face', 'WIDGETS', 'Steps');
  await screen.findByText('Please choose structure first');
  await press('OK');
  await screen.findByText('Please select a structure and add widgets first');
  // The leading "OK" closes the message before. With the steps in the first slot of "Pair", the
  // lower side is refused to the home time zone.
  await press('OK', 'Structure', 'Pair', 'Steps', 'TAP HERE 1', 'Home time zone', 'Lower side');
  await screen.findByText(/^Cannot set timezone here/);
  await press('OK', 'Date');
  // The first slot is taken and so not offered to the date. Once the second is filled too, the
  // battery finds no place.
  expect(screen.queryByLabelText('TAP HERE 1')).toBeNull();
  await press('TAP HERE 2', 'Battery');
  await screen.findByText(/^Cannot add more widgets/);
});

// Two ways to give up the colour: "OK" and "WIDGETS" leave the widgets and come back, while the
// second row has no extra presses and goes straight on to "Steps".
test.each([['after OK', 'OK', 'WIDGETS'], ['while it waits for its colour']])(
  'a home time zone that was given no colour takes no place from others, %s',
  async (_, ...way) => {
    await open('halvo');
    await press('MY CREATIONS', 'New watch face', 'WIDGETS', 'Structure', 'Pair');
    await press('Home time zone', 'Lower side', ...way, 'Steps', 'TAP HERE 1');
    await press('Home time zone', 'Upper side', 'Red', 'Date', 'TAP HERE 2', 'OK');
    const { tapHeres, zoneTime } = stateStore.getState().cache.watchface$1;
    // The array must match in length too, so the unfinished lower zone has left nothing in the
    // slots. The zone that was given a colour is the upper one, type 0.
    expect(tapHeres).toMatchObject([{ name: 'step' }, { name: 'date' }]);
    expect(zoneTime).toMatchObject({ type: 0 });
  },
);

async function openStore() {
  await open('halvo');
  await press('WATCH FACE STORE');
  return webPage('QUILLMOR WATCH FACE STORE');
}
const photos = () => thePhone().module<PhotoLibrary>('PhotoLibrary').photos();
/**
 * Gives what the service itself has counted for a face, so a report is checked where it arrives.
 */
const counts = (id: string) => service.production.of(faceStore).counts.get(id);

test('a download that fails anywhere says so, and only one that is saved is reported', async () => {
  const page = await openStore();
  const library = thePhone().module<PhotoLibrary>('PhotoLibrary');
  // One mishap for each stage, in order: the face's data, its picture refused, a text in place of
  // the picture, and the phone's library. The last one lasts until it is switched off, so it has
  // to stay at the end.
  const mishaps = [
    () => service.faults.push({ path: '/v2/watchfaces/', answer: 404 }),
    () => service.faults.push({ path: '/facepictures/', answer: 500 }),
    () => service.faults.push({ path: '/facepictures/', answer: 'text' }),
    () => library.fail(true),
  ];
  for (const spoil of mishaps) {
    spoil();
    page.send('DOWNLOAD', 42);
    await press('OK');
    await screen.findByText('Save WatchFace Image Failed');
    // The progress text must be gone before the next round, which would otherwise start during the
    // old one.
    await waitFor(() => expect(screen.queryByText(/downloading/)).toBeNull());
  }
  // A count of 0 rather than undefined shows that the service knows the face and was told of no
  // download.
  expect([photos(), counts('42')?.download]).toEqual([[], 0]);

  library.fail(false);
  page.send('DOWNLOAD', 42);
  await press('OK');
  await screen.findByText('Save WatchFace Image Success');
  await waitFor(() => expect([photos().length, counts('42')?.download]).toEqual([1, 1]));
});

test('a shared link holds no token, and only the store itself is obeyed', async () => {
  const page = await openStore();
  // The page may send an id as a number or a string, but this one names no face and brings up no
  // question.
  page.send('DOWNLOAD', '..');
  expect(screen.queryByText('Do you want to download?')).toBeNull();

  page.send('SHARE', '42');
  await waitFor(() => expect(thePhone().dialogs.open).toHaveLength(1));
  const [sheet] = thePhone().dialogs.open;
  // The whole message is compared, so anything added to the link, such as a token, would show.
  expect(sheet?.message).toBe(
    `${service.address}/production/web/watchfaces/v2/mobile/index.html#/details?id=42`,
  );
  sheet?.press('Messages');
  // The share is counted after an app has been picked on the sheet.
  await waitFor(() => expect(counts('42')?.share).toBe(1));

  const tokens = service.production.signIn(accountId());
  page.send('NEW_TOKEN_RECEIVED', tokens);
  // New tokens make the store load anew. Waiting for the old frame to go keeps `webPage` from
  // finding it again.
  await waitFor(() => expect(page.frame.isConnected).toBe(false));
  const renewed = await webPage('QUILLMOR WATCH FACE STORE');
  expect(renewed.frame.srcdoc).toContain(`&token=${tokens.access_token}&`);

  // Leaving the store's own pages replaces the frame as well. What the next one sends is then
  // ignored: the token is still there and the route is unchanged.
  renewed.follow(ELSEWHERE);
  await waitFor(() => expect(renewed.frame.isConnected).toBe(false));
  const foreign = await webPage('QUILLMOR WATCH FACE STORE');
  for (const type of ['LOGOUT', 'BACK']) foreign.send(type);
  expect([credentials.get('accessToken'), route()]).toEqual([tokens.access_token, 'WFStore']);
});

test("a store that doesn't load can be left without a back key", async () => {
  await open('halvo');
  // `open` starts an iOS phone, so the "Close" button has to work even when the page itself fails
  // to load.
  service.faults.push({ path: '/web/watchfaces/', answer: 500 });
  await press('WATCH FACE STORE');
  await screen.findByText('REFRESH');
  await press('Close');
  await waitFor(() => expect(route()).toBe('Main'));
});
