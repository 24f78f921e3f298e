/*
 * Passes the app's request for heart rates on to histories.handOver.
 */
import { protocolOf, switches } from '../Protocol';

export const protocol = protocolOf('HeartRateHistoryProtocolModule', {
  getHistory: ({ histories }) => histories.handOver('heartRate'),
  enableEvent: switches('HeartRateHistoryEvent'),
});
