/** A stretch of one sleep stage. */
export interface StageSegment {
  /** Its start, local time. */
  time?: string;
  /** Its length in parts of a hundred of the chart's span. Below 0 where the clock was set back meanwhile. */
  percent: number;
  color: string;
  key?: number | string;
}

const stripHours = 16;
const hour = 3_600_000;
const day = 24 * hour;

/** Read off the text, so that a night with a change of the clocks stands under its hours, too. */
const clockOf = (time: string) => Date.parse(`${time}Z`);

/** A night's strip begins at six in the evening: of the night's first day, or of the day before for a late sleeper. */
export function stripOrigin(time: string): number {
  const first = clockOf(time);
  const evening = first - (first % day) + 18 * hour;
  return first < evening ? evening - day : evening;
}

/** Where a segment begins on the strip, as a share of its width. */
export const stripPlace = (time: string, origin: number): number =>
  (clockOf(time) - origin) / hour / stripHours;
