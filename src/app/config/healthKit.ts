/** What a sample for Apple Health is. */
export enum HealthKitType {
  StepCount = 0,
  /** Metres. */
  DistanceWalkingRunning = 1,
  /** Kilocalories. */
  ActiveEnergyBurned = 2,
  /** A `SleepAnalysis`. */
  SleepAnalysis = 3,
  HeartRate = 4,
  BMI = 5,
  /** A share of 1. */
  BodyFatPercentage = 6,
  /** Kilograms. */
  Weight = 7,
}

/** The bottle's water, in litres. It has no name in Apple Health's own list. */
export const WATER = 8;

export enum SleepAnalysis {
  InBed = 0,
  Asleep = 1,
  Awake = 2,
}
