import { range } from '@/app/utils/lists/ranges';
import type { WheelItem } from './UnitWheels';

/** Numbers from the first to the last, each under its own digits. */
export const wheelNumbers = (first: number, last: number, step = 1): WheelItem<number>[] =>
  range(first, last + 1, step).map((value) => ({ value, label: String(value) }));
