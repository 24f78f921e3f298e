import type { SleepState } from '@/app/config/SleepState';
import type { HeartRateType } from '@/app/config/watchAnswers';
import type { SportEventType } from '@/app/config/workouts';
import type { Switched } from './Switched';

// Times are ISO 8601 texts.

/** What was counted in a time: metres, thousandths of a kcal, seconds of activity. */
export interface RealStep {
  step: number;
  distance: number;
  calorie: number;
  duration: number;
}

export interface StepData extends RealStep {
  /** When the counted time began. */
  date: string;
}

/** A state of sleep and when it began. */
export interface SleepData {
  state: SleepState;
  date: string;
}

export interface HeartRateData {
  date: string;
  heartRate: number;
  type: HeartRateType;
}

interface WorkoutSummary {
  startTime: string;
  endTime: string;
  step?: number;
  /** Thousandths of a kcal. */
  calorie?: number;
  /** Metres. */
  distance?: number;
  averageHeartRate?: number;
  maxHeartRate?: number;
  averageSpeedAlloc?: number;
  maxSpeedAlloc?: number;
  /** Metres. */
  poolDistance?: number;
  swimmingArmCount?: number;
  cycle?: number;
  /** Metres. */
  climbingHeight?: number;
  stepFrequency?: number;
  /** Whatever else a watch tells goes to the tracking service as it is. */
  [more: string]: unknown;
}

/** A sample within a workout. */
type Sampled<Value> = Value & { updateTime: string };

export interface WorkoutRecord {
  type: SportEventType;
  event: WorkoutSummary;
  gpsList?: Sampled<{ latitude: number; longitude: number }>[];
  speedList?: Sampled<{ speedAlloc: number }>[];
  /** Metres. */
  altitudeList?: Sampled<{ altitude: number }>[];
  heartRateList?: Sampled<{ rate: number }>[];
}

interface HistoryModule<Item> extends Switched {
  getHistory: () => Item[];
}

export type StepHistoryProtocolModule = HistoryModule<StepData>;
export type SleepHistoryProtocolModule = HistoryModule<SleepData>;
export type HeartRateHistoryProtocolModule = HistoryModule<HeartRateData>;

export interface RealStepProtocolModule extends Switched {
  getRealStep: () => RealStep;
}

export interface SportProtocolModule extends Switched {
  /** Each workout that the watch holds follows as an event. */
  requestData: () => void;
}
