/*
 * Holds the quiet hours as one object.
 */
import { protocolOf, switches, tells } from '../Protocol';

export const protocol = protocolOf('NoDisturbProtocolModule', {
  getNoDisturb: tells('noDisturb'),
  // Replaces switch and hours together, in minutes after midnight.
  setNoDisturb: ({ memory }, isEnabled, startMin, endMin) => {
    memory.noDisturb = { isEnabled, startMin, endMin };
  },
  enableEvent: switches('NoDisturbEvent'),
});
