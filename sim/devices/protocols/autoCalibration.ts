import { protocolOf } from '../Protocol';

/**
 * Leaves the automatic setting of the hands to watch.adjustHands().
 */
export const protocol = protocolOf('AutoAdjustTimeProtocolModule', {
  startAutoAdjustTime: (watch) => watch.adjustHands(),
});
