/*
 * Reads and writes the watch's goals through the native module, and answers for their ranges from
 * the specification of the connected model. Getter and setter share one cache entry, so both must
 * keep describing the same value.
 */
import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { Target } from '../../contract/device';
import { Wearable } from '../../link/Wearable';
import { onPemra } from '../../rememberedOn';
import { switchedModule } from '../protocolModule';

class ITargetProtocolModule extends switchedModule('TargetProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onPemra })
  getTarget() {
    return this.native().getTarget();
  }

  /**
   * Native takes the goals by position, so the order matters. Distance is in metres and duration
   * in seconds: 5 km and 45 minutes go out as 5000 and 2700.
   */
  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getTarget', ignoreSamePut: true, ...onPemra })
  setTarget({ step, calorie, distance, duration, sleep }: Target) {
    return this.native().setTarget(step, calorie, distance, duration, sleep);
  }

  @log
  getSupportedTarget() {
    return this.native().getSupportedTarget();
  }

  /**
   * No call to the watch. It may throw, which `rangeOf` in actions.ts turns into undefined.
   */
  getTargetStepRange() {
    return Wearable.deviceSpecify().getTargetStepRange();
  }

  getTargetDistanceRange() {
    return Wearable.deviceSpecify().getTargetDistanceRange();
  }

  getTargetDurationRange() {
    return Wearable.deviceSpecify().getTargetDurationRange();
  }
}

export const TargetProtocol = new ITargetProtocolModule();

/** The goals were changed on the watch. */
export const TargetEvent = TargetProtocol.event<Target>('TargetEvent', 'getTarget');
