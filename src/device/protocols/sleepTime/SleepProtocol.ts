import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { SleepSetting } from '../../contract/settings';
import { deviceModule } from '../../deviceModule';
import { Wearable } from '../../link/Wearable';
import { onHalvoAndPemra } from '../../rememberedOn';

class ISleepProtocolModule {
  displayName(): string {
    return 'ISleepProtocolModule';
  }

  native() {
    return deviceModule('SleepProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvoAndPemra })
  getSleep() {
    return this.native().getSleep();
  }

  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getSleep', ignoreSamePut: true, ...onHalvoAndPemra })
  setSleep(setting: SleepSetting) {
    return this.native().setSleep(setting);
  }

  @log
  isSupportSleepSwitch() {
    return Wearable.deviceSpecify().isSupportSleepSwitch();
  }

  @log
  getSleepBeginEndTimeSelectionRangeConfig() {
    return Wearable.deviceSpecify().getSleepBeginEndTimeSelectionRangeConfig();
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const SleepProtocol = new ISleepProtocolModule();

export const SleepEvent = new ProtocolEvent<unknown>({
  module: 'SleepProtocolModule',
  eventName: 'SleepEvent',
  enableEvent: (on) => SleepProtocol.enableEvent(on),
});
