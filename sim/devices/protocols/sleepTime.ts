/*
 * Holds the sleep time as one object.
 */
import { protocolOf, switches, takes } from '../Protocol';

export const protocol = protocolOf('SleepProtocolModule', {
  // The days are left out where the model does not repeat by weekday.
  getSleep: ({ memory, model }) =>
    model.repeatsByWeekDay ? memory.sleepTime : { ...memory.sleepTime, mode: undefined },
  setSleep: takes('sleepTime'),
  enableEvent: switches('SleepEvent'),
});
