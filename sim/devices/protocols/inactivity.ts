/*
 * Holds the inactivity reminder as one object.
 */
import { protocolOf, switches } from '../Protocol';

export const protocol = protocolOf('InActivityProtocolModule', {
  // Watches that do not repeat by weekday get a copy without the days; memory keeps them.
  getInActivity: ({ memory, model }) =>
    model.repeatsByWeekDay ? memory.inactivity : { ...memory.inactivity, mode: undefined },
  setInActivity: ({ memory }, isEnable, duration, startMin, endMin, mode) => {
    memory.inactivity = { isEnable, duration, startMin, endMin, mode };
  },
  enableEvent: switches('InActivityEvent'),
});
