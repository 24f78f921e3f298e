import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { onHalvo } from '../../rememberedOn';
import { protocolModule } from '../protocolModule';

class IActivityTrackingProtocolModule extends protocolModule('ActivityTrackingProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvo })
  getEnableActivityTracking() {
    return this.native().getEnableActivityTracking();
  }

  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getEnableActivityTracking', ignoreSamePut: true, ...onHalvo })
  enableActivityTracking(on: boolean) {
    return this.native().enableActivityTracking(on);
  }
}

export const ActivityTrackingProtocol = new IActivityTrackingProtocolModule();
