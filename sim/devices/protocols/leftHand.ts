/*
 * Reads and sets memory.leftHand, with a switch for LeftHandEvent.
 */
import { protocolOf, switches, takes, tells } from '../Protocol';

export const protocol = protocolOf('LeftHandProtocolModule', {
  getEnableLeftHand: tells('leftHand'),
  enableLeftHand: takes('leftHand'),
  enableEvent: switches('LeftHandEvent'),
});
