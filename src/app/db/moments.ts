/** A point in time as callers have it: a date, milliseconds since the epoch, or a date's text. */
export type Moment = Date | number | string;

export const toMs = (moment: Moment): number => new Date(moment).getTime();

export const toDate = (moment: Moment): Date => new Date(moment);
