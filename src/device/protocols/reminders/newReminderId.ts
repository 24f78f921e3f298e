import { stateStore } from '@/app/store/stateStore';
import type { Reminder } from '@/app/store/types/reminders';

export const listed = (): readonly Reminder[] => stateStore.getState().local.reminders;

/** The ids given to new reminders, each with the list that stood when the watch had answered. */
const given = new Map<number, readonly Reminder[] | 'on its way'>();

/** Only a newer list tells whether the watch holds a reminder of that id. */
function isFree(id: number): boolean {
  const since = given.get(id);
  if (since === 'on its way' || since === listed()) return false;
  return !listed().some((reminder) => reminder.id === id);
}

/** The lowest id that no reminder has; nothing when all are taken. */
export function freeId(ids: number): number | undefined {
  for (let id = 0; id < ids; id++) if (isFree(id)) return id;
  return undefined;
}

/** Adds a reminder under an id that nothing else gets meanwhile: the watch would put one in place of the other. */
export async function withNewId(ids: number, add: (id: number) => Promise<unknown>): Promise<void> {
  const id = freeId(ids);
  if (id === undefined) throw new Error('The watch has no room for another reminder');
  given.set(id, 'on its way');
  try {
    await add(id);
  } finally {
    given.set(id, listed());
  }
}
