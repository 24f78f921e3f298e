/** Holds the device category that was chosen last. */
export const DEVICE_CATEGORY_KEY = 'DEVICE_CATEGORY_KEY';

export const KEY_IS_SMART_HOME_MODE_ENABLED = 'is_smart_home_mode_enabled';
/** An account's choice of what goes from the scale to Google Fit. */
export const GOOGLE_FIT_CHOICE = 'GOOGLE_FIT_CHOICE';
