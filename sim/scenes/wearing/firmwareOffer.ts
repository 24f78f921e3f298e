/*
 * Lets the helper set firmware 1.1.20 first and then puts the older 1.1.18 on the watch.
 */
import { signInWithWatch } from '../parts/signInWithWatch';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'firmware offer',
  title: 'Signed in, with newer firmware for the watch',
  phone: (phone) => {
    signInWithWatch(phone).change({ firmware: 'X_V1.1.18_Y' });
  },
};
