/*
 * Handles the temperature timer, alert and history.
 */
import { protocolOf, switches, tells } from '../Protocol';

export const protocol = protocolOf('BodyTemperatureProtocolModule', {
  getTimer: tells('temperatureTimer'),
  // Enabled with interval 0 asks for one measurement now and leaves the stored timer alone; any
  // other pair is stored.
  setTimer: (device, isEnable, interval) => {
    if (isEnable && interval === 0) device.measureTemperature();
    else device.memory.temperatureTimer = { isEnable, interval };
  },
  getAlert: tells('temperatureAlert'),
  setAlert: ({ memory }, isEnable, alertRate) => {
    memory.temperatureAlert = { isEnable, alertRate };
  },
  getHistory: (device) => device.histories.handOver('bodyTemperature'),
  enableEvent: switches('BodyTemperatureEvent'),
});
