import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { RemindModeConfig } from '../../contract/settings';
import { switchedModule } from '../protocolModule';

class IRemindModeProtocolModule extends switchedModule('RemindModeProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  getRemindMode() {
    return this.native().getRemindMode();
  }

  @queue({ queueSameName: true })
  @log
  setRemindMode(config: RemindModeConfig) {
    return this.native().setRemindMode(config);
  }
}

export const RemindModeProtocol = new IRemindModeProtocolModule();

// An agreed name without a caller here.
export const RemindModeEvent = RemindModeProtocol.event('RemindModeEvent');
