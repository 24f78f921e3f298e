/*
 * Accepts the native log setting and does nothing with it.
 */
import { protocolOf } from '../Protocol';

export const protocol = protocolOf('NativeLogProtocolModule', { setNativeLog: () => {} });
