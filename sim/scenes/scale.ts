/*
 * Signs Robin in with the scale category as both the opening one and the stored `deviceCategory`,
 * without any stored device.
 */
import { IOT_DEVICES } from '@/app/config/categories';
import { robin } from './parts/people';
import { signIn } from './parts/signIn';
import type { Scene } from './Scene';

export const scene: Scene = {
  name: 'scale',
  title: 'Signed in, with a scale',
  phone: (phone) =>
    signIn(phone, robin, { category: IOT_DEVICES, local: { deviceCategory: IOT_DEVICES } }),
};
