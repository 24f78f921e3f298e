import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { InActivitySetting } from '../../contract/settings';
import { deviceModule } from '../../deviceModule';
import { Wearable } from '../../link/Wearable';
import { onHalvoAndPemra } from '../../rememberedOn';

class IInActivityProtocolModule {
  displayName(): string {
    return 'IInActivityProtocolModule';
  }

  native() {
    return deviceModule('InActivityProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvoAndPemra })
  getInActivity() {
    return this.native().getInActivity();
  }

  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getInActivity', ignoreSamePut: true, ...onHalvoAndPemra })
  setInActivity({ isEnable, duration, startMin, endMin, mode }: InActivitySetting) {
    return this.native().setInActivity(isEnable, duration, startMin, endMin, mode);
  }

  @log
  isSupportWeekRepeatMode() {
    return Wearable.deviceSpecify().isSupportInactivityWeekRepeatMode();
  }

  @log
  getInActivityAfterRange() {
    return Wearable.deviceSpecify().getInActivityAfterRange();
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const InActivityProtocol = new IInActivityProtocolModule();

export const InActivityEvent = new ProtocolEvent<unknown>({
  module: 'InActivityProtocolModule',
  eventName: 'InActivityEvent',
  enableEvent: (on) => InActivityProtocol.enableEvent(on),
});
