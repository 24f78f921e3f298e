/*
 * Signs Jonas in with imperial settings, the worn watch first among his devices. One changed copy
 * of him serves both the phone and the service, so the two agree on his profile, and the watch
 * gets matching settings of its own.
 */
import { WATCH } from '@/app/config/categories';
import { WatchDateFormat } from '@/app/config/dateOrders';
import { IMPERIAL } from '@/app/config/measurement';
import { jonas, type Person } from '../parts/people';
import { asWearable, signIn } from '../parts/signIn';
import type { Scene } from '../Scene';

const WORN = 'Corvik4 3871';

/**
 * For the worn watch as `one` the comparison gives 0 - 1 = -1, which moves it to the front; two
 * other devices give 0 and keep their order. `sort` works in place, so it gets a copy of the
 * shared list.
 */
const person: Person = {
  ...jonas,
  devices: [...jonas.devices].sort(
    (one, other) => Number(other.deviceName === WORN) - Number(one.deviceName === WORN),
  ),
  profile: { ...jonas.profile, height: 70, heightUnit: 'IN', weight: 163, weightUnit: 'LB' },
};

export const scene: Scene = {
  name: 'miles',
  title: 'Signed in, with a Corvik4 in miles, °F and the 12-hour clock',
  phone: (phone) => {
    const deviceStorage = person.devices.map((device) =>
      asWearable(phone, device, phone.devices.get(device.deviceName).productId),
    );
    const device = { ...deviceStorage[0], isConnect: false };
    const local = { deviceCategory: WATCH, deviceStorage, device, unit: IMPERIAL } as const;
    signIn(phone, person, { category: WATCH, local });
    phone.devices.get(WORN).change({
      firmware: 'X_V1.12.0_Y',
      unit: false,
      timeFormat: { format: WatchDateFormat.MMDDYY, is12Hours: true },
    });
  },
  // Replaces Jonas under his own id, so the service answers with the changed profile.
  service: ({ production }) => void production.people.set(person.id, person),
};
