/*
 * Overrides the default `circles` in a copy of Robin's watch; `undefined` leaves the access token
 * its usual lifetime.
 */
import { robinsWatch, signInWithWatch } from '../parts/signInWithWatch';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'rows',
  title: 'Signed in, with the home page in rows',
  phone: (phone) => signInWithWatch(phone, undefined, { ...robinsWatch, homeMode: 'rows' }),
};
