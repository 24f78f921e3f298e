import { GlobalStatusCacheORM, type StatusValue } from '@/app/db/accessors/GlobalStatusCacheORM';
import { AppDatabase } from '@/app/db/AppDatabase';
import { GLOBAL_STATUS_CACHE_SCHEMA, type StoredRecord } from '@/app/db/schemas';
import { FileLogger } from '@/app/log/FileLogger';
import { noop } from '@/app/utils/wrappers/noop';
import { hasLink, uploadActivity } from '../healthPlatforms/links';
import type { StravaSport } from '../healthPlatforms/HealthProviderModule';
import { isNetConnect } from '../today/isNetConnect';

const WAITS = 'SHARE_';

const DAY_MS = 86_400_000;
/** So long a workout is offered to a platform that doesn't take it. */
const PATIENCE_MS = 7 * DAY_MS;

type Waiting = StoredRecord<'GlobalStatusCache'>;

interface Offer {
  workout: StravaSport;
  /** As the platform shows its name. */
  watch: string;
}

/** Strava and Google Fit get it once `shareWorkouts` is called. */
export const toShare = (owner: string, offer: Offer): StatusValue => ({
  appId: owner,
  key: `${WAITS}${offer.workout.startTime}`,
  valueStr: JSON.stringify(offer),
});

/** Answers false for what is to be offered again. Without a link, nobody wants it. */
async function offer(waiting: Waiting): Promise<boolean> {
  const { id, appId: owner, valueStr, valueInt: offered } = waiting;
  const { workout, watch } = JSON.parse(valueStr) as Offer;
  try {
    if (!(await hasLink(owner))) return true;
    // One that failed may have been taken, and each more makes a copy: a day has one offer.
    if (Math.abs(Date.now() - offered) < DAY_MS) return false;
    // What fails without a network wasn't taken, and doesn't count.
    const valueInt = (await isNetConnect()) ? Date.now() : offered;
    // Fails on a full disk, which couldn't note either that it was taken: each start of the app would hand it over again.
    AppDatabase.updateRecord(GLOBAL_STATUS_CACHE_SCHEMA, { id, valueInt });
    const isTaken = await uploadActivity([workout], watch, owner);
    FileLogger.log(`[uploadStatus] -> ${isTaken}`);
    return isTaken;
  } catch (failure) {
    FileLogger.log(`uploadHealth -> ${String(failure)}`);
    return false;
  }
}

/** What a platform hasn't answered yet: it may take its time, and gets each once. */
const underWay = new Set<string>();

/** Hands the account's waiting workouts to what it has linked. */
export function shareWorkouts(owner: string): void {
  for (const waiting of GlobalStatusCacheORM.GSCFindMore(owner)) {
    const { key, dateMS } = waiting;
    const mark = owner + key;
    if (!key.startsWith(WAITS) || underWay.has(mark)) continue;
    underWay.add(mark);
    const answered = (isOver: boolean) => {
      const isOld = Date.now() - dateMS > PATIENCE_MS;
      // Where this fails, the mark keeps the workout from going out again.
      if (isOver || isOld) GlobalStatusCacheORM.GSCDeleteAll(owner, key);
      underWay.delete(mark);
    };
    void offer(waiting).then(answered).catch(noop);
  }
}
