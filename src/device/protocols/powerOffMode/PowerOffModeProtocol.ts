/*
 * Reads and writes the watch's power-off mode through the native module, with queue, log and cache
 * around both calls. The write carries the reader's name as its cache key, which ties it to what
 * `getPowerOffMode` remembers.
 */
import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { PowerOffMode } from '@/app/config/watchAnswers';
import { onHalvo } from '../../rememberedOn';
import { protocolModule } from '../protocolModule';

class IPowerOffModeProtocolModule extends protocolModule('PowerOffModeProtocolModule') {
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
