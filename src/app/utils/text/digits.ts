import { iString } from './iString';

/** Leading zeros up to the width. */
export const autoFix = iString.absoluteBits;

/** Below ten with a leading zero, from ten on the number itself. */
export function fillDate(value: number | string): number | string {
  const number = parseInt(String(value), 10);
  return number <= 9 ? `0${number}` : number;
}

// An agreed name without a caller here.
export const timeFormat = (values: readonly number[]): string[] =>
  values.map((value) => (Math.floor(value / 10) === 0 ? `0${value}` : String(value)));
