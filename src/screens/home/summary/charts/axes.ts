import { DATETYPE } from '@/app/config/activityTypes';
import { secTransform } from '@/app/utils/text/minutes';
import { hourLabel12, hourLabel24, WeekLabel } from '@/sync/constants/chartLabels';
import type { Span } from '@/sync/periods/spanOf';

export type Range = readonly [lo: number, hi: number];

/** What stands under a plot. */
export interface Axis {
  range: Range;
  ticks: readonly number[];
  label: (x: number) => string;
}

/** In minutes. */
export const WHOLE_DAY: Range = [0, 1440];

/** Up to this span, in minutes, a day is seen from close by. */
export const CLOSE_BY = 210;

const suffixes: Record<number, string> = {
  0: 'st',
  20: 'st',
  30: 'st',
  1: 'nd',
  21: 'nd',
  2: 'rd',
  22: 'rd',
};

export const getNumSuffix = (index: number): string => suffixes[index] ?? 'th';

/** A day of the month by its place from 0. */
export const ordinal = (index: number): string => `${index + 1}${getNumSuffix(index)}`;

/** Minutes as "07:05". */
export const clockText = (minutes: number): string => secTransform(Math.floor(minutes));

/** Hours as "07:30h", counted from whole tenths: in floating point 7.1 hours lack a minute. */
export const hoursText = (value: number): string => `${clockText(6 * Math.round(10 * value))}h`;

/** From the one number to the other, both included. */
export const every = (step: number, [from, to]: Range): number[] =>
  Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, at) => from + at * step);

/** A day by its hours, a week or month by its days. */
export function periodAxis({ kind, days }: Pick<Span, 'kind' | 'days'>, is12hours: boolean): Axis {
  const last = days.length - 1;
  if (kind === DATETYPE.DAY) {
    const labels = is12hours ? hourLabel12 : hourLabel24;
    return { range: [0, 24], ticks: every(4, [0, 24]), label: (hour) => labels[hour] ?? '' };
  }
  if (kind === DATETYPE.WEEK)
    return {
      range: [0, last],
      ticks: every(1, [0, last]),
      label: (day) => WeekLabel()[day]?.toUpperCase() ?? '',
    };
  // In February the 26th would take the room of the last day's label.
  return {
    range: [0, last],
    ticks: [...every(5, [0, Math.min(25, last - 3)]), last],
    label: ordinal,
  };
}

const steps = [
  [30, 5],
  [60, 10],
  [120, 20],
  [CLOSE_BY, 30],
] as const;

/** The minutes of a day that are in sight. The ticks are whole, wherever a pinch has left the ends. */
export function dayAxis(range: Range, is12hours: boolean): Axis {
  const [lo, hi] = range;
  const step = steps.find(([span]) => hi - lo <= span)?.[1] ?? (is12hours ? 240 : 60);
  const label = (minute: number) => {
    const hour = minute / 60;
    if (step < 60) return clockText(minute);
    if (is12hours) return hourLabel12[hour] ?? '';
    return hour % 2 ? '' : String(hour);
  };
  // Steps of four hours begin at a full hour, so that even a short span has one.
  const unit = Math.min(step, 60);
  return { range, ticks: every(step, [Math.ceil(lo / unit) * unit, hi]), label };
}
