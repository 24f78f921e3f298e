import type { PhoneModule } from '../Phone';

/** Reads the codes that somebody holds before it, while the app looks through it. */
export const module: PhoneModule = {
  name: 'Camera',
  create: (phone) => {
    let looks = false;
    let product = '';
    return {
      looks: () => looks,
      /** Whose code the person is asked for. */
      product: () => product,
      look: (on: boolean, wanted = '') => {
        looks = on;
        product = wanted;
        phone.changed();
      },
      show: (code: string) => {
        if (looks) phone.emit('Camera', 'code', code);
      },
    };
  },
};
