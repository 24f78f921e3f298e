/** A stretch of one sleep stage. */
export interface StageSegment {
  /** Its start, local time. */
  time?: string;
  /** Its length in parts of a hundred of the chart's span. */
  percent: number;
  color: string;
  key?: number | string;
}

const stripHours = 16;
const hour = 3_600_000;

/** A night's strip begins at six in the evening: of the night's first day, or of the day before for a late sleeper. */
export function stripOrigin(time: string): Date {
  const first = new Date(time);
  const evening = first.getHours() >= 18 ? 0 : 1;
  return new Date(first.getFullYear(), first.getMonth(), first.getDate() - evening, 18);
}

/** Where a segment begins on the strip, as a share of its width. */
export const stripPlace = (time: string, origin: Date): number =>
  (new Date(time).getTime() - origin.getTime()) / hour / stripHours;
