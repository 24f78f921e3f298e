import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { TimeFormat } from '../../contract/clock';
import { deviceModule } from '../../deviceModule';
import { Wearable } from '../../link/Wearable';
import { onPemra } from '../../rememberedOn';

class ITimeFormatProtocolModule {
  displayName(): string {
    return 'ITimeFormatProtocolModule';
  }

  native() {
    return deviceModule('TimeFormatProtocolModule');
  }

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

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const TimeFormatProtocol = new ITimeFormatProtocolModule();

export const TimeFormatEvent = new ProtocolEvent<unknown>({
  module: 'TimeFormatProtocolModule',
  eventName: 'TimeFormatEvent',
  enableEvent: (on) => TimeFormatProtocol.enableEvent(on),
});
