/** A setting's choices, listed or as a range with both ends. */
export interface Choices {
  isList?: boolean;
  list?: readonly (number | string)[];
  min?: number;
  max?: number;
  step?: number;
}

/** Numbers from the start up to the end, which is left out. With one argument they start at 0. */
export function range(start: number, end?: number, step = 1): number[] {
  if (end === undefined) return range(0, start);
  if (!(step > 0)) return [];
  return Array.from(
    { length: Math.max(0, Math.ceil((end - start) / step)) },
    (_, i) => start + i * step,
  );
}

export function rangeList({ isList, list = [], min = 0, max = min, step = 1 }: Choices): string[] {
  return (isList ? list : range(min, max + step, step)).map(String);
}
