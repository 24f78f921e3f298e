import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { AnalogModeConfig } from '../../contract/settings';
import { deviceModule } from '../../deviceModule';
import { onHalvo } from '../../rememberedOn';

class IAnalogModeProtocolModule {
  displayName(): string {
    return 'IAnalogModeProtocolModule';
  }

  native() {
    return deviceModule('AnalogModeProtocolModule');
  }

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
