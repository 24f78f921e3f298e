/*
 * Signs in with Robin's watch as usual, then puts that watch out of the phone's range.
 */
import { signInWithWatch } from './parts/signInWithWatch';
import type { Scene } from './Scene';

export const scene: Scene = {
  name: 'watch away',
  title: 'Signed in, with the watch left elsewhere',
  phone: (phone) => {
    signInWithWatch(phone).behave({ inRange: false });
  },
};
