/*
 * Signs in with a watch, then turns the network off, so that requests to the service fail.
 */
import { signInWithWatch } from '../parts/signInWithWatch';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'offline',
  title: 'Signed in, without a network',
  phone: (phone) => {
    signInWithWatch(phone);
    phone.network.set('off');
  },
};
