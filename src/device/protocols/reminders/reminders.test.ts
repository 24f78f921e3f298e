/*
 * Runs the reminder operations through `ble` against a simulated watch and compares what the store
 * shows with what the watch holds. `wear` sets the shared `watch` and `store`, so it comes first
 * in each test. A change starts its read-back without waiting for it, which is why `settled`
 * precedes most looks at the list. `nextCall` makes the next call of a name fail, before or after
 * it has taken effect.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { RemindMode, RemindType } from '@/app/config/reminders';
import { AppActions } from '@/app/store/actions/AppActions';
import type { AppStore } from '@/app/store/createAppStore';
import type { RemindData, RemindOneData } from '@/app/store/types/reminders';
import type { Device } from '../../../../sim/devices/Device';
import { thePhone } from '../../../../sim/testing/phone';
import { ble } from '../../ble';
import { connected } from '../../testing/connected';
import {
  addReminderAction,
  editReminderById,
  removeReminderById,
  resetRemindersAction,
} from './storedReminders';

let watch: Device;
let store: AppStore;
const listed = () => store.getState().local.reminders;
const ids = () => listed().map(({ id }) => id);

async function wear(type: DeviceType) {
  watch = thePhone().devices.get(type);
  store = await connected(watch);
}
/** Everything is read back. */
const settled = () => vi.waitFor(() => expect(store.getState().control.reminderLoad).toBe(0));
afterEach(() => ble.unPair('the test is over'));

const repeated = { weekRepeatMode: [1, 3], date: null, createTime: '2024-03-14T08:00:00Z' };
const alarm = { remindType: RemindType.CLOCK, remindMode: RemindMode.RING, time: 420, ...repeated };
/**
 * Switched off, while `reminderList` sends its changes with `isEnable: true`, so a rewritten
 * reminder differs from an untouched one.
 */
const held = (...all: number[]): RemindData[] =>
  all.map((id) => ({ ...alarm, id, isEnable: false }));

