/*
 * Gets its phone and service halves from `withVirellPlus`, for this firmware.
 */
import { withVirellPlus } from '../parts/shopWatches';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'virell plus',
  title: 'Signed in, with a Virell Plus',
  ...withVirellPlus('16'),
};
