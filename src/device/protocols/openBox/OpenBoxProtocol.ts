import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { protocolModule } from '../protocolModule';

class IOpenBoxProtocolModule extends protocolModule('OpenBoxProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  isBoxOpened() {
    return this.native().isBoxOpened();
  }

  @queue({ queueSameName: true })
  @log
  setBoxOpen() {
    return this.native().setBoxOpen();
  }
}

export const OpenBoxProtocol = new IOpenBoxProtocolModule();
