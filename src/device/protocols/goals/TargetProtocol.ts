import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { Target } from '../../contract/device';
import { deviceModule } from '../../deviceModule';
import { Wearable } from '../../link/Wearable';
import { onPemra } from '../../rememberedOn';

class ITargetProtocolModule {
  displayName(): string {
    return 'ITargetProtocolModule';
  }

  native() {
    return deviceModule('TargetProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onPemra })
  getTarget() {
    return this.native().getTarget();
  }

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

  getTargetStepRange() {
    return Wearable.deviceSpecify().getTargetStepRange();
  }

  getTargetDistanceRange() {
    return Wearable.deviceSpecify().getTargetDistanceRange();
  }

  getTargetDurationRange() {
    return Wearable.deviceSpecify().getTargetDurationRange();
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const TargetProtocol = new ITargetProtocolModule();

/** The goals were changed on the watch. */
export const TargetEvent = new ProtocolEvent<Target>({
  module: 'TargetProtocolModule',
  eventName: 'TargetEvent',
  enableEvent: (on) => TargetProtocol.enableEvent(on),
  renews: 'ITargetProtocolModule.getTarget',
});