describe('a watch with one list for all kinds', () => {
  it('shows what it holds after each change, and a refused one changes nothing', async () => {
    await wear(DeviceType.Halvo);
    watch.memory.reminders = held(0, 3, 1);
    await ble.syncReminders();
    expect(ids()).toEqual([0, 3, 1]);
    // Not awaited yet, so that the loading counter can be seen raised while the edit runs.
    const waits = ble.editReminder(3, { ...alarm, time: 480 });
    expect(store.getState().control.reminderLoad).toBe(1);
    await waits;
    await settled();
    expect(listed()[1]).toEqual({ ...alarm, id: 3, isEnable: true, time: 480 });
    // A refused change doesn't reject: `change` catches the error, forgets that the list is known
    // and reads it again. So 3 stays, and only 0 goes.
    watch.nextCall('fails', 'deleteRemind');
    await ble.deleteReminder(3);
    await ble.deleteReminder(0);
    await settled();
    expect(ids()).toEqual([3, 1]);
    // Lists sent unasked pass through `follow`, which sorts by id; those read on request keep the
    // watch's order.
    watch.change({ reminders: held(5, 2, 9) });
    expect(ids()).toEqual([2, 5, 9]);
  });

  it('shows a change that it took and reported as failed', async () => {
    await wear(DeviceType.Halvo);
    watch.memory.reminders = held(0);
    await ble.syncReminders();
    // The watch stores the reminder under id 1 and then reports a failure. Only the read-back
    // brings it to light.
    watch.nextCall('fails once done', 'addRemind');
    await ble.addReminder(alarm);
    await settled();
    expect(ids()).toEqual([0, 1]);
    watch.nextCall('fails once done', 'deleteRemind');
    await ble.deleteReminder(0);
    await settled();
    expect(ids()).toEqual([1]);
  });

  it('never gets a new reminder in place of an old one', async () => {
    await wear(DeviceType.Halvo);
    // What the app kept from its last run.
    watch.memory.reminders = held(0, 1, 3);
    // Bypasses `show`, so the list doesn't count as told over this link.
    store.dispatch(AppActions.resetReminders(held(0, 1, 3)));
    const additions = [ble.addReminder(alarm), ble.addReminder(alarm)];
    // The watch tells its list before it has heard of either.
    watch.change({ reminders: held(0, 1, 3, 5) });
    additions.push(ble.addReminder(alarm));
    await Promise.all(additions);
    await settled();
    // With 0, 1, 3 and 5 listed, the lowest free ids are 2, 4 and 6. An id on its way counts as
    // taken, so additions that run together can't share one.
    expect(ids()).toEqual([0, 1, 3, 5, 2, 4, 6]);
    await ble.deleteReminder(2);
    await settled();
    await ble.addReminder(alarm);
    await settled();
    // The list read after the deletion is newer than the one noted when 2 was given out, and lacks
    // it, so 2 is free again.
    expect(ids()).toContain(2);
  });

  it('gets none until it has told its list, and no id twice until it tells a newer one', async () => {
    await wear(DeviceType.Halvo);
    watch.memory.reminders = held(0);
    watch.nextCall('fails', 'getAllRemind');
    await ble.syncReminders();
    watch.nextCall('fails', 'getAllRemind');
    // `add` awaits `catchUp` outside `change`, so a failed read reaches the caller, before an id
    // is chosen or anything is sent.
    await expect(ble.addReminder(alarm)).rejects.toThrow('refused');
    expect(watch.got('addRemind')).toEqual([]);

    await ble.syncReminders();
    for (let times = 0; times < 2; times += 1) {
      // Hits the read-back after the addition, as the list is already known. The store still shows
      // 0 alone, yet the second addition gets 2: id 1 was given out while this same list stood.
      watch.nextCall('fails', 'getAllRemind');
      await ble.addReminder(alarm);
      await settled();
    }
    expect(watch.memory.reminders.map(({ id }) => id)).toEqual([0, 1, 2]);
  });

  it('is asked first where it may have changed unnoticed', async () => {
    await wear(DeviceType.Corvik3);
    store.dispatch(AppActions.resetReminders(held(0)));
    watch.memory.reminders = held(0, 1);
    // The read before the addition finds 1 as well. Going by the stored list alone, the new
    // reminder would get id 1 and replace the one there.
    await ble.addReminder(alarm);
    await settled();
    expect(ids()).toEqual([0, 1, 2]);
    // The list has just been read, but this type is asked again before each change, so the failure
    // stops the addition.
    watch.nextCall('fails', 'getAllRemind');
    await expect(ble.addReminder(alarm)).rejects.toThrow('refused');
    expect(watch.got('addRemind')).toHaveLength(1);
    expect(store.getState().control.reminderLoad).toBe(0);
  });

  it('that comes back is changed only where it holds what was shown, and not before it has told', async () => {
    await wear(DeviceType.Halvo);
    watch.memory.reminders = held(0, 1);
    await ble.syncReminders();
    // Kept from the first connection, as a page would keep them, and passed on below as what was
    // shown.
    const [first, second] = listed();
    watch.memory.reminders = [...held(0), ...held(1).map((other) => ({ ...other, time: 600 }))];
    await ble.unPair('it is put away');
    await ble.connect({ device: watch.paired, log: 'test' });

    watch.nextCall('fails', 'getAllRemind');
    // The new link hasn't told its list, so the deletion has to read first, fails and sends
    // nothing. The edit is refused because reminder 1 now has time 600, not the 420 that was
    // shown.
    await ble.deleteReminder(0, first);
    await ble.editReminder(1, alarm, second);
    expect([watch.got('deleteRemind'), watch.got('editRemind')]).toEqual([[], []]);
    // Now the list can be read and 0 is as it was shown, so the deletion goes out.
    await ble.deleteReminder(0, first);
    await settled();
    expect(listed()).toMatchObject([{ id: 1, time: 600 }]);
  });

  it('still gets a reminder after it refused as many as it has room for', async () => {
    await wear(DeviceType.Halvo);
    watch.memory.reminders = held(0);
    await ble.syncReminders();
    // Beside the held 0 there are 19 ids, which as many refusals could use up. After a failure the
    // next change reads the list anew, and a newer list frees the refused id, so the last addition
    // still gets 1.
    for (let tries = 0; tries < 19; tries++) {
      watch.nextCall('fails', 'addRemind');
      await ble.addReminder(alarm);
    }
    await ble.addReminder(alarm);
    await settled();
    expect(ids()).toEqual([0, 1]);
  });
});

