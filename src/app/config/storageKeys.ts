/** Holds the device category that was chosen last. */
export const DEVICE_CATEGORY_KEY = 'DEVICE_CATEGORY_KEY';

export const KEY_IS_SMART_HOME_MODE_ENABLED = 'is_smart_home_mode_enabled';
/** The scale that an account had in hand at its last sign-out, and what goes from it to Google Fit. */
export const SCALE_IN_HAND = 'SCALE_IN_HAND';
/** What the service has yet to be told of an account. */
export const YET_TO_TELL = 'YET_TO_TELL';
/** When an account last changed the weight of its profile. */
export const WEIGHT_CORRECTED = 'WEIGHT_CORRECTED';
