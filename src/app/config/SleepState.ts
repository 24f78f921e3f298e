export enum SleepState {
  START = 0,
  END = 1,
  LIGHT_SLEEP = 2,
  DEEP_SLEEP = 3,
  AWAKE = 4,
}
