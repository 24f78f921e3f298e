/*
 * Signs in Ada with earbuds as the chosen category, and her devices already in the app's stored
 * state.
 */
import { EARBUDS } from '@/app/config/categories';
import { ORYNE } from '@/app/config/productIds';
import { ada } from './parts/people';
import { asWearable, signIn } from './parts/signIn';
import type { Scene } from './Scene';

export const scene: Scene = {
  name: 'earbuds',
  title: 'Signed in, with earbuds',
  phone: (phone) => {
    const deviceStorage = ada.devices.map((device) => asWearable(phone, device, ORYNE));
    // A copy of the first entry, marked as not connected; the entry in the list itself stays as it
    // was.
    const device = { ...deviceStorage[0], isConnect: false };
    signIn(phone, ada, {
      category: EARBUDS,
      local: { deviceCategory: EARBUDS, deviceStorage, device },
    });
  },
};
