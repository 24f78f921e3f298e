/*
 * Checks what a simulated watch is told about time, language, wearer, units, date order and
 * calendar. Each test puts on a watch with wear, which sets the shared watch and store, then runs
 * an action and looks at the calls the watch got, at its memory or at the store. Unpairing after
 * each test ends the connection, so the next one starts with its own.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { WatchDateFormat } from '@/app/config/dateOrders';
import { DeviceType } from '@/app/config/DeviceType';
import { IMPERIAL, METRIC, type MeasurementSystem } from '@/app/config/measurement';
import { AppDatabase } from '@/app/db';
import type { CalendarInfo } from '@/app/db/CalendarUtils';
import { AppActions } from '@/app/store/actions/AppActions';
import type { AppStore } from '@/app/store/createAppStore';
import type { LocalProfile } from '@/app/store/types/local';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { prepareDatabase } from '@/platform/storage/sqlite';
import type { Device } from '../../../sim/devices/Device';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { ble } from '../ble';
import { needs } from '../needs';
import { connected } from '../testing/connected';
import { getAndSetCalendar } from './calendar/actions';
import { setTime } from './time/actions';
import { setDateFormat, syncTimeFormat } from './timeFormat/actions';
import { syncUnit, unitGet } from './unit/actions';

let watch: Device;
let store: AppStore;

async function wear(type: DeviceType) {
  watch = thePhone().devices.get(type);
  store = await connected(watch);
}
afterEach(async () => {
  vi.unstubAllEnvs();
  await ble.unPair('the test is over');
});

// The distance is in seconds: Kolkata is 5.5 hours ahead, 5.5 × 3600 = 19800, and New York in July
// is 4 hours behind, -14400. The time itself stays in UTC and loses its 400 milliseconds.
it.each([
  ['Asia/Kolkata', 19_800],
  ['America/New_York', -14_400],
])('in %s, the watch gets the time with its distance from UTC', async (zone, timeZone) => {
  vi.stubEnv('TZ', zone);
  // Only Date is replaced; real timers go on running, so connecting can still wait on them.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2024-07-01T08:20:30.400Z') });
  await wear(DeviceType.Halvo);
  await setTime();
  // Comes before the check, so that a failed expectation doesn't leave the fixed date to later
  // tests.
  vi.useRealTimers();
  expect(watch.got('setTime')).toEqual([
    [{ date: '2024-07-01T08:20:30Z', timeZone, timeZone2: 0 }],
  ]);
});

// A script in the tag or, without one, the region decides between the two codes for Chinese. For
// French the region is dropped.
it.each([
  ['zh-Hans-CN', 'zh'],
  ['zh-CN', 'zh'],
  ['zh-Hant-HK', 'zh_TW'],
  ['zh-TW', 'zh_TW'],
  ['fr-FR', 'fr'],
])('on a phone in %s, the watch speaks %s', async (tag, code) => {
  newPhone({ locales: [tag] });
  await wear(DeviceType.Halvo);
  await ble.setLanguage();
  await ble.getBattery();
  expect(watch.memory.language).toBe(code);
});

const thisYear = new Date().getFullYear();

// Height and weight go out metric and whole: 65.8 becomes 66, 67 inches × 2.54 = 170.18 becomes
// 170, and 143 pounds, about 64.9 kg, becomes 65. The last profile names only units, and 170 and
// 65 are sent all the same. The leading flag is true for MALE, and false for FEMALE or when no
// gender is given.
it.each<[profile: Partial<LocalProfile>, sent: unknown[]]>([
  [
    { gender: 'FEMALE', dateOfBirth: [thisYear - 35, 4, 1], height: 168, weight: 65.8 },
    [false, 36, 168, 66],
  ],
  [
    { gender: 'MALE', height: 67, heightUnit: IMPERIAL, weight: 143, weightUnit: IMPERIAL },
    [true, thisYear - 1990, 170, 65],
  ],
  [{ heightUnit: IMPERIAL, weightUnit: IMPERIAL }, [false, thisYear - 1990, 170, 65]],
])('a profile of %o tells the watch %o', async (profile, sent) => {
  await wear(DeviceType.Halvo);
  store.dispatch(AppActions.localProfile(profile));
  await ble.syncPersonalInfoToWatch();
  expect(watch.got('setPersonalInfo')).toEqual([sent]);
});

describe('the measurement system', () => {
  it('follows a watch that has it, with the profile', async () => {
    const profiles: MeasurementSystem[] = [];
    needs.updateProfileUnit = (system) => async () => void profiles.push(system);
    await wear(DeviceType.Corvik4);
    const unit = () => store.getState().local.unit;
    // On the watch false is imperial and true is metric. One change there reaches both the store
    // and the profile.
    watch.change({ unit: false });
    expect([unit(), profiles]).toEqual([IMPERIAL, [IMPERIAL]]);
    await unitGet();
    // This model isn't asked for its unit; the store already has it from the change above.
    expect(watch.got('getUnit')).toEqual([]);

    await ble.unPair('another watch');
    await wear(DeviceType.Halvo);
    store.dispatch(AppActions.localUnit(IMPERIAL));
    await unitGet();
    // Before syncUnit has run for this watch, unitGet leaves both sides as they are, though they
    // differ.
    expect([unit(), watch.memory.unit]).toEqual([IMPERIAL, true]);
    await syncUnit();
    // After the sync, the memory is altered directly, so it takes unitGet to find the metric
    // setting and pass it to the store and the profile.
    watch.memory.unit = true;
    await unitGet();
    expect([unit(), profiles]).toEqual([METRIC, [IMPERIAL, METRIC]]);
    await ble.setUnit(IMPERIAL);
    // The two calls are those of syncUnit and of setUnit; the reads above sent nothing.
    expect(watch.got('setUnit')).toEqual([[false], [false]]);
  });

  // The chosen system decides both the date order and the 12 or 24 hour clock, and the result has
  // to be the same on the watch and in the stored settings.
  it.each([
    [METRIC, WatchDateFormat.DDMMYY, false],
    [IMPERIAL, WatchDateFormat.MMDDYY, true],
  ])('when %s sets the clock of a Tamsa Plus', async (unit, date, is12hours) => {
    await prepareDatabase();
    AppDatabase.open();
    await wear(DeviceType.TamsaPlus);
    store.dispatch(AppActions.localUnit(unit));
    await syncTimeFormat();
    expect(watch.memory.timeFormat).toEqual({ format: date, is12Hours: is12hours });
    expect(store.getState().cache.settings.timeAndDate).toEqual({ date, is12hours });
  });
});

it('dates are written on the watch as on the phone, whose orders have other numbers', async () => {
  newPhone({ locales: ['en-US'] });
  await wear(DeviceType.Halvo);
  // Gives the watch an order that differs from the phone's. setDateFormat then replaces the order
  // alone, and the 12 hour clock set here survives.
  await ble.setTimeAndDateConfig({ is12hours: true, date: WatchDateFormat.YYMMDD });
  await setDateFormat();
  expect(watch.memory.timeFormat).toEqual({ format: WatchDateFormat.MMDDYY, is12Hours: true });
});

describe('the calendar', () => {
  // Looks the module up at each call, so it belongs to the phone of the running test.
  const calendar = () =>
    thePhone().module<{
      getCalendar: () => CalendarInfo[];
      setCalendar: (events: CalendarInfo[]) => void;
    }>('CalendarUtilsModule');

  // The database has to be open first, because getAndSetCalendar compares the events with records
  // kept there.
  beforeEach(async () => {
    await prepareDatabase();
    AppDatabase.open();
    await wearPaired();
  });
  // Counts attempts, including those the watch refused.
  const sent = () => watch.got('setCalendar').length;
  async function wearPaired() {
    await wear(DeviceType.Halvo);
    // The watch that was paired last is another one, and its own record tells no id yet.
    const paired = [
      { id: 'other', name: 'Corvik4 9B1C' },
      { id: '180412000731', name: watch.name },
    ] as WearableDevice[];
    store.dispatch(AppActions.deviceStorage.rep(paired));
  }

  // Three runs make two attempts: the first is refused and leaves no record, the second is taken,
  // and the third finds nothing new. Changing one title is then enough to send the list again.
  it('goes to the watch when it changed since the watch took it, twenty events at most', async () => {
    watch.nextCall('fails', 'setCalendar');
    await getAndSetCalendar();
    expect(watch.memory.calendar).toEqual([]);
    await getAndSetCalendar();
    await getAndSetCalendar();
    expect(sent()).toBe(2);
    expect(watch.memory.calendar).toEqual(calendar().getCalendar().slice(0, 20));

    const [first, ...others] = calendar().getCalendar();
    calendar().setCalendar([{ ...first!, title: 'Moved' }, ...others]);
    await getAndSetCalendar();
    expect(watch.memory.calendar[0]?.title).toBe('Moved');
  });

  // The phone's events stay the same throughout, so the second sending can't come from a change in
  // the calendar.
  it('goes once more to a watch that was reset', async () => {
    await getAndSetCalendar();
    expect(await ble.resetProtocol()).toBe(true);
    await wearPaired();
    expect(watch.memory.calendar).toEqual([]);
    await getAndSetCalendar();
    expect(watch.memory.calendar).toHaveLength(20);
  });

  // What was sent is recorded by watch. The run on the other watch, with the calendar already
  // empty, must not settle the matter for the first: its record still holds twenty events, so the
  // empty list goes out once it is back.
  it('is emptied on a watch that was away when the phone emptied its own', async () => {
    await getAndSetCalendar();
    expect(watch.memory.calendar).toHaveLength(20);
    const other = thePhone().devices.get('Corvik4 9B1C');
    await ble.connect({ device: other.paired, log: 'test' });
    calendar().setCalendar([]);
    await getAndSetCalendar();
    await ble.connect({ device: watch.paired, log: 'test' });
    await getAndSetCalendar();
    expect(watch.memory.calendar).toEqual([]);
  });

  it('stays on the phone while the watch is no paired one', async () => {
    // Without an entry in the list there is no id to keep a record under, so the action ends
    // before it sends.
    store.dispatch(AppActions.deviceStorage.rep([]));
    await getAndSetCalendar();
    expect(sent()).toBe(0);
  });
});
