/** @type {(values: readonly number[]) => number} */
export const median = (values) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

/**
 * Of times that were taken in turns. What slows the machine for a while slows both of a pair.
 * @type {(times: readonly number[], against: readonly number[]) => number}
 */
export const pairedRatio = (times, against) => median(times.map((time, at) => time / against[at]));
