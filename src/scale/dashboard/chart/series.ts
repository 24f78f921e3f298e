import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import type { ScaleMeasurementRecord, ScaleMetric } from '@/app/store/types/tarvel';
import { daysFrom } from '@/app/utils/dates/days';
import { range } from '@/app/utils/lists/ranges';
import { bound } from '@/app/utils/numbers/limits';
import { numToFloat } from '@/app/utils/numbers/rounding';
import type { RangeKey, Window } from './windows';

/** The weigh-ins by "YYYY-MM-DD". */
export type Days = Record<string, ScaleMeasurementRecord[]>;

/** A day or a month of a chart. A value of 0 is not drawn either, but a finger can rest on it. */
export interface Point {
  value: number | null;
  datetime?: string;
}

const empty: Point = { value: null };

export const isPresent = (point: Point | undefined): point is Point & { value: number } =>
  !!point?.value;

const presentValues = (series: readonly Point[]) =>
  series.filter(isPresent).map(({ value }) => value);

const dayKeys = ([first, last]: Window): string[] =>
  daysFrom(first.format(DATE_FORMAT_DAY), Math.round(last.diff(first, 'day', true)));

function dayPoint(weighIns: ScaleMeasurementRecord[] = [], metric: ScaleMetric): Point {
  const last = weighIns.findLast((one) => typeof one[metric] === 'number');
  return last ? { value: last[metric] ?? null, datetime: last.datetime } : empty;
}

function monthPoint(weighIns: ScaleMeasurementRecord[], metric: ScaleMetric): Point {
  const last = weighIns.at(-1);
  if (!last) return empty;
  const values = weighIns.map((one) => one[metric]).filter((one) => typeof one === 'number');
  const sum = values.reduce((total, one) => total + one, 0);
  // A mean of equal values may fall short of them by a hair, which the bubble would cut to a tenth less.
  return { value: values.length ? numToFloat(sum / values.length, 9) : 0, datetime: last.datetime };
}

export function seriesOf(days: Days, metric: ScaleMetric, key: RangeKey, window: Window): Point[] {
  if (key === 'year') {
    const months = range(12).map((): ScaleMeasurementRecord[] => []);
    for (const day of dayKeys(window))
      months[Number(day.slice(5, 7)) - 1]?.push(...(days[day] ?? []));
    return months.map((weighIns) => monthPoint(weighIns, metric));
  }
  const points = dayKeys(window).map((day) => dayPoint(days[day], metric));
  return key === 'month' ? points.map((point) => (isPresent(point) ? point : empty)) : points;
}

const margins = { weight: 3, bmi: 1, fat: 1, muscle: 1, bone: 0.1, water: 2, hr: 5 };

export function axisOf(
  series: readonly Point[],
  metric: ScaleMetric,
): { min: number; max: number } {
  const values = presentValues(series);
  if (values.length === 0) return { min: 0, max: 100 };
  const max = Math.max(...values) + margins[metric];
  return { min: Math.max(0, Math.min(...values) - margins[metric]), max: max > 0 ? max : 100 };
}

/** From the first value to the last, each rounded to a tenth; none with fewer than two. */
export function changeOf(series: readonly Point[]): number | null {
  const [first, ...later] = presentValues(series).map((value) => Math.round(value * 10));
  const last = later.at(-1);
  return first === undefined || last === undefined ? null : (last - first) / 10;
}

/** The room left and right of the points. */
const SIDE = 25;

export const xOf = (index: number, count: number, width: number): number =>
  SIDE + (index * (width - 2 * SIDE)) / (count - 1);

const indexAt = (x: number, count: number, width: number) =>
  bound(0, Math.round(((x - SIDE) * (count - 1)) / (width - 2 * SIDE)), count - 1);

/** The point that a moving finger selects; none beside the plot, or over a day without a value. */
export function draggedTo(series: readonly Point[], x: number, width: number): number | undefined {
  if (x <= 18 || x >= width - SIDE + 20) return undefined;
  const index = indexAt(x, series.length, width);
  return series[index]?.value === null ? undefined : index;
}

/** The point that a tap selects: the one under it, else the nearest with a value, the earlier of two. */
export function tapped(series: readonly Point[], x: number, width: number): number | undefined {
  const index = indexAt(x, series.length, width);
  if (series[index]?.value !== null) return index;
  return range(1, series.length)
    .flatMap((away) => [index - away, index + away])
    .find((near) => isPresent(series[near]));
}
