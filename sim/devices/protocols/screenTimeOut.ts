/*
 * Holds the screen's level and duration as one object, and lists the choices for each.
 */
import { protocolOf, switches, tells } from '../Protocol';

export const protocol = protocolOf('BacklightProtocolModule', {
  getBacklight: tells('screenTimeOut'),
  setBacklight: ({ memory }, level, duration) => {
    memory.screenTimeOut = { level, duration };
  },
  // Both lists contain the first values from newMemory, 3 and 10.
  getLevelOptions: () => [1, 2, 3, 4, 5],
  getDurationOptions: () => [5, 10, 15, 30, 60],
  enableEvent: switches('BacklightEvent'),
});
