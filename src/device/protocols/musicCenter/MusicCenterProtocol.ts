import { log } from '@/app/calls/log';
import { protocolModule } from '../protocolModule';

class IMusicCenterProtocolModule extends protocolModule('MusicCenterProtocolModule') {
  @log
  startMusicCenter() {
    return this.native().startMusicCenter();
  }
}

export const MusicCenterProtocol = new IMusicCenterProtocolModule();
