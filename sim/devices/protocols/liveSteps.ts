/*
 * Answers with histories.today() rather than handing over a history.
 */
import { protocolOf, switches } from '../Protocol';

export const protocol = protocolOf('RealStepProtocolModule', {
  getRealStep: ({ histories }) => histories.today(),
  enableEvent: switches('RealStepEvent'),
});
