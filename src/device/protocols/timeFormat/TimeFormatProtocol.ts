import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { TimeFormat } from '../../contract/clock';
import { Wearable } from '../../link/Wearable';
import { onPemra } from '../../rememberedOn';
import { switchedModule } from '../protocolModule';

class ITimeFormatProtocolModule extends switchedModule('TimeFormatProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onPemra })
  getTimeFormat() {
    return this.native().getTimeFormat();
  }

  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getTimeFormat', ignoreSamePut: true, ...onPemra })
  setTimeFormat({ format, is12Hours }: TimeFormat) {
    return this.native().setTimeFormat(format, is12Hours);
  }

  @log
  getSupportedTimeFormat() {
    return Wearable.deviceSpecify().getSupportedTimeFormat();
  }
}

export const TimeFormatProtocol = new ITimeFormatProtocolModule();

// An agreed name without a caller here.
export const TimeFormatEvent = TimeFormatProtocol.event('TimeFormatEvent');
