import { fieldsOf, recordsIn } from '@/app/net/fieldsOf';
import { HttpNoRepeatRequest } from '@/app/net/HttpNoRepeatRequest';
import { watched } from '@/app/utils/watched';

/** Whether the service didn't tell when it was last asked for values of the period that the home screen shows. */
export const periodUnread = watched(false);

// By read and not by period: the days of a month share theirs, and one may wait for what another has asked.
const failed = new Set<string>();
let shown: readonly string[] = [];

const tell = () => periodUnread.set(shown.some((key) => failed.has(key)));

/** Asks the service for the values of days, unless the read of that key is under way. Nothing when it didn't tell them. */
export async function readDays<Entry extends { day: string }>(
  key: string,
  path: string,
  owner: string,
): Promise<{ days: Entry[]; body: unknown } | undefined> {
  const answer = await HttpNoRepeatRequest.REQUEST(key, 'get', path, owner);
  // Nothing was sent.
  if ('data' in answer) return undefined;
  const { code, body } = answer;
  const { data } = fieldsOf(body);
  const days = code === 200 ? recordsIn<Entry>(data === null ? [] : data, 'day') : undefined;
  if (days) failed.delete(key);
  else failed.add(key);
  tell();
  return days && { days, body };
}

/** The keys of the reads that the shown values come from. */
export function showsReads(keys: readonly string[]): void {
  shown = keys;
  tell();
}
