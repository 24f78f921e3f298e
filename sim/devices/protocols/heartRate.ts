/*
 * Holds the heart rate timer and alert, and tells which values the app may offer for them.
 */
import { protocolOf, switches, tells } from '../Protocol';

export const protocol = protocolOf('HeartRateProtocolModule', {
  getTimer: tells('heartRateTimer'),
  setTimer: ({ memory }, isEnable, interval) => {
    memory.heartRateTimer = { isEnable, interval };
  },
  getAlert: tells('heartRateAlert'),
  setAlert: ({ memory }, isEnable, minRate, maxRate) => {
    memory.heartRateAlert = { isEnable, minRate, maxRate };
  },
  // With isList true the choices are the list itself; otherwise they run from min to max by step.
  // The first interval, 600, is in the list.
  getTimerIntervalConfig: () => ({ isList: true, list: [300, 600, 900, 1800, 2700, 3600] }),
  // Ends at 100, where the range for the maximum begins, so a minimum chosen here cannot exceed
  // the maximum.
  getAlertMinConfig: () => ({ isList: false, min: 40, max: 100, step: 1 }),
  getAlertMaxConfig: () => ({ isList: false, min: 100, max: 220, step: 1 }),
  enableTimerEvent: switches('HeartRateTimerEvent'),
  enableAlertEvent: switches('HeartRateAlertEvent'),
});
