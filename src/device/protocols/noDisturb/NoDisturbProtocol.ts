import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { switchedModule } from '../protocolModule';

class INoDisturbProtocolModule extends switchedModule('NoDisturbProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  getNoDisturb() {
    return this.native().getNoDisturb();
  }

  @queue({ queueSameName: true })
  @log
  setNoDisturb(isEnabled: boolean, startMin: number, endMin: number) {
    return this.native().setNoDisturb(isEnabled, startMin, endMin);
  }
}

export const NoDisturbProtocol = new INoDisturbProtocolModule();

// An agreed name without a caller here.
export const NoDisturbEvent = NoDisturbProtocol.event('NoDisturbEvent');
