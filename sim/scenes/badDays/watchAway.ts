/*
 * Signs in with a watch, leaves today's readings until an hour ago on the phone, then puts the
 * watch out of range.
 */
import { lastSeenAnHourAgo } from '../parts/lastSeen';
import { signInWithWatch } from '../parts/signInWithWatch';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'watch away',
  title: 'Signed in, with the watch left elsewhere',
  phone: (phone) => {
    const watch = signInWithWatch(phone);
    lastSeenAnHourAgo(phone, watch);
    watch.behave({ inRange: false });
  },
};
