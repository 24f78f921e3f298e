import type { PhoneModule } from '../Phone';

/** Whether the phone rings, for whoever looks for it. */
export const module: PhoneModule = {
  name: 'Alarm',
  create: (phone) => {
    let rings = false;
    return {
      ring: (on: boolean) => {
        rings = on;
        phone.changed();
      },
      rings: () => rings,
    };
  },
};
