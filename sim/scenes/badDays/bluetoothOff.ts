/*
 * Signs in with a watch, leaves its earlier readings in the phone's database, then turns Bluetooth
 * off.
 */
import { lastSeenAnHourAgo } from '../parts/lastSeen';
import { signInWithWatch } from '../parts/signInWithWatch';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'bluetooth off',
  title: 'Signed in, with Bluetooth off',
  phone: (phone) => {
    lastSeenAnHourAgo(phone, signInWithWatch(phone));
    phone.devices.link.setBluetooth(false);
  },
};
