import { DATETYPE } from '@/app/config/activityTypes';
import { isInLatestDays } from '@/app/utils/dates/comparing';
import type { Span } from '../periods/spanOf';

const OPEN_DAYS = 7;

/** What the phone keeps of a period; `LLTS` is the latest sample that the service had when it was read. */
interface Kept {
  LLTS: number;
}

/** Whether the service may know another value of the period than the phone. It is told nothing older than it has. */
export function mayHaveChanged(
  kept: Kept | undefined,
  span: Span,
  latestUploaded: number,
): boolean {
  if (!kept) return true;
  if (kept.LLTS >= span.end) return false;
  const isOpen = span.kind !== DATETYPE.DAY || isInLatestDays(span.start, OPEN_DAYS);
  // A day further back changes only when a watch brings a long time at once.
  return isOpen || latestUploaded > kept.LLTS;
}
