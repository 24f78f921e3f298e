/*
 * Drives the settings screen against simulated watches and checks both what the page shows and
 * what the watch's memory holds. The table of pages says which models offer which control, what is
 * done to it and what the watch must hold afterwards. One test walks through the table for each
 * watch model, first with the watch refusing and then accepting; another repeats it for four
 * models with failing reads. The changes of a page build on each other, so their order in the
 * table matters. The remaining tests cover single cases with a memory of their own.
 */
import { act, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { NotifySource } from '@/app/config/notifications';
import { productIds, products } from '@/app/config/products';
import { RemindMode } from '@/app/config/reminders';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import { connected } from '@/device/testing/connected';
import { showPage } from '@/screens/pairing/testing/showPage';
import type { Memory } from '../../../sim/devices/Memory';
import { thePhone } from '../../../sim/testing/phone';
import { Settings } from './Settings';
import { found, isOn, named, press, settled, turn } from '@/root/testing/fingers';

const { Halvo, Pemra4, Pemra4Hr, Virell, VirellPlus, Dashel, Tamsa, TamsaPlus } = DeviceType;
const { Corvik3, Corvik3Lite, Corvik4, Corvik4Lite, Oryne } = DeviceType;

const threes = [Corvik3, Corvik3Lite, Tamsa];
const fours = [Corvik4, Corvik4Lite, TamsaPlus];
const dashels = [Dashel, ...threes, ...fours];
const pemras = [Pemra4, Pemra4Hr];
const virells = [Virell, VirellPlus];
const ringing = [Halvo, ...dashels];
const weekly = [...ringing, ...pemras];
/**
 * Oryne is left out because it is a pair of earbuds, and these pages are those of watches.
 */
const all = productIds.map((id) => products[id].type).filter((type) => type !== Oryne);

/**
 * Turns a wheel as far as it goes, and -END turns it back to its first entry, so a row can test
 * the bounds of a picker.
 */
const END = Infinity;

/** One thing that a person changes: a switch by its name, or a row with what is done in its popup. */
interface Change {
  /**
   * The models that must offer the control. An empty list means that no model may show it on that
   * page.
   */
  on: DeviceType[];
  name: string;
  /** Wheels by their names and how far each is turned, or the option that is chosen. */
  popup?: Record<string, number> | string;
  /** The row's text afterwards. */
  shows?: string;
  /**
   * The part of the watch's memory to expect, compared with toMatchObject: fields left out are
   * ignored, but a list must match whole and in order. Sunday is thus added at the end as 0, and
   * Monday then takes out the 1, leaving [2, 3, 4, 5, 0].
   */
  holds: object;
}

/**
 * A change without a popup is done with one press, and its state is read from aria-checked.
 */
const change = (on: DeviceType[], name: string, holds: object): Change => ({ on, name, holds });
const row = (
  on: DeviceType[],
  name: string,
  popup: Change['popup'],
  shows: string,
  holds: object,
) => ({ on, name, popup, shows, holds });

const alerting = [...ringing, Pemra4Hr];
/**
 * Looks only at the entry for phone calls, so the other kinds of notification may hold anything.
 */
const calls = (setting: object) => ({
  notifications: expect.arrayContaining([
    expect.objectContaining({ source: NotifySource.PHONE_CALL, ...setting }),
  ]),
});

// prettier-ignore
const pages: [tab: string, changes: Change[]][] = [
  ['HEART RATE', [
    row([...alerting, ...virells], 'every', { every: END }, '60 min', { heartRateTimer: { interval: 3600 } }),
    change([...alerting, ...virells], 'Auto track', { heartRateTimer: { isEnable: false, interval: 3600 } }),
    change(alerting, 'HR Range Alert', { heartRateAlert: { isEnable: true } }),
    row(alerting, 'Low HR', { 'Low HR': 2 }, '52 bpm', { heartRateAlert: { minRate: 52, maxRate: 170 } }),
    row(alerting, 'High HR', { 'High HR': -1 }, '169 bpm', { heartRateAlert: { minRate: 52, maxRate: 169 } }),
  ]],
  ['BODY TEMPERATURE', [
    change([...fours, VirellPlus], 'Auto track', { temperatureTimer: { isEnable: true, interval: 60 } }),
    row([...fours, VirellPlus], 'Interval', { Interval: -END }, '30 min', { temperatureTimer: { interval: 30 } }),
    change(fours, 'Range Alert', { temperatureAlert: { isEnable: true } }),
    change([VirellPlus], 'Alert', { temperatureAlert: { isEnable: true } }),
    row(fours, 'High', { 'High 1': 1, 'High 2': 5 }, '39. 5', { temperatureAlert: { alertRate: 39.5 } }),
  ]],
  ['NOTIFICATIONS', [
    change(all, 'Calls', calls({ isEnable: false, mode: RemindMode.VIBRATION })),
    change(dashels, 'Anti-Lost', { antiLost: true }),
  ]],
  ['ADVANCED', [
    change([Halvo], 'TRACKING', { tracking: false }),
    change([Halvo, ...pemras], 'RESTING CALORIES', { restingCalories: false }),
    change([Halvo], 'LARGE TEXT', { largeText: true }),
    change([Halvo], 'LEFT MODE', { leftHand: false }),
    change(all, 'WRIST FLICK', { wristFlick: false }),
  ]],
  ['INACTIVITY', [
    change(weekly, 'Activate', { inactivity: { isEnable: true, mode: [1, 2, 3, 4, 5] } }),
    change(virells, 'Activate', { inactivity: { isEnable: true, mode: [0, 1, 2, 3, 4, 5, 6] } }),
    row([Halvo, ...pemras], 'After', { After: END }, '60 min', { inactivity: { duration: 3600 } }),
    row(dashels, 'After', { After: END }, '55 min', { inactivity: { duration: 3300 } }),
    row(virells, 'After', { After: END }, '4 h', { inactivity: { duration: 14_400 } }),
    row(all, 'Start', { HOURS: END, Minutes: 1 }, '17:01', { inactivity: { startMin: 1021 } }),
    row(all, 'End', { HOURS: -END, Minutes: -END }, '17:02', { inactivity: { endMin: 1022 } }),
    change(weekly, 'Sunday', { inactivity: { mode: [1, 2, 3, 4, 5, 0] } }),
    change(weekly, 'Monday', { inactivity: { mode: [2, 3, 4, 5, 0] } }),
  ]],
  ['SLEEP', [
    change(weekly, 'Activate', { sleepTime: { isEnable: false } }),
    row(weekly, 'Bed', { HOURS: -3 }, '19:30', { sleepTime: { startMin: 1170 } }),
    row(virells, 'Bed', { HOURS: -3 }, '20:30', { sleepTime: { startMin: 1230 } }),
    row(weekly, 'Wake-up', { Minutes: 2, HOURS: 6 }, '13:02', { sleepTime: { endMin: 782 } }),
    row(virells, 'Wake-up', { Minutes: 2, HOURS: 6 }, '12:00', { sleepTime: { endMin: 720 } }),
  ]],
  ['POWER OFF MODE', [
    change([Halvo], 'Hands running', { powerOffMode: 1 }),
    change([Halvo], 'Hands running + Activity tracking', { powerOffMode: 0 }),
  ]],
  ['SOUND MODE', [
    change(ringing, 'Silence Mode', { soundMode: { isRingEnable: false, isVibrationEnable: false } }),
    change(ringing, 'Ringtone', { soundMode: { isRingEnable: true, isVibrationEnable: false } }),
    change(ringing, 'Vibrate', { soundMode: { isRingEnable: true, isVibrationEnable: true } }),
  ]],
  ['TIME AND DATE', [
    row(weekly, 'Time', '12 hours', '12 hours', { timeFormat: { is12Hours: true, format: 1 } }),
    row(ringing, 'Date', 'YY/MM/DD', 'YY/MM/DD', { timeFormat: { is12Hours: true, format: 2 } }),
    row(pemras, 'Date', 'MM/DD/YY', 'MM/DD/YY', { timeFormat: { is12Hours: true, format: 0 } }),
  ]],
  ['TIME', [
    row(virells, 'Time', '12 hours', '12 hours', { timeFormat: { is12Hours: true } }),
    row([], 'Date', '', '', {}),
  ]],
  ['SCREEN TIME OUT', [
    row(threes, 'Time', { Time: END }, '3 min', { screenTimeOut: { level: 3, duration: 180 } }),
    row([Halvo, Dashel, ...fours], 'Time', { Time: END }, '5 min', { screenTimeOut: { level: 3, duration: 300 } }),
  ]],
  ['SNOOZE', [
    row([Halvo], 'Minutes', { Minutes: END }, '20 min', { snooze: 1200 }),
    row(dashels, 'Minutes', { Minutes: END }, '15 min', { snooze: 900 }),
  ]],
  ['DO NOT DISTURB', [
    change(ringing, 'Activate', { noDisturb: { isEnabled: true, startMin: 1320, endMin: 420 } }),
    row(ringing, 'Start', { HOURS: END }, '23:00', { noDisturb: { startMin: 1380 } }),
    row(ringing, 'End', { Minutes: 5 }, '07:05', { noDisturb: { isEnabled: true, startMin: 1380, endMin: 425 } }),
  ]],
];

// The connection lives in the shared ble object, so it has to end before the next test connects a
// watch of its own.
afterEach(() => ble.unPair('the test is over'));

/**
 * The memory is filled in before the watch connects, so that the app meets these values from the
 * start. Object.assign replaces whole groups, so a group such as heartRateAlert must be given with
 * all its fields.
 */
async function wearing(type: DeviceType, memory: Partial<Memory> = {}) {
  const watch = thePhone().devices.get(type);
  Object.assign(watch.memory, memory);
  const store = await connected(watch);
  showPage(store, Settings);
  return { watch, store };
}

/**
 * A row's accessible name holds its value too, as in "Time, 12 hours", and that value changes
 * during the test. So a row is found by the start of its name, while a switch is found by its
 * exact name. The name goes into the pattern unescaped.
 */
const control = ({ name, popup }: Change) =>
  popup === undefined ? name : new RegExp(`^${name}, `);

/**
 * Gives "true" or "false" for a switch and the whole label for a row, and undefined where the
 * control isn't on the page.
 */
function stateOf(each: Change) {
  const element = named(control(each));
  return element?.getAttribute(each.popup === undefined ? 'aria-checked' : 'aria-label');
}

/**
 * Does the change as a person would, and can be called again for the same change, as the tests do
 * after a refusal. For a row it waits until the menu is gone, so that the next press doesn't meet
 * an open popup.
 */
async function make(each: Change): Promise<void> {
  await press(control(each));
  if (each.popup === undefined) return;
  if (typeof each.popup === 'string') await press(each.popup);
  else {
    // The wheels turn in the order in which the table names them, which counts where one wheel
    // limits another: Wake-up turns the minutes before the hours.
    for (const [wheel, rows] of Object.entries(each.popup)) turn(wheel, rows);
    await press('OK');
  }
  await waitFor(() => expect(document.querySelector('[role="menu"]')).toBeNull());
}

test.each(all)(
  'a %s offers its own settings, and holds what it accepts',
  async (type) => {
    const { watch } = await wearing(type);
    for (const [tab, changes] of pages) {
      const offered = changes.filter(({ on }) => on.includes(type));
      // Checked in both directions: a tab must be there if the model has a change on it, and must
      // be missing if it has none.
      expect(Boolean(named(tab)), tab).toBe(offered.length > 0);
      if (offered.length === 0) continue;
      await press(tab);

      for (const each of offered) {
        const where = `${tab}: ${each.name}`;
        await found(control(each));
        await settled();
        // The memory is cloned because the watch goes on changing the same object; a mere
        // reference would always equal itself.
        const [shown, held] = [stateOf(each), structuredClone(watch.memory)];

        // First the watch refuses: the control must return to what it showed and the memory must
        // stay as it was.
        watch.behave({ refusesEvery: 1 });
        const asked = watch.calls.at(-1);
        await make(each);
        // Waiting for a new call comes first. The control shows its old state before the change as
        // well, so the next check could otherwise pass before the watch was asked.
        await waitFor(() => expect(watch.calls.at(-1), where).not.toBe(asked));
        await waitFor(() => expect(stateOf(each), where).toBe(shown));
        await settled();
        expect(watch.memory, where).toEqual(held);

        watch.behave({ refusesEvery: 0 });
        // The same change again, now accepted. What it leaves behind is the start for the next
        // one: once Start is at 17:01, End turned all the way down must stop at 17:02, or 1022.
        await make(each);
        await waitFor(() => expect(watch.memory, where).toMatchObject(each.holds));
        // A row must show its new text after its name, and a switch or option must show the
        // opposite of what it showed before.
        const expected = each.shows ? `${each.name}, ${each.shows}` : String(shown !== 'true');
        await waitFor(() => expect(stateOf(each), where).toBe(expected));
      }

      // The watches without an anti-lost switch list that among their notifications.
      const others = changes.filter(({ name }) => !offered.some((each) => each.name === name));
      // Names are compared rather than entries, because a name such as Activate has one entry for
      // the weekly models and another for the virells.
      for (const each of others.filter(({ name }) => name !== 'Anti-Lost'))
        expect(named(control(each)), `${tab}: ${each.name}`).toBeUndefined();
    }
  },
  180_000,
);

test('the way of alerting is chosen for each kind, and chosen again it silences that', async () => {
  const { watch } = await wearing(Halvo);
  await press('NOTIFICATIONS');
  const ofCalls = (label: string) =>
    document.querySelector<HTMLElement>(`[aria-label="Calls"] [aria-label="${label}"]`);
  // The same button is pressed in both rounds: the first press chooses the double ring, the second
  // takes it back. The calls then stay enabled with the mode MUTE, and no option is left checked.
  for (const mode of [RemindMode.DOUBLE_RING, RemindMode.MUTE]) {
    await settled();
    act(() => ofCalls('Ringtone × 2')?.click());
    await waitFor(() => expect(watch.memory).toMatchObject(calls({ isEnable: true, mode })));
    await settled();
  }
  expect(
    document.querySelector('[aria-label="Calls"] [role="radio"][aria-checked="true"]'),
  ).toBeNull();
});

test('an anti-lost alarm that was switched on while the watch was away can be switched off', async () => {
  // The alarm is already on in the watch's memory when it connects, so the app has to learn of it
  // from the watch and not from a press of its own.
  const { watch } = await wearing(TamsaPlus, { antiLost: true });
  await press('NOTIFICATIONS');
  expect(isOn('Anti-Lost')).toBe(true);
  await press('Anti-Lost');
  await waitFor(() => expect(watch.memory.antiLost).toBe(false));
});

/** How each page reads the watch. */
const reads: Record<string, string> = {
  'HEART RATE': 'getAlert',
  'BODY TEMPERATURE': 'getTimer',
  NOTIFICATIONS: 'getNotifySetting',
  INACTIVITY: 'getInActivity',
  SLEEP: 'getSleep',
  'POWER OFF MODE': 'getPowerOffMode',
  'SOUND MODE': 'getRemindMode',
  'TIME AND DATE': 'getTimeFormat',
  TIME: 'getTimeFormat',
  'SCREEN TIME OUT': 'getBacklight',
  SNOOZE: 'getSnoozeTime',
  'DO NOT DISTURB': 'getNoDisturb',
};

/** What the watch holds besides what a change is about. */
const others = (memory: object, { holds }: Change) =>
  Object.entries(memory).map(([name, value]) => {
    // Groups that the change doesn't touch are compared whole.
    if (!(name in holds)) return value;
    const changed = (holds as Record<string, object>)[name];
    // A plain value or a list can't be compared in part, so its name stands in for it on both
    // sides and the change itself makes no difference.
    if (typeof changed !== 'object' || Array.isArray(value)) return name;
    // Of a group only the untouched fields remain. For a change of heartRateAlert's isEnable,
    // minRate and maxRate must still be equal afterwards.
    return Object.entries(value as object).filter(([field]) => !(field in changed));
  });

test.each([Halvo, Corvik4, Pemra4Hr, VirellPlus])(
  'a %s that did not tell its settings when a page opened keeps all that nobody changes there',
  async (type) => {
    const { watch } = await wearing(type);
    for (const [tab, changes] of pages) {
      const offered = changes.filter(({ on }) => on.includes(type));
      const read = reads[tab];
      // ADVANCED has no entry in reads, so it is only opened, which brings up the tabs inside it,
      // such as INACTIVITY, for the rounds that follow.
      if (offered.length > 0 && !read) await press(tab);
      for (const each of read ? offered : []) {
        const where = `${tab}: ${each.name}`;
        // The failure has to be arranged before the press, because opening the page is what starts
        // the read.
        watch.nextCall('fails', read);
        await press(tab);
        const [shown, held] = [stateOf(each), structuredClone(watch.memory)];
        // A row may be missing while the watch hasn't told its settings. Then nothing is done, and
        // the check that follows still proves that nothing was written.
        if (shown) await make(each);
        await settled();
        expect(others(watch.memory, each), where).toEqual(others(held, each));
        // A switch must be there and turn even after a failed read, whereas a row has to reach the
        // watch only if it was shown.
        if (!each.popup) expect(stateOf(each), where).toBe(String(shown !== 'true'));
        else if (shown) expect(watch.memory, where).toMatchObject(each.holds);
        await press(tab);
      }
    }
  },
  180_000,
);

test('what was set on the watch while its page was open stays', async () => {
  const { watch } = await wearing(Corvik4);
  await press('ADVANCED', 'DO NOT DISTURB');
  // The watch changes both times while the page still shows End as 07:00. One hour more gives
  // 08:00, or 480, and the start must remain the watch's new 1200 instead of the one the page had
  // read.
  watch.change({ noDisturb: { isEnabled: true, startMin: 1200, endMin: 400 } });
  await press(/^End, 07:00/);
  turn('HOURS', 1);
  await press('OK');
  expect(watch.memory.noDisturb).toEqual({ isEnabled: true, startMin: 1200, endMin: 480 });
});

test('a silence that the watch told once is not shown until it tells it again', async () => {
  const { watch } = await wearing(Halvo, {
    soundMode: { isRingEnable: false, isVibrationEnable: false },
  });
  await press('ADVANCED', 'SOUND MODE');
  expect(isOn('Silence Mode')).toBe(true);
  await press('INACTIVITY');
  // The vibration tells the outcomes apart: if the app still took the watch for silent and sent
  // nothing on the press, it would still be on at the end.
  watch.memory.soundMode = { isRingEnable: false, isVibrationEnable: true };
  watch.nextCall('fails', 'getRemindMode');
  await press('SOUND MODE', 'Silence Mode');
  expect(watch.memory.soundMode).toEqual({ isRingEnable: false, isVibrationEnable: false });
});

test('the last day of the inactivity alert stays', async () => {
  const { watch } = await wearing(Corvik4);
  // Sunday is the only day left, so pressing it would empty the list. The page must send nothing
  // at all in that case.
  watch.memory.inactivity.mode = [0];
  await press('ADVANCED', 'INACTIVITY', 'Sunday');
  expect(watch.got('setInActivity')).toEqual([]);
});

test('the bounds of the heart rate never meet', async () => {
  await wearing(Halvo, { heartRateAlert: { isEnable: true, minRate: 98, maxRate: 100 } });
  await press('HEART RATE', /^Low HR, /);
  // turn gives back the text on which the wheel comes to rest. With the upper bound at 100, the
  // lower one must stop at 99.
  expect(turn('Low HR', END)).toBe('99 bpm');
});

test('in Fahrenheit the fever alert keeps its bounds and reaches the watch in Celsius', async () => {
  const { watch, store } = await wearing(Corvik4, {
    temperatureAlert: { isEnable: true, alertRate: 38 },
  });
  act(() => void store.dispatch(AppActions.localUnit('IMPERIAL')));
  await press('BODY TEMPERATURE', 'High, 100. 4');
  // The order matters, since the whole degrees limit the tenths: at 100 they go down to . 4 only,
  // and at 105 up to . 8 only. These are the 38 and 41 degrees Celsius of the bounds.
  expect([turn('High 2', -END), turn('High 1', END), turn('High 2', END)]).toEqual([
    '. 4',
    '105',
    '. 8',
  ]);
  await press('OK');
  // Compared loosely, because turning 105.8 into Celsius may leave a small rounding error.
  expect(watch.memory.temperatureAlert.alertRate).toBeCloseTo(41);
  await found('High, 105. 8');
});
