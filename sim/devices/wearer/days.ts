export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The local day of the moment, as a word for `chance`. */
export const dayOf = (moment: Date): string =>
  [moment.getFullYear(), moment.getMonth() + 1, moment.getDate()].join('-');

/** Counts days, so that what happens every so many days can be told from the day alone. */
export const dayNumber = (moment: Date): number =>
  Math.floor(Date.UTC(moment.getFullYear(), moment.getMonth(), moment.getDate()) / DAY);

/** The moment on the day of another, some minutes after its midnight. */
export function onDay(moment: Date, minutes: number): Date {
  const day = new Date(moment);
  day.setHours(0, minutes, 0, 0);
  return day;
}

/** The hour in which the moment lies, from its start. Of an hour that comes twice, the same one. */
export function hourOf(moment: Date): Date {
  const minutes = moment.getMinutes() * MINUTE;
  const rest = moment.getSeconds() * 1000 + moment.getMilliseconds();
  return new Date(moment.getTime() - minutes - rest);
}
