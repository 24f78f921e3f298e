/*
 * Offers only a switch for RequestSyncEvent, with no other call.
 */
import { protocolOf, switches } from '../Protocol';

export const protocol = protocolOf('RequestSyncProtocolModule', {
  enableEvent: switches('RequestSyncEvent'),
});
