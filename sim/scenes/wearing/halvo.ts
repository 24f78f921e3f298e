/*
 * Gets its phone and service halves from `withHalvo`, for this firmware.
 */
import { withHalvo } from '../parts/shopWatches';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'halvo',
  title: 'Signed in, with a Halvo',
  ...withHalvo('A2.0B5.7R1.2T1.0H1.1'),
};
