/*
 * Gets its phone and service halves from `withPemra`, for this firmware.
 */
import { withPemra } from '../parts/shopWatches';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'pemra',
  title: 'Signed in, with a Pemra4HR',
  ...withPemra('N1.3R1.0T1.0H1.0'),
};
