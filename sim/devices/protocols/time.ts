/*
 * Passes the time from the app on to device.setClock.
 */
import { protocolOf } from '../Protocol';

export const protocol = protocolOf('TimeProtocolModule', {
  setTime: (device, time) => device.setClock(time),
});
