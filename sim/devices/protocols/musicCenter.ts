/*
 * Accepts the start of the music center and does nothing.
 */
import { protocolOf } from '../Protocol';

export const protocol = protocolOf('MusicCenterProtocolModule', { startMusicCenter: () => {} });
