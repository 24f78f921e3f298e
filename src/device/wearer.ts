import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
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

/** A watch has come for whoever is signed in. */
export function noteWearer(): void {
  linked = present();
  const { accountId: appId, local } = linked;
  GlobalStatusCacheORM.GSCUpdate({ appId, key: `${WORN}${local.device.name}` });
}

/** Of each watch that came to this phone, by name: the account that wore it last, whether or not it still lists it. */
export function lastWearers(): Map<string, string> {
  try {
    const worn = GlobalStatusCacheORM.GSCFindMore().rows.filter(({ key }) => key.startsWith(WORN));
    worn.sort((one, other) => one.dateMS - other.dateMS);
    return new Map(worn.map(({ key, appId }) => [key.slice(WORN.length), appId]));
  } catch {
    // Without the database, nobody knows.
    return new Map();
  }
}

/** For an account that is deleted: what its watch still tells belongs to nobody. */
export const forgetWearer = (): void => void (linked = undefined);

/** Whose the watch's data is. What it still tells while its link ends belongs to the one for whom it came. */
export function wearer(): Wearer {
  const now = present();
  const isThere =
    now.accountId === linked?.accountId && now.local.device.name === linked.local.device.name;
  if (linked && !isThere) return linked;
  if (linked) linked = now;
  return now;
}
