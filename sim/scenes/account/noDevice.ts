/*
 * Signs in Noel, who has neither devices nor scales.
 */
import { noel } from '../parts/people';
import { signIn } from '../parts/signIn';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'no device',
  title: 'Signed in, without a device',
  phone: (phone) => signIn(phone, noel),
};
