import { range } from '@/app/utils/lists/ranges';
import { bound } from '@/app/utils/numbers/limits';

/** Hours and minutes. */
export type TimeParts = readonly (number | string)[];

export const minutesOf = ([hour = 0, minute = 0]: TimeParts): number =>
  Number(hour) * 60 + Number(minute);

/**
 * The time within its bounds, and what the two wheels offer while they stand on it. `minTime` is the earliest time;
 * `maxTime` lies one past the latest in both places, so that [24, 60] allows 23:59.
 */
export function offeredTimes(
  time: TimeParts,
  minTime: TimeParts = [0, 0],
  maxTime: TimeParts = [24, 60],
) {
  const [firstHour = 0, firstMinute = 0] = minTime.map(Number);
  const [hoursEnd = 24, minutesEnd = 60] = maxTime.map(Number);
  const held = bound(
    minutesOf(minTime),
    minutesOf(time),
    minutesOf([hoursEnd - 1, minutesEnd - 1]),
  );
  const hour = Math.floor(held / 60);
  const minute = held % 60;
  return {
    selection: [String(hour), String(minute)] as [hours: string, minutes: string],
    hours: range(firstHour, minute < minutesEnd ? hoursEnd : hoursEnd - 1),
    minutes: range(hour === firstHour ? firstMinute : 0, hour < hoursEnd - 1 ? 60 : minutesEnd),
  };
}
