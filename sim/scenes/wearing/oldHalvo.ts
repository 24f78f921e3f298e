/*
 * Differs from the `halvo` scene in its firmware, which begins with A1.7 instead of A2.0.
 */
import { withHalvo } from '../parts/shopWatches';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'old halvo',
  title: 'Signed in, with a Halvo on old firmware',
  ...withHalvo('A1.7B4.3R1.2T1.0H1.1'),
};
