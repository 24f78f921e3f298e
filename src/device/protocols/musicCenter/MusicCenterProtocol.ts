import { log } from '@/app/calls/log';
import { deviceModule } from '../../deviceModule';

class IMusicCenterProtocolModule {
  displayName(): string {
    return 'IMusicCenterProtocolModule';
  }

  native() {
    return deviceModule('MusicCenterProtocolModule');
  }

  @log
  startMusicCenter() {
    return this.native().startMusicCenter();
  }
}

export const MusicCenterProtocol = new IMusicCenterProtocolModule();
