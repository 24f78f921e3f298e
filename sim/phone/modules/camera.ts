import type { PhoneModule } from '../Phone';

/** Reads the codes that somebody holds before it, while the app looks through it. */
export const module: PhoneModule = {
  name: 'Camera',
  create: (phone) => {
    let looks = false;
    return {
      looks: () => looks,
      look: (on: boolean) => {
        looks = on;
        phone.changed();
      },
      show: (code: string) => {
        if (looks) phone.emit('Camera', 'code', code);
      },
    };
  },
};
