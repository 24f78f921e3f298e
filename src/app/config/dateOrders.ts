// Phone and watch number the same three orders differently.

/** The date order of the phone. */
export enum DatePattern {
  YYMMDD = 0,
  DDMMYY = 1,
  MMDDYY = 2,
}

/** The date order on the watch. */
export enum WatchDateFormat {
  MMDDYY = 0,
  DDMMYY = 1,
  YYMMDD = 2,
}
