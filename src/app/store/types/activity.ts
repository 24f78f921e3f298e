import type { ActivityName, DateType } from '@/app/config/activityTypes';

/** Its first day, "YYYY-MM-DD"; of a week the last day too. */
export type Period = readonly string[];

/** One value of a day by its hour or minute, or of a longer period by its day. */
export interface SummaryPoint {
  hour?: number;
  /** Of a body temperature the number of the five minutes, from 0 to 287. */
  minute?: number;
  /** "YYYY-MM-DD". */
  date?: string;
  value: number;
}

export interface ActivitySummary {
  /** The period's total; of heart rate and body temperature the mean. */
  value: number;
  data: SummaryPoint[];
  /** Of heart rate and body temperature. */
  maxRate?: number;
  minRate?: number;
}

export interface SleepPoint {
  /** Both are the local time, "YYYY-MM-DDTHH:mm:ss". */
  time: string;
  datetime: string;
  /** Both are the state that begins then: BEGIN, LIGHT, DEEP, AWAKE or END. */
  type: string;
  value: string;
  /** Until the next point, of the time that the chart shows. */
  percent: number;
  color: string;
  key: number;
}

/** One night. Durations are minutes. */
export interface SleepSummary {
  deepDuration: number;
  lightDuration: number;
  awakeDuration: number;
  /** Hours. */
  value: number;
  /** "HH:mm". */
  startTime: string;
  endTime: string;
  data: SleepPoint[];
}

/** The nights of a week or month; days without one are left out. */
export interface NightsSummary {
  data: {
    /** The day on which the night ended, "YYYY-MM-DD". */
    day: string;
    /** Hours. */
    value: number;
    data: SleepPoint[];
  }[];
}

/** What the detail page shows. */
export interface SummaryRecord {
  activity?: ActivityName;
  /** Empty until the page was opened. */
  period: Period | '';
  dateType: DateType;
  color?: string;
  /** Empty until the page was opened, then missing until the first values came. */
  result?: ActivitySummary | SleepSummary | NightsSummary | Record<string, never>;
  /** The key of the period whose values these are; another one's while that loads. */
  resultOf?: string;
}

/** A workout as the service lists it. */
export interface ListedWorkout {
  id: string;
  /** The kind: 0 walking, 1 running, 2 cycling, 3 climbing, 4 indoor running, 5 cross-country running, 6 swimming. */
  mode: number;
  /** Local times, "YYYY-MM-DDTHH:mm:ss". */
  startTime: string;
  endTime: string;
  /** Metres. */
  distance?: number;
  sum_altitude?: number;
  /** Seconds for a kilometre. */
  avg_pace?: number;
  avg_heartrate?: number;
  steps?: number;
  /** Thousandths of a kcal. */
  calories?: number;
  /** Metres. */
  lap_distance?: number;
  laps?: number;
}

export interface WorkoutChart {
  name: string;
  type: 'bar' | 'line' | 'area';
  title: string;
  unit: string;
  /** Times are seconds since the start. */
  data: { time: number; value: number }[];
}

export type WorkoutMetric =
  'time' | 'elevation' | 'swimming' | 'distance' | 'steps' | 'speed' | 'calories' | 'rate';

export interface WorkoutFigure {
  name: WorkoutMetric;
  /** A time of up to an hour is its minutes and seconds. */
  value: number | string | readonly [minutes: number, seconds: number];
  unit: string;
}

/** What the workout page shows. */
export interface WorkoutDetails {
  sportId?: string;
  bar: { color: readonly string[]; title: string; date?: string; period?: string };
  /** Rows of statistics. */
  final: readonly (readonly WorkoutFigure[])[];
  /** Names until the page has loaded them. */
  charts?: readonly (string | WorkoutChart)[];
  gps?: readonly { latitude: number; longitude: number }[];
}
