/** What an event of a firmware transfer tells. */
export enum FotaEventType {
  PROGRESS = 0,
  RESULT = 1,
}

/** How the automatic setting of the hands ended. */
export enum AutoAdjustTimeResult {
  SUCCESS = 0,
  CANCEL = 1,
  SWITCH_TO_MANUAL = 2,
}

/** The hand that the wearer is moving. */
export enum AdjustMode {
  NONE = 0,
  HOUR = 1,
  MINUTE = 2,
}

/** What a switched-off watch keeps doing. */
export enum PowerOffMode {
  HANDS_RUNNING = 0,
  HANDS_RUNNING_AND_ACTIVITY_TRACKING = 1,
}

/** Whether the watch measured by itself or was asked to. */
export enum HeartRateType {
  AUTO = 0,
  MANUAL = 1,
}
