/*
 * Accepts the answer to a photo request and switches TakePhotoEvent.
 */
import { protocolOf, switches } from '../Protocol';

export const protocol = protocolOf('TakePhotoProtocolModule', {
  responseTakePhoto: () => {},
  enableEvent: switches('TakePhotoEvent'),
});
