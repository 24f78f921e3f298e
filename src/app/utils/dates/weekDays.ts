// Watches number the days of a week from Sunday, which is 0; people here see it as the last.

/** The place of a week day in a week that begins on Monday. */
export const fromMonday = (weekDay: number): number => (weekDay + 6) % 7;

export const sundayLast = (weekDays: readonly number[]): number[] =>
  [...weekDays].sort((one, other) => fromMonday(one) - fromMonday(other));

export const wholeWeek: readonly number[] = [1, 2, 3, 4, 5, 6, 0];
