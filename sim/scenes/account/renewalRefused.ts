/*
 * Signs in with no session time left, then puts an unusable refresh token over whatever sign-in
 * kept.
 */
import { signInWithWatch } from '../parts/signInWithWatch';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'renewal refused',
  title: 'Signed in, but the session has ended',
  phone: (phone) => {
    signInWithWatch(phone, 0);
    phone.disk.secrets.set('refreshToken', 'no longer valid');
  },
};
