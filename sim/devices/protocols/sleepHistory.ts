/*
 * Passes the app's request for sleep on to histories.handOver.
 */
import { protocolOf, switches } from '../Protocol';

export const protocol = protocolOf('SleepHistoryProtocolModule', {
  getHistory: ({ histories }) => histories.handOver('sleep'),
  enableEvent: switches('SleepHistoryEvent'),
});
