/*
 * Lists the reminders in the memory of the device in hand, and deletes or adds some as its wearer
 * would. The model's features decide which of two lists is used, and with it the shape of the
 * reminders. Changes build a new array and hand it to device.change under the same key it was read
 * from.
 */
import { RemindMode, RemindType } from '@/app/config/reminders';
import type { RemindData, RemindOneData } from '@/app/store/types/reminders';
import type { Device } from '../../../devices/Device';
import { roomFor } from '../../../devices/protocols/remindOne';
import { MOST_REMINDERS } from '../../../devices/reminderList';
import type { PanelControl } from '../../PanelControl';

/**
 * The two shapes are told apart by beginTime, which RemindData lacks.
 */
type Held = RemindData | RemindOneData;

const weekDays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
/**
 * Indexes into weekDays, where Sunday is 0: named([6, 0]) gives "Sat Sun".
 */
const weekend = [6, 0];

/**
 * Takes minutes since midnight and formats them in UTC, so that the browser's zone can't shift
 * them: 555 becomes 09:15 on the first day of 1970.
 */
const clock = (minutes: number) =>
  minutes < 0 ? 'not set' : new Date(minutes * 60_000).toISOString().slice(11, 16);
const named = (days: number[]) => days.map((day) => weekDays[day]).join(' ');

/** The fields as the watch holds them. */
function describe(reminder: Held): string {
  // A negative number means unset. Its `&&` then yields false, which the filter below drops along
  // with null dates and empty day lists.
  const fields =
    'beginTime' in reminder
      ? [
          clock(reminder.beginTime),
          reminder.endTime >= 0 && `until ${clock(reminder.endTime)}`,
          reminder.interval >= 0 && `every ${reminder.interval} h`,
          reminder.day >= 0 && reminder.day,
          named(reminder.weekReatDays),
        ]
      : [
          clock(reminder.time),
          reminder.date,
          named(reminder.weekRepeatMode),
          RemindMode[reminder.remindMode],
        ];
  // Indexing the enum by number gives its name, so a weekend alarm reads "0: CLOCK, 09:15, Sat
  // Sun".
  return `${reminder.id}: ${[RemindType[reminder.remindType], ...fields].filter(Boolean).join(', ')}`;
}

/** One more as the wearer would set it on the watch: under the lowest free id, and of a type that has room. */
function another(device: Device, held: Held[], hasOwnTypes: boolean): Held {
  let id = 0;
  while (held.some((reminder) => reminder.id === id)) id++;
  // Each id gets its own hour: id 0 gives 555, or 09:15, and id 3 gives 735, or 12:15.
  const time = (9 + id) * 60 + 15;
  const now = new Date(device.now());
  const common = { id, isEnable: true, time, date: null, createTime: now.toISOString() };
  if (!hasOwnTypes)
    return { ...common, remindType: id, remindMode: RemindMode.VIBRATION, weekRepeatMode: weekend };

  // Takes the first type that holds fewer reminders than its room. When none has room left, the
  // empty array lets the default CLOCK step in.
  const [type = RemindType.CLOCK] =
    Object.entries(roomFor).find(
      ([type, room]) => held.filter(({ remindType }) => remindType === Number(type)).length < room,
    ) ?? [];
  const remindType = Number(type);
  const unset = { day: -1, endTime: -1, interval: -1, weekReatDays: [] };
  const one = { ...common, ...unset, remindType, beginTime: time };
  if (remindType === RemindType.CLOCK) return { ...one, weekReatDays: weekend };
  // The day is a number written as year, month, day: in 2030 this gives 2031 * 10_000 + 615 =
  // 20310615. Next year's date is sure to lie ahead.
  if (remindType === RemindType.MEETING)
    return { ...one, day: (now.getFullYear() + 1) * 10_000 + 615 };
  return { ...one, endTime: 22 * 60, interval: 2 };
}

/** The reminders that the watch holds, and what its wearer does to them there. */
export const control: PanelControl = {
  title: 'Reminders on the watch',
  group: 'Watch',
  place: 61,
  Control: ({ phone }) => {
    const device = phone.devices.inHand;
    const { features } = device.model;
    // A model with both features uses the RemindOne list.
    const hasOwnTypes = features.includes('RemindOne');
    if (!hasOwnTypes && !features.includes('Remind')) return null;
    const key = hasOwnTypes ? 'remindersOne' : 'reminders';
    const held: Held[] = device.memory[key];
    const fillTo = (count: number) => {
      const all = [...held];
      // Passes the growing copy, not held, so that each new reminder sees the ids and types just
      // taken. With held, each round would pick the same id. The watch gets the whole list in one
      // change afterwards.
      while (all.length < count) all.push(another(device, all, hasOwnTypes));
      device.change({ [key]: all });
    };
    const isFull = held.length >= MOST_REMINDERS;
    return (
      <>
        {held.length === 0 && <p>It holds none.</p>}
        {held.map((reminder) => (
          <label key={reminder.id}>
            <span>{describe(reminder)}</span>
            <button
              type="button"
              aria-label={`Delete reminder ${reminder.id}`}
              onClick={() => device.change({ [key]: held.filter((other) => other !== reminder) })}
            >
              Delete
            </button>
          </label>
        ))}
        <button type="button" disabled={isFull} onClick={() => fillTo(held.length + 1)}>
          Add a reminder
        </button>
        <button type="button" disabled={isFull} onClick={() => fillTo(MOST_REMINDERS)}>
          Fill the watch with reminders
        </button>
      </>
    );
  },
};
