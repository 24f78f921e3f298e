/*
 * Passes the app's request for a confirmation on to device.askToConfirm().
 */
import { protocolOf, switches } from '../Protocol';

export const protocol = protocolOf('LinkConfirmProtocolModule', {
  sendLinkConfirm: (device) => device.askToConfirm(),
  enableEvent: switches('LinkConfirmEvent'),
});
