import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { AnalogModeConfig } from '../../contract/settings';
import { onHalvo } from '../../rememberedOn';
import { protocolModule } from '../protocolModule';

class IAnalogModeProtocolModule extends protocolModule('AnalogModeProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvo })
  getAnalogMode() {
    return this.native().getAnalogMode();
  }

  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getAnalogMode', ignoreSamePut: true, ...onHalvo })
  setAnalogMode(config: AnalogModeConfig) {
    return this.native().setAnalogMode(config);
  }
}

export const AnalogModeProtocol = new IAnalogModeProtocolModule();
