import type { PhoneModule } from '../Phone';

/** Whether an app keeps the screen of an iPhone from going dark. */
export const module: PhoneModule = {
  name: 'ScreenIdleModule',
  create: () => {
    let staysLit = false;
    return {
      setIdleEnable: (on: boolean) => {
        staysLit = on;
      },
      staysLit: () => staysLit,
    };
  },
};
