export enum RemindType {
  CLOCK = 0,
  EAT = 1,
  MEDICINE = 2,
  SPORT = 3,
  DRINK = 4,
  SLEEP = 5,
  WAKEUP = 6,
  MEETING = 7,
  BILL = 8,
  CUSTOM = 9,
}

/** How the watch itself alerts. Alerts of the phone's apps are numbered by `RemindAppItem`. */
export enum RemindMode {
  RING = 0,
  VIBRATION = 1,
  RING_VIBRATION = 2,
  DOUBLE_RING = 3,
  DOUBLE_VIBRATION = 4,
  MUTE = 5,
}

export enum WeekRepeatMode {
  SUNDAY = 0,
  MONDAY = 1,
  TUESDAY = 2,
  WEDNESDAY = 3,
  THURSDAY = 4,
  FRIDAY = 5,
  SATURDAY = 6,
}
