/*
 * Runs the whole app on a simulated phone against a simulated service, and checks the home page
 * from the outside: what it says in trouble, how strip and calendar choose a period, and what a
 * new day changes. Each test opens a named scene, often at a fixed moment, then presses, moves the
 * clock or disturbs the network. One service is shared by all tests, while link, clock and
 * environment are put back after each.
 */
import { act, cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { press, settled } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { refreshHomeUI } from '@/sync/home/refreshHomeUI';
import { thePhone } from '../../../sim/testing/phone';
import { enterScene } from '../../../sim/testing/scene';
import { startService } from '../../../sim/testing/service';

/**
 * The same words stand for a lost network, a failing service and a period that could not be read.
 */
const OFFLINE = 'Network is unavailable, please try again later';

let service: Awaited<ReturnType<typeof startService>>;
beforeAll(async () => {
  service = await startService();
  // Only browsers lay pages out.
  HTMLElement.prototype.getBoundingClientRect = () => new DOMRect(0, 0, 375, 420);
});
afterAll(() => service.close());
afterEach(async () => {
  // The link belongs to a module and outlives the rendered app, so the next test would begin with
  // this one's watch.
  await ble.unPair('the test is over');
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/** Opens the app on the phone of a scene, as it is at a moment of local time. */
async function open(name: string, now?: string) {
  // Only the date is replaced. Timers go on running, so waiting still works, while the date stands
  // still until a test sets it. A text without a zone is local time, so a test that needs a zone
  // has to set it before this call.
  if (now) vi.useFakeTimers({ toFake: ['Date'], now: new Date(now) });
  enterScene(service, name, { os: 'ios' });
  await startApp();
}

/** The app leaves the front and comes back to it, at another moment. */
async function comeBack(now: string) {
  // The clock moves while the app is away, so the new time is already there when it hears of its
  // return.
  await act(async () => thePhone().set({ appState: 'background' }));
  vi.setSystemTime(new Date(now));
  await act(async () => thePhone().set({ appState: 'active' }));
}

const strip = (unit = 'DAY') => screen.getByLabelText(unit);
/**
 * The strip tells its period to screen readers, and the tests read the choice from there.
 */
const shown = (unit?: string) => strip(unit).getAttribute('aria-valuetext');

// Some texts, such as "--", can stand in several places, so one match or more is accepted.
test.each([
  ['no device', 'Please pair your smart watch first!'],
  ['bluetooth off', 'Bluetooth is off. Please enable Bluetooth on your phone.'],
  ['offline', OFFLINE],
  ['firmware offer', 'Corvik3 V1.1.20'],
  ['first day', '--'],
])('in the situation "%s" the home page says "%s"', async (scene, text) => {
  await open(scene);
  await screen.findAllByText(text);
});

test('a network that leads to a page of its own is told, until the service answers again', async () => {
  await open('watch', '2024-05-15T09:00');
  await screen.findByText(/^Last sync/);
  // So many times that no repeated request gets through before the list is emptied.
  service.faults.push({ path: '/production/', answer: 'page', times: 1000 });
  await press(within(strip()).getByText('12'));
  await screen.findByText(OFFLINE);
  service.faults.length = 0;
  // Another day has to be read for the page to learn that the service answers again.
  await press(within(strip()).getByText('11'));
  await screen.findByText(/^Last sync/);
});

/**
 * A name for the title, what breaks the reading, and what lets it work again.
 */
type Spoilt = [string, spoil: () => void, mend: () => Promise<unknown>];

test.each<Spoilt>([
  [
    'the network is gone',
    () => thePhone().network.set('off'),
    () => act(async () => thePhone().network.set('on')),
  ],
  ...([500, 429, 'text'] as const).map((answer): Spoilt => [
    `the service answers with ${answer}`,
    () => void service.faults.push({ path: '/tracking/step/', answer, times: 1000 }),
    async () => {
      service.faults.length = 0;
      // A service that recovers gives no sign of it, so the values are asked for again. The
      // network's return is noticed without such help.
      await act(() => refreshHomeUI());
    },
  ]),
])('a day that has no values while %s says why, until they are there', async (_, spoil, mend) => {
  const steps = () => stateStore.getState().cache.activity.STEPS;
  await open('watch away', '2024-06-01T09:00');
  await act(async () => spoil());
  // On 1 June this is 30 May, a day whose values have not been read yet.
  await press(within(strip()).getByText('30'));
  // An unread day has 0 steps like an idle one, so the line of text has to tell them apart.
  expect(steps()).toBe(0);
  await screen.findByText(OFFLINE);
  await mend();
  await vi.waitFor(() => expect(steps()).toBeGreaterThan(0));
  await waitFor(() => expect(screen.queryByText(OFFLINE)).toBeNull());
});

test.each<[string, () => Promise<unknown>]>([
  ['none', () => ble.unPair('it is put away')],
  [
    'earbuds in their place',
    () => ble.connect({ device: thePhone().devices.get('Oryne_2209').paired, log: 'test' }),
  ],
])('who has watches and uses %s is led to them', async (_, change) => {
  await open('watch');
  // The watch has to be in use first, or there would be nothing for the change to take away.
  await screen.findByText('Corvik³');
  await act(change);
  // With no device in use and with earbuds in use, the page gives the same hint, and pressing it
  // leads to the list of watches.
  await press(await screen.findByText('Please choose one of your watches'));
  await screen.findByText('Corvik3 0417');
});

test('the steps move while the watch is worn, and their details open under the same tabs', async () => {
  await open('watch');
  await screen.findByText('Corvik³');
  const watch = thePhone().devices.get('Corvik3 0417');
  watch.walk(240);
  await screen.findByText('240');
  watch.walk(60);
  // The watch goes on counting: 240 and 60 make 300. The press falls on the value itself, which
  // opens its details.
  await press(await screen.findByText('300'));
  await screen.findByText(/^goal$/i);
  await press(screen.getByLabelText('Home'));
  // The details are left through the tab that was there before they opened.
  await vi.waitFor(() => expect(screen.queryByText(/^goal$/i)).toBeNull());
});

test('strip, calendar and the way back to today agree on the period', async () => {
  await open('watch', '2024-05-15T09:00');
  expect(shown()).toBe('Wednesday 15 May 2024');
  await press(within(strip()).getByText('12'));
  expect(shown()).toBe('Sunday 12 May 2024');
  // From 12 May there is no button back to today, but from 10 May there is.
  expect(screen.queryByLabelText('TODAY')).toBeNull();
  await press(within(strip()).getByText('10'));
  expect(shown()).toBe('Friday 10 May 2024');
  await press(await screen.findByLabelText('TODAY'));
  expect(shown()).toBe('Wednesday 15 May 2024');

  // A press on the day that is already chosen opens the calendar.
  await press(within(strip()).getByText('15'));
  await press(await screen.findByText('WEEK'));
  await press(screen.getByText('8'));
  // The week of 8 May runs from Sunday 5 to Saturday 11 May. The strip names its first day, the
  // store keeps both ends.
  await vi.waitFor(() => expect(shown('WEEK')).toBe('5 May 2024'));
  const { period, dateType } = stateStore.getState().cache.activity;
  expect([dateType, ...period]).toEqual(['7d', '2024-05-05', '2024-05-11']);
});

/** The home page's strip lies below the calendar. */
const inCalendar = async (day: string) => (await screen.findAllByText(day)).at(-1)!;

test('of two presses in the calendar the later one counts', async () => {
  await open('watch', '2024-05-15T09:00');
  await press(within(strip()).getByText('15'));
  // Both days are looked up before the first press, so the second one follows at once, while the
  // calendar is still open.
  const [mistaken, meant] = [await inCalendar('11'), await inCalendar('4')];
  fireEvent.click(mistaken);
  fireEvent.click(meant);
  await vi.waitFor(() => expect(shown()).toBe('Saturday 4 May 2024'));
});

// MONTH is both the label of the wheel and the text of the tab, so the queries by label and by
// text find different things.
test('the month that the wheels show is the one that opens, and the one that the days are of', async () => {
  await open('watch', '2024-05-15T09:00');
  await press(within(strip()).getByText('15'));
  fireEvent.keyDown(await screen.findByLabelText('MONTH'), { key: 'End' });
  expect(shown('MONTH')).toBe('December');
  await press(screen.getByText('MONTH'));
  expect(shown('MONTH')).toBe('January');
  fireEvent.keyDown(strip('MONTH'), { key: 'ArrowDown' });
  await press(screen.getByText('DAY'));
  // February was set under the MONTH tab and has to survive the change to DAY and back, until OK
  // makes it the period.
  expect(shown('MONTH')).toBe('February');
  await press(screen.getByText('MONTH'));
  await press(screen.getByLabelText('OK'));
  await vi.waitFor(() => expect(shown('MONTH')).toBe('February 2024'));
});

test('a calendar that was left open overnight offers the new day', async () => {
  await open('watch', '2024-05-15T23:00');
  await press(within(strip()).getByText('15'));
  await inCalendar('15');
  // The app stays in front and gets no event here; it has to notice the new date by itself, within
  // three seconds.
  vi.setSystemTime(new Date('2024-05-16T07:00'));
  await vi.waitFor(() => expect(stateStore.getState().cache.cacheDate).toBe('2024-05-16'), 3000);
  await press(await inCalendar('16'));
  await vi.waitFor(() => expect(shown()).toBe('Thursday 16 May 2024'));
  expect(stateStore.getState().cache.activity.period).toEqual(['2024-05-16']);
});

test('an app that ended in the background and was opened anew sees the next day begin', async () => {
  await open('watch', '2024-05-15T23:00');
  await act(async () => thePhone().set({ appState: 'background' }));
  await settled();
  // The old app is unmounted before the phone counts it as ended, so that the new start does not
  // run beside it.
  cleanup();
  thePhone().appEnded();
  await startApp();
  // Set only after the start, so the new app begins on 15 May and has to notice midnight itself.
  vi.setSystemTime(new Date('2024-05-16T00:10'));
  await vi.waitFor(() => expect(stateStore.getState().cache.cacheDate).toBe('2024-05-16'), 3000);
});

// 18:00 in Tokyo is 09:00 UTC, and noon in Los Angeles is 19:00 UTC. Ten hours pass, but the local
// date stays 16 May, so the day and its new steps have to stay in view.
test('who lands on the day of the start goes on seeing that day', async () => {
  vi.stubEnv('TZ', 'Asia/Tokyo');
  await open('watch', '2024-05-16T18:00');
  await screen.findByText('Corvik³');
  vi.stubEnv('TZ', 'America/Los_Angeles');
  await comeBack('2024-05-16T12:00');
  expect(shown()).toBe('Thursday 16 May 2024');
  thePhone().devices.get('Corvik3 0417').walk(240);
  await screen.findByText('240');
});

// A day chosen by hand is kept while the date stays the same, as at 23:30. When the date differs
// on return, the page goes to it, even if the clock went back to 14 May.
test('a new day is shown whichever way it came', async () => {
  vi.stubEnv('TZ', 'Europe/Zurich');
  await open('watch', '2024-05-15T23:00');
  await press(within(strip()).getByText('12'));
  await comeBack('2024-05-15T23:30');
  expect(shown()).toBe('Sunday 12 May 2024');
  await comeBack('2024-05-16T00:10');
  expect(shown()).toBe('Thursday 16 May 2024');
  await comeBack('2024-05-14T12:00');
  expect(shown()).toBe('Tuesday 14 May 2024');

  await comeBack('2024-05-16T23:00');
  // 23:00 in Zurich is 21:00 UTC, and 07:00 in Tokyo is 22:00 UTC. Just one hour passes, but the
  // zone alone brings a new date.
  vi.stubEnv('TZ', 'Asia/Tokyo');
  await comeBack('2024-05-17T07:00');
  expect(shown()).toBe('Friday 17 May 2024');
});

test('the offer of newer firmware leads to its page, when that is wanted', async () => {
  await open('firmware offer');
  await press(await screen.findByText('Update available'));
  await press(await screen.findByLabelText('OK'));
  // The page opens some time after the answer, so the test waits until the home page is left.
  await vi.waitFor(() => expect(NavigationHelper.isHome()).toBe(false));
});