describe('a watch with a list for each kind', () => {
  const unset = { endTime: -1, interval: -1, time: -1, date: null, createTime: '', isEnable: true };
  const one = (
    id: number,
    remindType: RemindType,
    more: Partial<RemindOneData>,
  ): RemindOneData => ({
    ...{ id, remindType, day: -1, beginTime: 570, weekReatDays: [], ...unset },
    ...more,
  });

  it('shows its reminders in the form of the others', async () => {
    await wear(DeviceType.VirellPlus);
    watch.memory.remindersOne = [
      one(2, RemindType.MEETING, { day: 20240314 }),
      one(0, RemindType.MEETING, {}),
      one(1, RemindType.CLOCK, { weekReatDays: [1, 3] }),
    ];
    await ble.remindOneSyncReminders();
    // `asListed` takes `time` from `beginTime`. Day 20240314 becomes [2024, 2, 14] with months
    // counted from 0, day -1 gives an empty date, and only the clock gets `weekRepeatMode`.
    expect(listed()).toMatchObject([
      { id: 2, time: 570, date: [2024, 2, 14] },
      { id: 0, time: 570, date: [] },
      { id: 1, time: 570, date: null, weekRepeatMode: [1, 3] },
    ]);
    watch.change({ remindersOne: watch.memory.remindersOne });
    expect(ids()).toEqual([0, 1, 2]);
  });

  it('gets an id that is free, also after a deletion', async () => {
    await wear(DeviceType.Virell);
    watch.memory.remindersOne = [0, 1, 2].map((id) => one(id, RemindType.DRINK, {}));
    await ble.remindOneSyncReminders();
    await ble.remindOneDeleteReminder(1);
    await settled();
    // Leaves out `id` and `isEnable`, which `add` fills in itself.
    const { id, isEnable, ...drink } = one(0, RemindType.DRINK, { beginTime: 600 });
    await Promise.all([ble.remindOneAddReminder(drink), ble.remindOneAddReminder(drink)]);
    await settled();
    // The deletion freed 1, so the two additions get 1 and 3.
    expect(ids()).toEqual([0, 2, 1, 3]);
    await ble.remindOneEditReminder(2, { ...drink, beginTime: 720 });
    await settled();
    // In the order 0, 2, 1, 3: only id 2 changes, from 570 to 720.
    expect(listed().map(({ time }) => time)).toEqual([570, 720, 600, 600]);
  });
});

it("changes the app's copy by id, and nothing for an id that it lacks", async () => {
  await wear(DeviceType.Halvo);
  const [late] = held(9) as [RemindData];
  store.dispatch(resetRemindersAction(held(5, 2)));
  store.dispatch(addReminderAction(late));
  // No reminder has id 7, so `placeOf` gives -1 and nothing is dispatched for it.
  for (const id of [2, 7]) store.dispatch(editReminderById(id, { ...late, id, time: 60 }));
  for (const id of [5, 7]) store.dispatch(removeReminderById(id));
  expect(listed()).toEqual([{ ...late, id: 2, time: 60 }, late]);
});

it('says how many reminders there is room for', async () => {
  await wear(DeviceType.Halvo);
  const before = store.getState().cache.reminderMaxCount.maxCount;
  // The error comes before the dispatch, so the stored count stays.
  watch.nextCall('fails', 'getRemindMaxCount');
  await expect(ble.getRemindMaxCount()).rejects.toThrow();
  expect(store.getState().cache.reminderMaxCount.maxCount).toBe(before);
  expect(await ble.getRemindMaxCount()).toBe(10);
});
