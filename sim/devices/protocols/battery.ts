/*
 * Offers the battery field of memory and the switch for BatteryEvent.
 */
import { protocolOf, switches, tells } from '../Protocol';

export const protocol = protocolOf('BatteryProtocolModule', {
  getBattery: tells('battery'),
  enableEvent: switches('BatteryEvent'),
});
