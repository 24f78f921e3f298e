/*
 * Reads and sets activity tracking in memory.tracking.
 */
import { protocolOf, takes, tells } from '../Protocol';

export const protocol = protocolOf('ActivityTrackingProtocolModule', {
  getEnableActivityTracking: tells('tracking'),
  enableActivityTracking: takes('tracking'),
});
