/** To so many decimals, halves upward; without `round` the rest is cut off. */
export function numToFloat(value: number, digits: number, round = true): number {
  const scale = 10 ** digits;
  return (round ? Math.round(value * scale) : Math.floor(value * scale)) / scale;
}

export const anyToFloat = (value: number | string, digits: number): number =>
  numToFloat(parseFloat(String(value)), digits);
