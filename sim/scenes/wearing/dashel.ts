/*
 * Gives Mira a Dashel2 through `miraWears`, and adds older and unusual workouts to what that
 * already sets up on the service.
 */
import { DASHEL2 } from '@/app/config/productIds';
import { DAY } from '../../devices/wearer/days';
import { area as sport } from '../../service/areas/sport';
import { pastWorkouts, unusualWorkouts } from '../../service/workouts/pastWorkouts';
import { miraWears } from '../parts/miraWears';
import { mira } from '../parts/people';
import type { Scene } from '../Scene';

const watch = {
  serialNumber: '170530007040',
  product: 'Dashel2',
  deviceName: 'Dashel2 7C40',
  macAddress: 'AA:BB:CC:DD:7C:40',
};

const wearing = miraWears(watch, DASHEL2, 'X_V1.12.0_Y');

export const scene: Scene = {
  name: 'dashel',
  title: 'Signed in, with a Dashel2',
  phone: wearing.phone,
  service: (service) => {
    // This scene has a `service` of its own, so the one from `miraWears` takes effect only through
    // this call.
    wearing.service(service);
    // Beside the month that her watch still holds.
    const now = service.production.now();
    // Counted back from the service's clock, not from `Date.now()`.
    const older = pastWorkouts(now - 30 * DAY);
    for (const workout of [...older, ...unusualWorkouts(now)])
      service.production.of(sport).add(mira.id, workout);
  },
};
