/*
 * Reads and switches the watch's large text through the native module, with one cache entry for
 * both on the devices in `onHalvo`.
 */
import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { onHalvo } from '../../rememberedOn';
import { protocolModule } from '../protocolModule';

class ILargeTextProtocolModule extends protocolModule('LargeTextProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvo })
  getLargeText() {
    return this.native().getLargeText();
  }

  /**
   * The key has to match the getter's name, or a later read could return the value from before.
   */
  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getLargeText', ignoreSamePut: true, ...onHalvo })
  setLargeText(on: boolean) {
    return this.native().setLargeText(on);
  }
}

export const LargeTextProtocol = new ILargeTextProtocolModule();
