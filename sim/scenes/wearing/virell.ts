/*
 * Gets its phone and service halves from `withVirell`, for this firmware.
 */
import { withVirell } from '../parts/shopWatches';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'virell',
  title: 'Signed in, with a Virell',
  ...withVirell('105.0.0'),
};
