import { autoFix } from './digits';

type Minutes = number | string | null | undefined;

/** Minutes of the day as "HH:MM". */
export function secTransform(minutes: Minutes): string {
  const all = Number(minutes) || 0;
  return `${autoFix(Math.floor(all / 60), 2)}:${autoFix(all % 60, 2)}`;
}

/** Whole hours and the minutes that remain. */
export function minTransform(minutes: Minutes): [hours: string, minutes: string] {
  const all = Number(minutes) || 0;
  return [String(Math.floor(all / 60)), String(all % 60)];
}

// An agreed name without a caller here.
export const formatMinutesToHour = (minutes: number): string =>
  `${Math.floor(minutes / 60)}:${autoFix(minutes % 60, 2)}h`;
