import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';
import { onPemra } from '../../rememberedOn';

class IHandUpProtocolModule {
  displayName(): string {
    return 'IHandUpProtocolModule';
  }

  native() {
    return deviceModule('HandUpProtocolModule');
  }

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

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const HandUpProtocol = new IHandUpProtocolModule();

export const HandUpEvent = new ProtocolEvent<boolean>({
  module: 'HandUpProtocolModule',
  eventName: 'HandUpEvent',
  enableEvent: (on) => HandUpProtocol.enableEvent(on),
  renews: 'IHandUpProtocolModule.getEnableHandup',
});
