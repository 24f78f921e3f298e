/*
 * Signs Jonas in with all his devices in their listed order, the first being the current one.
 */
import { WATCH } from '@/app/config/categories';
import { jonas } from '../parts/people';
import { asWearable, signIn } from '../parts/signIn';
import type { Scene } from '../Scene';

export const scene: Scene = {
  name: 'several devices',
  title: 'Signed in, with two watches and earbuds',
  phone: (phone) => {
    // His devices differ in product, so each type is read from the simulated device of that name.
    const deviceStorage = jonas.devices.map((device) =>
      asWearable(phone, device, phone.devices.get(device.deviceName).productId),
    );
    const device = { ...deviceStorage[0], isConnect: false };
    signIn(phone, jonas, {
      category: WATCH,
      local: { deviceCategory: WATCH, deviceStorage, device },
    });
  },
};
