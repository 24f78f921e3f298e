import type { Device } from './Device';
import type { Memory } from './Memory';
import { tells } from './Protocol';

export const MOST_REMINDERS = 10;

/** One list of reminders. A new one with the number of another takes its place. */
export function reminderList<Key extends 'reminders' | 'remindersOne'>(key: Key) {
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
      if (others.length >= MOST_REMINDERS)
        throw new Error(`Room for ${MOST_REMINDERS} reminders only`);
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
