/*
 * Leaves the whole reset to watch.reset().
 */
import { protocolOf } from '../Protocol';

export const protocol = protocolOf('ResetProtocolModule', { reset: (watch) => watch.reset() });
