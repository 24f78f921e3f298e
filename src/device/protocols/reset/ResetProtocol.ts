import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { protocolModule } from '../protocolModule';

class IResetProtocolModule extends protocolModule('ResetProtocolModule') {
  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.CLEAR, clearAll: true })
  reset() {
    return this.native().reset();
  }
}

export const ResetProtocol = new IResetProtocolModule();
