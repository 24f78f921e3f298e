import { DATETYPE } from '@/app/config/activityTypes';
import type { SummaryPoint } from '@/app/store/types/activity';
import type { Span } from '@/sync/periods/spanOf';
import type { ChartPoint } from '@/ui/charts/readOut';
import { every, type Axis, type Range } from './axes';

/** The readings of a day by their minute, those of a longer period by their day. */
export const readings = (
  data: readonly SummaryPoint[],
  { kind }: Span,
  slotMinutes: number,
): ChartPoint[] =>
  kind === DATETYPE.DAY
    ? data.map(({ minute = 0, value }) => ({ x: minute * slotMinutes, y: value }))
    : data.flatMap(({ value }, x) => (value > 0 ? [{ x, y: value }] : []));

/** Exactly between two, the later one. */
export function nearest(points: readonly ChartPoint[], x: number): ChartPoint | undefined {
  const at = points.findIndex((point) => point.x >= x);
  const [before, after] = [points[at - 1], points[at]];
  if (!after) return points.at(-1);
  return before && x < (before.x + after.x) / 2 ? before : after;
}

/** Those in the range, and a neighbour on each side for the line to leave by. */
export function inSight(points: readonly ChartPoint[], [lo, hi]: Range): ChartPoint[] {
  const first = points.findIndex(({ x }) => x >= Math.floor(lo));
  if (first < 0) return points.slice(-1);
  const beyond = points.findIndex(({ x }) => x > hi);
  return points.slice(Math.max(first - 1, 0), beyond < 0 ? undefined : beyond + 1);
}

/** The point that the marker stands on: the one at its place, or the nearest within a tenth of the range. */
export function marked(
  points: readonly ChartPoint[],
  held: number,
  [lo, hi]: Range,
): ChartPoint | undefined {
  const distance = ({ x }: ChartPoint) => Math.abs(x - held);
  return points
    .filter((point) => distance(point) < (hi - lo) / 10)
    .sort((one, other) => distance(one) - distance(other))[0];
}

const FEW = 20;

/** Totals that fall into a short part of the period are drawn by themselves, with an empty bucket on each side. */
export function activeWindow(
  values: readonly number[],
  whole: Axis,
): { points: ChartPoint[]; axis: Axis } {
  const points = values.map((y, x) => ({ x, y })).filter(({ x }) => x <= whole.range[1]);
  const active = points.filter(({ y }) => y !== 0);
  const first = Math.max((active[0]?.x ?? 0) - 1, 0);
  const last = Math.min((active.at(-1)?.x ?? Infinity) + 1, points.length - 1);
  if (last <= first || last - first >= FEW) return { points, axis: whole };
  const range = [first, last] as const;
  const ticks = every(Math.max(Math.round((last - first) / 6), 1), range);
  return { points: points.slice(first, last + 1), axis: { ...whole, range, ticks } };
}
