import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';
import { onHalvo } from '../../rememberedOn';

class ILargeTextProtocolModule {
  displayName(): string {
    return 'ILargeTextProtocolModule';
  }

  native() {
    return deviceModule('LargeTextProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvo })
  getLargeText() {
    return this.native().getLargeText();
  }

  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getLargeText', ignoreSamePut: true, ...onHalvo })
  setLargeText(on: boolean) {
    return this.native().setLargeText(on);
  }
}

export const LargeTextProtocol = new ILargeTextProtocolModule();
