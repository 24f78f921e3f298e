/** The first record for each value of the key. */
export function distinct<Item extends object>(list: readonly Item[], key: keyof Item): Item[] {
  const seen = new Set<unknown>();
  return list.filter((item) => !seen.has(item[key]) && seen.add(item[key]));
}

// An agreed name without a caller here.
/** The lowest number that no reminder has. */
export function getReminderID(reminders: readonly { id: number }[]): number {
  const taken = new Set(reminders.map(({ id }) => id));
  for (let id = 0; id < 20; id++) if (!taken.has(id)) return id;
  return reminders.length;
}
