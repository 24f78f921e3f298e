/** The goals that a watch can support. */
export enum TargetType {
  STEP = 0,
  CALORIE = 1,
  DISTANCE = 2,
  DURATION = 3,
  SLEEP = 4,
}
