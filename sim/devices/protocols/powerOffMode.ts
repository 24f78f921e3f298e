/*
 * Reads and sets the power-off mode in memory.powerOffMode.
 */
import { protocolOf, takes, tells } from '../Protocol';

export const protocol = protocolOf('PowerOffModeProtocolModule', {
  getPowerOffMode: tells('powerOffMode'),
  setPowerOffMode: takes('powerOffMode'),
});
