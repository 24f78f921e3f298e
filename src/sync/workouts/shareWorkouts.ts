import { GlobalStatusCacheORM, type StatusValue } from '@/app/db/accessors/GlobalStatusCacheORM';
import { AppDatabase } from '@/app/db/AppDatabase';
import { GLOBAL_STATUS_CACHE_SCHEMA, type StoredRecord } from '@/app/db/schemas';
import { FileLogger } from '@/app/log/FileLogger';
import { noop } from '@/app/utils/wrappers/noop';
import { hasLink, uploadActivity } from '../healthPlatforms/links';
import type { StravaSport } from '../healthPlatforms/HealthProviderModule';
import { isNetConnect } from '../today/isNetConnect';

const WAITS = 'SHARE_';

const HOUR_MS = 3_600_000;
/** So long a workout is offered to a platform that doesn't take it. */
const PATIENCE_MS = 7 * 24 * HOUR_MS;

type Waiting = StoredRecord<'GlobalStatusCache'>;

interface Offer {
  workout: StravaSport;
  /** As the platform shows its name. */
  watch: string;
  /** How often it was offered. */
  offers?: number;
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
  const { workout, watch, offers = 0 } = JSON.parse(valueStr) as Offer;
  try {
    if (!(await hasLink(owner))) return true;
    // One that failed may have been taken, and each more makes a copy: it waits an hour, then each time twice as long, and
    // a day at most.
    if (Math.abs(Date.now() - offered) < HOUR_MS * Math.min(2 ** (offers - 1), 24)) return false;
    // What fails without a network wasn't taken, and doesn't count. The note fails on a full disk, which couldn't note
    // either that it was taken: each start of the app would hand it over again.
    if (await isNetConnect())
      AppDatabase.updateRecord(GLOBAL_STATUS_CACHE_SCHEMA, {
        id,
        valueInt: Date.now(),
        valueStr: JSON.stringify({ workout, watch, offers: offers + 1 }),
      });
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
