import { bound } from '@/app/utils/numbers/limits';

/** A date as the wheels take and report it: day, month from 0 and full year, as texts. */
export type DateArray = readonly string[];

export interface HeldDate {
  day: number;
  month: number;
  year: number;
}

type Range = readonly [first: number, last: number];

export const heldDate = ([day, month, year]: DateArray): HeldDate => ({
  day: Number(day),
  month: Number(month),
  year: Number(year),
});

export const dateArray = ({ day, month, year }: HeldDate): [string, string, string] => [
  String(day),
  String(month),
  String(year),
];

export const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

/** What each wheel offers between the earliest and the latest date, given the year and month it stands on. */
export function offeredDates({ year, month }: HeldDate, min: HeldDate, max: HeldDate) {
  const months: Range = [year === min.year ? min.month : 0, year === max.year ? max.month : 11];
  const days: Range = [
    year === min.year && month === months[0] ? min.day : 1,
    year === max.year && month === months[1] ? max.day : daysIn(year, month),
  ];
  return { year: [min.year, max.year] as Range, month: months, day: days };
}

/** The date itself, or one that the wheels offer: the nearest year and month, and the first day for one too late. */
export function offeredDate(date: HeldDate, min: HeldDate, max: HeldDate): HeldDate {
  const year = bound(min.year, date.year, max.year);
  const [firstMonth, lastMonth] = offeredDates({ ...date, year }, min, max).month;
  const month = bound(firstMonth, date.month, lastMonth);
  const [first, last] = offeredDates({ ...date, year, month }, min, max).day;
  return { year, month, day: date.day >= first && date.day <= last ? date.day : first };
}
