/** What the watch alerts about. */
export enum NotifySource {
  PHONE_CALL = 0,
  MISSING_CALL = 1,
  SMS = 2,
  SOCIAL = 3,
  CALENDAR = 4,
  ANTI_LOST = 5,
  TARGET = 6,
  EMAIL = 7,
}

/** How the watch alerts for one app of the phone, as the phone's notification module numbers it. */
export enum RemindAppItem {
  RING_VIBRATION = 0,
  RING = 1,
  VIBRATION = 2,
  MUTE = 3,
  DOUBLE_VIBRATION = 4,
  DOUBLE_RING = 5,
}
