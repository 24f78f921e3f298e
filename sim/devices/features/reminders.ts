import { RemindMode, RemindType } from '@/app/config/reminders';
import type { Device } from '../Device';
import type { Memory } from '../Memory';
import { switches, tells, type Features } from './Features';

type Reminders = `${'Remind' | 'RemindOne'}ProtocolModule`;

const MOST = 10;

/** How many of each kind the watches with kinds of their own have room for. */
const roomFor: Partial<Record<RemindType, number>> = {
  [RemindType.CLOCK]: 3,
  [RemindType.MEDICINE]: 2,
  [RemindType.WAKEUP]: 2,
  [RemindType.MEETING]: 2,
  [RemindType.DRINK]: 1,
};

const hours: Partial<Record<RemindType, number[]>> = {
  [RemindType.MEDICINE]: [0, 2, 4, 6, 8, 12],
  [RemindType.DRINK]: [0, 1, 2, 3, 4],
};

/** One list of reminders. A new one with the number of another takes its place. */
function list<Key extends 'reminders' | 'remindersOne'>(key: Key) {
  type Reminder = Memory[Key][number];
  const listOf = ({ memory }: Device) => memory[key] as Reminder[];
  const replace = ({ memory }: Device, reminders: Reminder[]) => {
    memory[key] = reminders as Memory[Key];
  };
  const find = (device: Device, id: number): Reminder => {
    const reminder = listOf(device).find((each) => each.id === id);
    if (!reminder) throw new Error(`The watch has no reminder ${id}`);
    return reminder;
  };
  return {
    getAllRemind: tells(key),
    getRemind: find,
    addRemind: (device: Device, reminder: Reminder) => {
      const others = listOf(device).filter(({ id }) => id !== reminder.id);
      if (others.length >= MOST) throw new Error(`Room for ${MOST} reminders only`);
      replace(device, [...others, reminder]);
    },
    editRemind: (device: Device, id: number, reminder: Reminder) => {
      const before = find(device, id);
      replace(
        device,
        listOf(device).map((each) => (each === before ? { ...reminder, id } : each)),
      );
    },
    deleteRemind: (device: Device, id: number) => {
      const gone = find(device, id);
      replace(
        device,
        listOf(device).filter((each) => each !== gone),
      );
    },
  };
}

export const reminders: Features<Reminders> = {
  RemindProtocolModule: {
    ...list('reminders'),
    getRemindMaxCount: () => MOST,
    getSupportedRemindMode: () => [
      RemindMode.RING,
      RemindMode.VIBRATION,
      RemindMode.RING_VIBRATION,
    ],
    enableEvent: switches('RemindEvent'),
  },
  RemindOneProtocolModule: {
    ...list('remindersOne'),
    getSupportedRemindTypes: () => Object.keys(roomFor).map(Number),
    getSupportedRemindIntervalsByRemindType: (_, type) => hours[type] ?? [0],
    getRemindMaxCountByRemindType: (_, type) => (type === undefined ? MOST : (roomFor[type] ?? 0)),
    getSupportedRemindModeByRemindType: () => [RemindMode.VIBRATION],
    enableEvent: switches('RemindOneEvent'),
  },
};
