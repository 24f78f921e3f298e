import type { SnapLook } from '../snapList/SnapLook';

/** Rows bend away and fade towards the edges of the wheel. */
export const wheelLook: SnapLook = {
  distance: [0, 1, 2, 3, 4],
  opacity: [1, 0.55, 0.35, 0.18, 0],
  scale: [1, 0.96, 0.9, 0.8, 0.7],
  shift: [0, 0.02, 0.1, 0.3, 0.65],
};
