/*
 * Reads and sets the watch's inactivity reminder through the native module, and asks the model's
 * specification what the reminder can do. Getter and setter share one cache entry on the devices
 * in `onHalvoAndPemra`.
 */
import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { InActivitySetting } from '../../contract/settings';
import { Wearable } from '../../link/Wearable';
import { onHalvoAndPemra } from '../../rememberedOn';
import { switchedModule } from '../protocolModule';

class IInActivityProtocolModule extends switchedModule('InActivityProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvoAndPemra })
  getInActivity() {
    return this.native().getInActivity();
  }

  /**
   * The setting is taken apart because native wants it by position: switch, duration, start, end,
   * then the week days.
   */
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

  /**
   * Like the question above it, this may throw when the specification can't answer; actions.ts
   * catches both.
   */
  @log
  getInActivityAfterRange() {
    return Wearable.deviceSpecify().getInActivityAfterRange();
  }
}

export const InActivityProtocol = new IInActivityProtocolModule();

// An agreed name without a caller here.
export const InActivityEvent = InActivityProtocol.event('InActivityEvent');
