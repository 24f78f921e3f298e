import { mixin } from '@/ui/theme/mixin';

const { zoom } = mixin;

/** The heights of what stands above the values of the home page, so that these can be drawn before it is laid out. */
export const heights = {
  buttons: zoom(44),
  /** Name and last sync. A firmware banner under them adds its own. */
  about: zoom(50),
  avatar: zoom(95),
  deviceStatus: zoom(28),
  strip: 60,
};
