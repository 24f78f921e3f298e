import { GlobalStatusCacheORM, type StatusValue } from '@/app/db/accessors/GlobalStatusCacheORM';
import { FileLogger } from '@/app/log/FileLogger';
import { noop } from '@/app/utils/wrappers/noop';
import { hasLink, uploadActivity } from '../healthPlatforms/links';
import type { StravaSport } from '../healthPlatforms/HealthProviderModule';

const WAITS = 'SHARE_';

/** So long a workout is offered to a platform that doesn't take it. */
const PATIENCE_MS = 7 * 86_400_000;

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
async function offer({ workout, watch }: Offer, owner: string): Promise<boolean> {
  try {
    if (!(await hasLink(owner))) return true;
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
  for (const { key, valueStr, dateMS } of GlobalStatusCacheORM.GSCFindMore(owner)) {
    const mark = owner + key;
    if (!key.startsWith(WAITS) || underWay.has(mark)) continue;
    underWay.add(mark);
    const answered = (isOver: boolean) => {
      const isOld = Date.now() - dateMS > PATIENCE_MS;
      // On a full disk this fails, and the mark keeps the workout from going out again.
      if (isOver || isOld) GlobalStatusCacheORM.GSCDeleteAll(owner, key);
      underWay.delete(mark);
    };
    void offer(JSON.parse(valueStr) as Offer, owner)
      .then(answered)
      .catch(noop);
  }
}
