/*
 * Reads and sets the analog mode in memory.nightMode.
 */
import { protocolOf, takes, tells } from '../Protocol';

export const protocol = protocolOf('AnalogModeProtocolModule', {
  getAnalogMode: tells('nightMode'),
  setAnalogMode: takes('nightMode'),
});
