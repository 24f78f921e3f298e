import { scaleLinear } from 'd3-scale';

export interface ValueRange {
  values: readonly number[];
  min?: number;
  max?: number;
}

/** The lowest and the highest of the values and the given ends; both are 0 where there are none. */
function ends({ values, min, max }: ValueRange): [number, number] {
  const all = [...values, min, max].filter(
    (value): value is number => value !== undefined && Number.isFinite(value),
  );
  return all.length ? [Math.min(...all), Math.max(...all)] : [0, 0];
}

/** What the value axis reaches over. A single value stands in the middle. */
export function valueDomain(range: ValueRange): [number, number] {
  const [low, high] = ends(range);
  if (low !== high) return [low, high];
  const around = Math.abs(low) / 10;
  return low === 0 ? [0, 1] : [low - around, low + around];
}

/** Heights in a plot: larger values stand higher, clear of its edges. */
export const valueScale = (range: ValueRange, height: number, inset: number) =>
  scaleLinear()
    .domain(valueDomain(range))
    .range([height - inset, inset]);

/** Round values to label, about so many, or the given ones. Where all values are the same, that one says it all. */
export function valueTicks(range: ValueRange, ticks: number | readonly number[] = 5): number[] {
  if (typeof ticks !== 'number') return [...ticks];
  const [low, high] = ends(range);
  return low === high ? [low] : scaleLinear().domain([low, high]).ticks(ticks);
}
