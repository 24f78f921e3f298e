/*
 * Reads and sets memory.snooze, with a switch for SnoozeEvent.
 */
import { protocolOf, switches, takes, tells } from '../Protocol';

export const protocol = protocolOf('SnoozeProtocolModule', {
  getSnoozeTime: tells('snooze'),
  setSnoozeTime: takes('snooze'),
  enableEvent: switches('SnoozeEvent'),
});
