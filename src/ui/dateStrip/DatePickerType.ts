/** What one item of a date strip stands for. */
export enum DatePickerType {
  DAY = 0,
  WEEK = 1,
  MONTH = 2,
}
