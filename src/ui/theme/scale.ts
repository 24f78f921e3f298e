import { screenStyles } from './screenStyles';

/** Screens are laid out for 375 × 667 points; this makes them fill the phone at hand. */
export const scale = Math.min(screenStyles.height / 667, screenStyles.width / 375);

/** Windows on which the small type sizes are larger and titles take the larger size. */
export const isSmallWindow = scale < 0.86;
