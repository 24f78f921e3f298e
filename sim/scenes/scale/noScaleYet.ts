/*
 * Signs Mira in under the scale category with nothing but a product in the `iot` slice; no device
 * is stored, so `signIn` picks none up.
 */
import { IOT_DEVICES, TARVEL } from '@/app/config/categories';
import { mira } from '../parts/people';
import { signIn } from '../parts/signIn';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'no scale yet',
  title: 'Signed in, with a scale still to set up or to join',
  phone: (phone) =>
    signIn(phone, mira, {
      category: IOT_DEVICES,
      local: { deviceCategory: IOT_DEVICES },
      iot: { product: TARVEL },
    }),
};
