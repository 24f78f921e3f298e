/*
 * Signs in with a watch and a session of one hour, given in milliseconds.
 */
import { signInWithWatch } from '../parts/signInWithWatch';
import type { Scene } from '../Scene';

const AN_HOUR = 3_600_000;

export const scene: Scene = {
  name: 'renewal due',
  title: 'Signed in, the session ends within the hour',
  phone: (phone) => signInWithWatch(phone, AN_HOUR),
};
