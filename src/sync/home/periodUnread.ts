import { HttpNoRepeatRequest } from '@/app/net/HttpNoRepeatRequest';
import { watched } from '@/app/utils/watched';

/** Whether the service failed when it was last asked for values of the period that the home screen shows. */
export const periodUnread = watched(false);

// By read and not by period: the days of a month share theirs, and one may wait for what another has asked.
const failed = new Set<string>();
let shown: readonly string[] = [];

const tell = () => periodUnread.set(shown.some((key) => failed.has(key)));

/** Asks the service for values, unless the read of that key is under way. */
export async function readValues(key: string, path: string, owner: string) {
  const answer = await HttpNoRepeatRequest.REQUEST(key, 'get', path, owner);
  if (answer.code < 500) failed.delete(key);
  else if (answer.code < 600) failed.add(key);
  tell();
  return answer;
}

/** The keys of the reads that the shown values come from. */
export function showsReads(keys: readonly string[]): void {
  shown = keys;
  tell();
}
