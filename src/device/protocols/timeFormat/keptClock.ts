import type { MeasurementSystem } from '@/app/config/measurement';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { signedInId } from '@/app/store/signedIn';
import type { WatchSettings } from '@/app/store/types/cache';

export type TimeAndDate = WatchSettings['timeAndDate'];

/** The clock that the person has on a watch. */
interface KeptClock extends TimeAndDate {
  system: MeasurementSystem;
  /** The watch has yet to take it, or that of the measurement system where none is kept. */
  isDue?: boolean;
}

const keyOf = (watch = '') => `CLOCK_${watch}` as const;

export function keptClock(watch?: string): Partial<KeptClock> {
  const { first } = GlobalStatusCacheORM.GSCFindMore(signedInId(), [keyOf(watch)]);
  return first ? (JSON.parse(first.valueStr) as Partial<KeptClock>) : {};
}

export const keepClock = (watch: string | undefined, clock: Partial<KeptClock>): void =>
  GlobalStatusCacheORM.GSCUpdate({
    appId: signedInId(),
    key: keyOf(watch),
    valueStr: JSON.stringify(clock),
  });

/** A watch that is paired anew may come from other hands. */
export const forgetClock = (watch: string): void => keepClock(watch, { isDue: true });
