import { protocolOf, switches } from '../Protocol';

export const protocol = protocolOf('SportProtocolModule', {
  requestData: ({ histories }) => histories.sendAll(),
  enableEvent: switches('SportEvent'),
});
