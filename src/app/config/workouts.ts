/** The watch's kinds of workout. */
export enum SportEventType {
  Walking = 0,
  IndoorRunning = 1,
  OutdoorRunning = 2,
  Swimming = 3,
  OpenWaterSwimming = 4,
  Cycling = 5,
  Climbing = 6,
  CrossCountryRunning = 7,
}

/** The health platforms' kinds of workout. */
export enum StravaSportType {
  Biking = 0,
  Running = 1,
  Hiking = 2,
  Walking = 3,
  Swimming = 4,
}
