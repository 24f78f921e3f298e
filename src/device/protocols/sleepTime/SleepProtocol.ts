import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { SleepSetting } from '../../contract/settings';
import { Wearable } from '../../link/Wearable';
import { onHalvoAndPemra } from '../../rememberedOn';
import { switchedModule } from '../protocolModule';

class ISleepProtocolModule extends switchedModule('SleepProtocolModule') {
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
}

export const SleepProtocol = new ISleepProtocolModule();

// An agreed name without a caller here.
export const SleepEvent = SleepProtocol.event('SleepEvent');
