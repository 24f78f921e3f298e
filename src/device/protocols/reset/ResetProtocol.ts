import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { State } from '@/app/config/watchLink';
import { Wearable } from '../../link/Wearable';
import { protocolModule } from '../protocolModule';

class IResetProtocolModule extends protocolModule('ResetProtocolModule') {
  /** `onSent` hears when its turn has come and the watch is still there. */
  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.CLEAR, clearAll: true })
  async reset(onSent?: () => void) {
    if ((await Wearable.getState()) !== State.CONNECTED) throw new Error('The watch has left');
    onSent?.();
    return this.native().reset();
  }
}

export const ResetProtocol = new IResetProtocolModule();
