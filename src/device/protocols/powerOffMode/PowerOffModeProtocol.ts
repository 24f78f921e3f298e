import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { PowerOffMode } from '@/app/config/watchAnswers';
import { deviceModule } from '../../deviceModule';
import { onHalvo } from '../../rememberedOn';

class IPowerOffModeProtocolModule {
  displayName(): string {
    return 'IPowerOffModeProtocolModule';
  }

  native() {
    return deviceModule('PowerOffModeProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvo })
  getPowerOffMode() {
    return this.native().getPowerOffMode();
  }

  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getPowerOffMode', ignoreSamePut: true, ...onHalvo })
  setPowerOffMode(mode: PowerOffMode) {
    return this.native().setPowerOffMode(mode);
  }
}

export const PowerOffModeProtocol = new IPowerOffModeProtocolModule();
