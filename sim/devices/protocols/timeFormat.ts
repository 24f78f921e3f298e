/*
 * Holds the date format and the 12-hour switch together, so setting one replaces both.
 */
import { protocolOf, switches, tells } from '../Protocol';

export const protocol = protocolOf('TimeFormatProtocolModule', {
  getTimeFormat: tells('timeFormat'),
  setTimeFormat: ({ memory }, format, is12Hours) => {
    memory.timeFormat = { format, is12Hours };
  },
  enableEvent: switches('TimeFormatEvent'),
});
