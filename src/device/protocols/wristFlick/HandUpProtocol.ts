/*
 * Reads and switches the wrist flick on the watch. The write names getEnableHandup as its cache
 * key and the event is tied to the same name, so a change made on the watch replaces what the app
 * last read or set.
 */
import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { onPemra } from '../../rememberedOn';
import { switchedModule } from '../protocolModule';

class IHandUpProtocolModule extends switchedModule('HandUpProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onPemra })
  getEnableHandup() {
    return this.native().getEnableHandup();
  }

  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getEnableHandup', ignoreSamePut: true, ...onPemra })
  enableHandup(on: boolean) {
    return this.native().enableHandup(on);
  }
}

export const HandUpProtocol = new IHandUpProtocolModule();

export const HandUpEvent = HandUpProtocol.event<boolean>('HandUpEvent', 'getEnableHandup');
