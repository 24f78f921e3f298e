export const bound = (lowest: number, value: number, highest: number): number =>
  Math.max(lowest, Math.min(value, highest));

// An agreed name without a caller here.
/** For sizes that must not be zero. */
export const positiveDimension = (value: number): number => (value > 0 ? value : 1);
