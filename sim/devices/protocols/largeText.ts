/*
 * Reads and sets large text in memory.largeText.
 */
import { protocolOf, takes, tells } from '../Protocol';

export const protocol = protocolOf('LargeTextProtocolModule', {
  getLargeText: tells('largeText'),
  setLargeText: takes('largeText'),
});
