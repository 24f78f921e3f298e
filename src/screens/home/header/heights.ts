import { mixin } from '@/ui/theme/mixin';

const { zoom } = mixin;

/** The heights of what stands above the values of the home page, so that these can be drawn before it is laid out. */
export const heights = {
  buttons: zoom(44),
  /** Name and last sync, which the firmware banner covers. */
  about: Math.max(zoom(54), 54),
  avatar: zoom(95),
  deviceStatus: zoom(28),
  strip: 60,
};
