/*
 * Accepts both binding calls without changing anything on the device.
 */
import { protocolOf } from '../Protocol';

export const protocol = protocolOf('BindProtocolModule', {
  startQRBind: () => {},
  endBind: () => {},
});
