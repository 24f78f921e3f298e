/*
 * Reads and sets ringing and vibration together in memory.soundMode.
 */
import { protocolOf, switches, takes, tells } from '../Protocol';

export const protocol = protocolOf('RemindModeProtocolModule', {
  getRemindMode: tells('soundMode'),
  setRemindMode: takes('soundMode'),
  enableEvent: switches('RemindModeEvent'),
});
