/** A reminder of the watches that keep one list for all kinds. */
export interface RemindData {
  id: number;
  isEnable: boolean;
  remindType: number;
  remindMode: number;
  /** Minute of the day. */
  time: number;
  weekRepeatMode: number[];
  date: string | null;
  createTime: string;
}

/** A reminder of the watches that repeat one within a span of the day. */
export interface RemindOneData {
  id: number;
  isEnable: boolean;
  /** YYYYMMDD, or -1. */
  day: number;
  remindType: number;
  beginTime: number;
  endTime: number;
  /** Hours. */
  interval: number;
  time: number;
  weekReatDays: number[];
  date: string | null;
  createTime: string;
}

/** The same as the app lists it, with what its lists read of the other kind. */
export interface ListedRemindOne extends Omit<RemindOneData, 'date'> {
  /** Of a meeting: year, month from 0 and day; none without a day. */
  date: string | null | number[];
  weekRepeatMode?: number[];
}

export type Reminder = RemindData | ListedRemindOne;
