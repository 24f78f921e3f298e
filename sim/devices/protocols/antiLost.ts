/*
 * Lets the app ring the device and switch its anti-lost alarm.
 */
import { protocolOf, switches, tells } from '../Protocol';

export const protocol = protocolOf('AntiLostProtocolModule', {
  // Ringing is a state of the device, not of its memory.
  findDevice: (device, on) => {
    device.rings = on;
  },
  enableAntiLost: ({ memory }, on) => {
    memory.antiLost = on;
  },
  getAntiLostStatus: tells('antiLost'),
  setFindPhoneListener: switches('FindPhoneEvent'),
  setAntiLostListener: switches('AntiLostEvent'),
});
