/** @type {(values: readonly number[]) => number} */
export const median = (values) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

/**
 * The mean of the middle half. Times end with a frame: their median jumps from one frame to the next.
 * @type {(values: readonly number[]) => number}
 */
export function middle(values) {
  const quarter = Math.floor(values.length / 4);
  const half = values.toSorted((a, b) => a - b).slice(quarter, values.length - quarter);
  return half.reduce((sum, value) => sum + value, 0) / half.length;
}
