import type { ActivityName, DateType } from '@/app/config/activityTypes';
import type { MeasurementSystem } from '@/app/config/measurement';
import type { ListedWorkout, Period, SummaryRecord, WorkoutDetails } from './activity';
import type { WatchfaceConfig, WatchFaceDesign } from './watchface';

export interface PickedPicture {
  uri: string;
  width: number;
  height: number;
}

/** The profile being entered during sign-up. */
export interface SignUpProfile {
  country: string;
  locale: string;
  tz: string;
  firstName: string;
  lastName: string;
  gender: string;
  height: number;
  heightUnit: MeasurementSystem;
  weight: number;
  weightUnit: MeasurementSystem;
  /** Year, month from 0, day. */
  dateOfBirth: number[];
  /** The account was made with Google, Facebook, Twitter or Apple before the profile was entered. */
  isThirdParty?: boolean;
  /** The person has confirmed it as a whole. */
  isHandedOver?: boolean;
}

/** The home screen's totals and the period that they belong to. */
export interface HomeRecord extends Record<ActivityName, number> {
  period: Period;
  dateType: DateType;
}

/** Every watch setting as last read from or written to the watch. */
export interface WatchSettings {
  heartRate: {
    autoTrack: boolean;
    every: number;
    hrRangeAlert: boolean;
    lowHr: number;
    highHr: number;
  };
  /** `start` and `end` are texts until the watch was read, then minutes of the day. */
  inactivity: {
    activate: boolean;
    after: number;
    afterBit: string;
    start: string | number;
    end: string | number;
    customRepeat: string;
    mode?: number[];
  };
  linkActivityTrackers: { googleFit: boolean; strava: boolean };
  sleep: { activate: boolean; bedTime: number; awakeTime: number; repeat?: number[] };
  timeAndDate: { is12hours: boolean; date: number };
  secondTimeZone: { city: string; time: number };
  screenTimeOut: { level: number; time: number };
  snooze: { minutes: number };
  /** Empty until the watch was read: a silence that isn't there would be switched off. */
  soundMode: { isRingEnable?: boolean; isVibrationEnable?: boolean };
  tracking: { isEnable: boolean };
  leftHand: { isEnable: boolean };
  wristFlick: { isEnable: boolean };
  largeText: { isEnable: boolean };
  calories: { isEnable: boolean };
  powerOffMode: { mode: number };
  nightMode: { mode: number; hasDial: boolean };
  noDisturb: { isEnabled: boolean; startMin: number; endMin: number };
}

/** One setting's new values. */
export type WatchSettingChange = {
  [Name in keyof WatchSettings]: { type: Name; value: Partial<WatchSettings[Name]> };
}[keyof WatchSettings];

export interface CacheState {
  avatar: PickedPicture | null;
  shareBackground: PickedPicture | null;
  calendar: { dateType: number; color: string };
  profile: SignUpProfile;
  cacheDate: string;
  /** The route name of the selected main tab. */
  cacheTab: string;
  unit: MeasurementSystem;
  activity: HomeRecord;
  summary: SummaryRecord;
  /** Workouts by month, "YYYY-MM". */
  sportsList: Record<string, ListedWorkout[]>;
  sportDetails: WorkoutDetails;
  weather: { celsius: number; fahrenheit: number; pressure: number; weatherList: unknown[] };
  settings: WatchSettings;
  /** The design in the widget editor. */
  watchface: WatchFaceDesign;
  /** The design that the preview page shows and saves. */
  watchface$1: WatchFaceDesign;
  watchfaceConfig: WatchfaceConfig;
  reminderMaxCount: { maxCount: number };
  supportedTarget: number[];
  recommendedWaterGoal: number;
}
