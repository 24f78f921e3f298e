/** Holds the device category that was chosen last. */
export const DEVICE_CATEGORY_KEY = 'DEVICE_CATEGORY_KEY';

// An agreed name without a caller here.
export const KEY_IS_SMART_HOME_MODE_ENABLED = 'is_smart_home_mode_enabled';

/**
 * What the phone alone keeps of an account, or for whoever uses it, under one key each. Databases out there hold these
 * texts, so that a changed one loses what stands under it.
 */
export type KeptKey =
  /** The current scale at the last sign-out, and what goes from it to Google Fit. */
  | 'SCALE_IN_HAND'
  /** What the service has yet to be told. */
  | 'YET_TO_TELL'
  /** When the weight of the profile was changed last. */
  | 'WEIGHT_CORRECTED'
  /** The account that an older version was used with, and until when. */
  | 'OLDER_APP'
  /** Whose sign-in a health platform holds here. */
  | `LINK_${string}`
  /** Which kinds of weigh-ins go to Apple Health. */
  | 'APPLE_HEALTH_PERMISSION_STATES'
  /** A workout that waits for Strava or Google Fit, by its start. */
  | `SHARE_${string}`
  /** The goal that the service was told last, by activity. */
  | `GOALS_${string}`
  /** Since when the account wears a watch. */
  | `WORN_${string}`
  /** What a watch has told of each hour. */
  | `HOURS_${string}`
  /** The clock that was chosen for a watch. */
  | `CLOCK_${string}`
  /** A new watch was told how often to measure the body temperature. */
  | `BODY_TEMPERATURE_AUTOTRACKVALUE_${string}`
  /** A new watch was told to stay dark at a flick of the wrist. */
  | `WRIST_FLICK_VALUE_${string}`
  /** The code of a watch's hardware. */
  | `${string}_deviceCode`
  /** The scale's screens as they were chosen, by scale. */
  | `TARVEL_UI_CUSTOMIZE_YOUR_SCALE${string}`
  /** Written and deleted at once, to see whether the disk has room for a watch's history. */
  | 'ROOM_FOR_HISTORY';
