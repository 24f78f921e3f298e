import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';

class IResetProtocolModule {
  displayName(): string {
    return 'IResetProtocolModule';
  }

  native() {
    return deviceModule('ResetProtocolModule');
  }

  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.CLEAR, clearAll: true })
  reset() {
    return this.native().reset();
  }
}

export const ResetProtocol = new IResetProtocolModule();
