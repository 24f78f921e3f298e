/*
 * Checks the rules behind the editors without a page: the times on offer, the day of a reminder
 * across time zones, the verdict on saving, and the records and drafts of both kinds of watch.
 * `at` fixes the zone and the clock, which are put back after each test. `held` and `heldOne`
 * build a stored reminder from the few fields a case is about, and `draftOf` and `recordOf` are
 * run against each other to show which choices count as a change.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { DatePattern } from '@/app/config/dateOrders';
import { RemindMode, RemindType } from '@/app/config/reminders';
import type { RemindData, RemindOneData } from '@/app/store/types/reminders';
import { asListed } from '@/device/protocols/remindOne/asListed';
import { judge, raisedTime, type When } from './editing/rules';
import * as generic from './EditReminder/remindData';
import * as virell from './EditReminderOne/remindOneData';
import { dayOf, dayText } from './listedReminders';
import { offeredTimes } from './offeredTimes';

const { CLOCK, DRINK, EAT, MEETING } = RemindType;

/**
 * The zone comes first, as a `now` without an offset is read as local time in it.
 */
function at(now: string, zone = 'Europe/Paris') {
  vi.stubEnv('TZ', zone);
  vi.useFakeTimers({ now: new Date(now) });
}
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

const may = (day: number) => new Date(2024, 4, day);
const kept = { id: 0, isEnable: true, date: null, createTime: '' };
const held = (more: Partial<RemindData>): RemindData => ({
  ...{ ...kept, remindType: EAT, remindMode: RemindMode.RING, time: 420, weekRepeatMode: [] },
  ...more,
});
/**
 * Here -1 stands for a field that isn't set, and `asListed` turns the record into the form the
 * rules read.
 */
const heldOne = (more: Partial<RemindOneData>) =>
  asListed({
    ...{ ...kept, remindType: DRINK, day: -1, beginTime: 420, time: -1 },
    ...{ endTime: -1, interval: -1, weekReatDays: [], ...more },
  });

// The upper bound lies one past the latest in both places: with [15, 21] that is 14:20, so 18:45
// falls to it. At 13:21 the hours end at 13, since 14:21 would be too late.
test.each([
  // Time, earliest, upper bound; then the selection and the ends of both wheels.
  [[15, 10], [14, 30], undefined, '15:10, 14-23, 0-59'],
  [[14, 10], [14, 30], undefined, '14:30, 14-23, 30-59'],
  [[23, 59], undefined, [24, 60], '23:59, 0-23, 0-59'],
  [[13, 21], undefined, [15, 21], '13:21, 0-13, 0-59'],
  [[14, 20], undefined, [15, 21], '14:20, 0-14, 0-20'],
  [[18, 45], undefined, [15, 21], '14:20, 0-14, 0-20'],
])('at %j between %j and %j the time wheels show %s', (time, min, max, shown) => {
  const { selection, hours, minutes } = offeredTimes(time, min, max);
  const ends = (rows: number[]) => `${rows[0]}-${rows.at(-1)}`;
  expect(`${selection.join(':')}, ${ends(hours)}, ${ends(minutes)}`).toBe(shown);
});

// 00:30 on 15 May is 12:30 UTC of the 14th in Auckland, 12 hours ahead, and 07:30 UTC of the 15th
// in Los Angeles, 7 hours behind.
test.each([
  ['Pacific/Auckland', '2024-05-14T12:30:00Z'],
  ['America/Los_Angeles', '2024-05-15T07:30:00Z'],
])('just after midnight in %s a day goes out in UTC and stays the local day', (zone, date) => {
  at('2024-05-15T00:10', zone);
  const draft = { ...generic.draftOf(held({})), day: may(15), time: 30 };
  expect(generic.recordOf(draft, '')).toMatchObject({ date, time: 30, weekRepeatMode: [] });
  const read = held({ date, time: 30 });
  expect(dayText(dayOf(read)!, DatePattern.MMDDYY)).toBe('05/15/2024');
  expect(generic.recordOf(generic.draftOf(read), '')).toEqual(generic.recordOf(draft, ''));
  // The same day and time clash with the stored reminder, unless that is the one being edited.
  expect(judge(draft, [read], undefined, true)).toBe('sameReminderAlert');
  expect(judge(draft, [read], read, true)).toBe('write');
  expect(judge({ ...draft, day: may(14) }, [read], read, true)).toBe('errReminderAlert');
});

test('a single reminder keeps its day on any journey, as it does on the watch', () => {
  const zones = ['Asia/Tokyo', 'America/Los_Angeles', 'Pacific/Auckland', 'Pacific/Honolulu'];
  for (const made of zones)
    for (const seen of zones)
      for (const time of [30, 720, 1410]) {
        // The record is made in one zone, then read in another. Auckland's 00:30 on the 25th is
        // 11:30 UTC on the 24th; the stored minute 30 tells that the clocks were 13 hours ahead,
        // which leads back to the 25th.
        at('2024-12-24T10:00', made);
        const draft = { ...generic.draftOf(held({})), day: new Date(2024, 11, 25), time };
        const read = held(generic.recordOf(draft, '')!);
        at('2024-12-24T20:00', seen);
        const day = dayText(dayOf(read)!, DatePattern.YYMMDD);
        expect([made, seen, time, day]).toEqual([made, seen, time, '2024/12/25']);
      }
});

