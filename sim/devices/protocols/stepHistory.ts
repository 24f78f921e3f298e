/*
 * Passes the app's request for steps on to histories.handOver.
 */
import { protocolOf, switches } from '../Protocol';

export const protocol = protocolOf('StepHistoryProtocolModule', {
  getHistory: ({ histories }) => histories.handOver('steps'),
  enableEvent: switches('StepHistoryEvent'),
});
