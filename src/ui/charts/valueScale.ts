import { scaleLinear } from 'd3-scale';

export interface ValueRange {
  values: readonly number[];
  min?: number;
  max?: number;
}

/** From the lowest to the highest of the values and the given ends. A single value stands in the middle. */
export function valueDomain({ values, min, max }: ValueRange): [number, number] {
  const all = [...values, min, max].filter(
    (value) => value !== undefined && Number.isFinite(value),
  );
  const low = all.length ? Math.min(...(all as number[])) : 0;
  const high = all.length ? Math.max(...(all as number[])) : 0;
  if (low !== high) return [low, high];
  const around = Math.abs(low) / 10;
  return low === 0 ? [0, 1] : [low - around, low + around];
}

/** Heights in a plot: larger values stand higher, clear of its edges. */
export const valueScale = (range: ValueRange, height: number, inset: number) =>
  scaleLinear()
    .domain(valueDomain(range))
    .range([height - inset, inset]);

/** Round values to label, about so many, or the given ones. */
export const valueTicks = (range: ValueRange, ticks: number | readonly number[] = 5): number[] =>
  typeof ticks === 'number' ? scaleLinear().domain(valueDomain(range)).ticks(ticks) : [...ticks];