test('a time is raised to the present only on a day that has begun', () => {
  at('2024-05-15T14:20');
  const days = [may(14), may(15), may(16), undefined];
  // 540 is 09:00 and 860 is now; a day still to come, or none, keeps 09:00.
  expect(days.map((day) => raisedTime(540, day))).toEqual([860, 860, 540, 540]);
  expect(raisedTime(861, may(15))).toBe(861);
});

// Reminder 0 rings on Mondays at 07:00, 1 on Fridays and 2 on 3 June alone; 3 and 4 have no day.
// 20 May is a Monday too, yet a single day doesn't clash with a weekly one.
test.each<[string, Partial<When>, number | undefined, ReturnType<typeof judge>]>([
  ['another week day', { weekDays: [2] }, undefined, 'write'],
  ['a shared week day', { weekDays: [0, 1] }, undefined, 'sameReminderAlert'],
  ['a shared week day at another time', { weekDays: [1], time: 421 }, undefined, 'write'],
  ['its own week day', { weekDays: [1] }, 0, 'write'],
  ["a Virell alarm's week day", { weekDays: [5] }, 0, 'sameReminderAlert'],
  ["a Virell event's day", { day: new Date(2024, 5, 3, 12) }, undefined, 'sameReminderAlert'],
  ['a single Monday', { day: new Date(2024, 4, 20, 12) }, undefined, 'write'],
  ['a repeated reminder, which has no day', {}, 3, 'write'],
  ['a minute ago', { day: new Date(2024, 4, 15, 12), time: 859 }, 0, 'errReminderAlert'],
  ['this minute', { day: new Date(2024, 4, 15, 12), time: 860 }, 0, 'write'],
])('saving with %s', (_, when, edited, verdict) => {
  vi.useFakeTimers({ now: new Date(2024, 4, 15, 14, 20) });
  const reminders = [
    held({ weekRepeatMode: [1] }),
    heldOne({ id: 1, remindType: CLOCK, weekReatDays: [5] }),
    heldOne({ id: 2, remindType: MEETING, day: 20240603 }),
    heldOne({ id: 3 }),
    heldOne({ id: 4 }),
  ];
  const opened = reminders.find(({ id }) => id === edited);
  expect(judge({ time: 420, weekDays: [], ...when }, reminders, opened, true)).toBe(verdict);
});

test('Sunday goes last, and any one choice makes a change', () => {
  const opened = held({ weekRepeatMode: [1, 3, 0] });
  // The draft's days stand in another order than the stored ones and still give the same record.
  const same = { ...generic.draftOf(opened), weekDays: [0, 1, 3] };
  expect(generic.recordOf(same, '')).toMatchObject({ weekRepeatMode: [1, 3, 0], date: null });
  // Time 0 is a change like the others: midnight doesn't pass for an unset time.
  const changes = [
    { time: 0 },
    { remindType: CLOCK },
    { remindMode: RemindMode.VIBRATION },
    { weekDays: [0, 1] },
    { weekDays: [], day: may(20) },
  ];
  const records = changes.map((change) => generic.recordOf({ ...same, ...change }, ''));
  const before = generic.recordOf(generic.draftOf(opened), '');
  expect(generic.recordOf(same, '')).toEqual(before);
  expect(records).not.toContainEqual(before);
});

describe('a Virell', () => {
  const NOW = '2024-05-10T06:00:00Z';
  const unset = { day: -1, endTime: -1, interval: -1, weekReatDays: [], date: null };

  // `rest` is a function, so that `may(15)` is worked out after `at` has set Paris; midnight there
  // is 22:00 UTC of the 14th.
  test.each([
    [MEETING, () => ({ day: may(15) }), { day: 20240515, date: '2024-05-14T22:00:00Z' }],
    [CLOCK, () => ({ weekDays: [0, 3] }), { weekReatDays: [0, 3] }],
    [DRINK, () => ({ endTime: 0, interval: 2 }), { endTime: 0, interval: 2 }],
  ])('gets of type %i the fields of its shape, and midnight as 0', (remindType, rest, fields) => {
    at(NOW);
    const begun = { remindType, time: 0, weekDays: [] };
    // Without the fields of its type, or without a time, a draft gives no record, and `save`
    // refuses it.
    expect(virell.recordOf(begun, NOW)).toBeUndefined();
    expect(virell.recordOf({ ...begun, ...rest(), time: undefined }, NOW)).toBeUndefined();
    expect(virell.recordOf({ ...begun, ...rest() }, NOW)).toEqual({
      ...{ ...unset, remindType, beginTime: 0, time: 0, createTime: NOW },
      ...fields,
    });
  });

  // `save` compares records to find a change, so a choice that didn't show in them would go
  // unwritten.
  test('gets a changed end or interval too', () => {
    const opened = heldOne({ endTime: 1200, interval: 2 });
    const recordWith = (change: Partial<virell.Draft>) =>
      virell.recordOf({ ...virell.draftOf(opened), ...change }, '');
    for (const change of [{ endTime: 1260 }, { interval: 3 }])
      expect(recordWith(change)).not.toEqual(recordWith({}));
  });

  test.each([
    [{ remindType: EAT }, { remindType: EAT, time: 0, endTime: 0 }],
    [{ remindType: MEETING }, { remindType: MEETING, time: 0 }],
  ])('opens %j without times at midnight, and without a day', (type, draft) => {
    expect(virell.draftOf(heldOne({ ...type, beginTime: -1 }))).toEqual({ ...draft, weekDays: [] });
  });
});
