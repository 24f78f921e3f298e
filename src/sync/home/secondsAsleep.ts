/*
 * Adds up a night's stages, awake time included and a missing stage as 0, and turns seconds into
 * hours: 27000 give 7.5.
 */
import { numToFloat } from '@/app/utils/numbers/rounding';

/** Seconds. */
export interface SleepStages {
  deep?: number;
  light?: number;
  awake?: number;
}

/** A night's length. */
export const secondsAsleep = ({ deep = 0, light = 0, awake = 0 }: SleepStages = {}): number =>
  deep + light + awake;

/** With one decimal. */
export const asHours = (seconds: number): number => numToFloat(seconds / 3600, 1);
