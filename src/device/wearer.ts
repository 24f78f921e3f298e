import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { GlobalStatusCacheSchema as Status } from '@/app/db/schemas';
import { signedInId } from '@/app/store/signedIn';
import { stateStore } from '@/app/store/stateStore';
import type { LocalState } from '@/app/store/types/local';

/** Who wears the linked watch: their account, with their measures and what is known of the watch. */
export interface Wearer {
  accountId: string;
  local: LocalState;
}

const present = (): Wearer => ({ accountId: signedInId(), local: stateStore.getState().local });

let linked: Wearer | undefined;

const WORN = 'WORN_';

const keyOf = (watch?: string | null) => `${WORN}${watch}` as const;

/** Which account wore a watch, the latest last. Without the database, nobody knows. */
function notes(keys?: ReturnType<typeof keyOf>[]) {
  try {
    const { rows } = GlobalStatusCacheORM.GSCFindMore(null, keys).sorted(Status.dateMS);
    return rows.filter(({ key }) => key.startsWith(WORN));
  } catch {
    return [];
  }
}

/** A watch has come for whoever is signed in. Whoever takes it over from somebody else notes when that was. */
export function noteWearer(): void {
  linked = present();
  const { accountId: appId, local } = linked;
  const key = keyOf(local.device.name);
  const last = notes([key]).at(-1);
  const takenOver = last && last.appId !== appId ? Date.now() : last?.valueInt;
  GlobalStatusCacheORM.GSCUpdate({ appId, key, valueInt: takenOver });
}

/** Whether somebody else may have worn the current watch since midnight: its totals of today are theirs, too. */
export function isSharedToday(): boolean {
  const { accountId, local } = present();
  const last = notes([keyOf(local.device.name)]).at(-1);
  return !!last && (last.appId !== accountId || last.valueInt >= new Date().setHours(0, 0, 0, 0));
}

/** Of each watch that came to this phone, by name: the account that wore it last, whether or not it still lists it. */
export const lastWearers = (): Map<string, string> =>
  new Map(notes().map(({ key, appId }) => [key.slice(WORN.length), appId]));

/** For an account that is deleted: what its watches still tell belongs to nobody. */
export function forgetWearer(watches: readonly string[]): void {
  linked = undefined;
  for (const name of watches) GlobalStatusCacheORM.GSCUpdate({ appId: '', key: keyOf(name) });
}

/** Whose the watch's data is. What it still tells while its link ends belongs to the one for whom it came. */
export function wearer(): Wearer {
  const now = present();
  const isThere =
    now.accountId === linked?.accountId && now.local.device.name === linked.local.device.name;
  if (linked && !isThere) return linked;
  if (linked) linked = now;
  return now;
}
