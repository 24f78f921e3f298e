/*
 * Uses the defaults of `signInWithWatch`: Robin's watch, with the home page in circles.
 */
import { signInWithWatch } from '../parts/signInWithWatch';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'watch',
  title: 'Signed in, with a watch',
  phone: (phone) => signInWithWatch(phone),
};
