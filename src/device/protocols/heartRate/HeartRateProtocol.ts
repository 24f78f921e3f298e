/*
 * Reads and sets the heart rate timer and alert through the native module, and declares the events
 * that belong to them. Only the timer goes through the cache, and only for the device types listed
 * here; alert values are asked from the watch each time. Whether a model has alerts comes from its
 * specification.
 */
import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import { DeviceType } from '@/app/config/DeviceType';
import type { HeartRateAlert, HeartRateTimer } from '../../contract/measuring';
import { Wearable } from '../../link/Wearable';
import { protocolModule } from '../protocolModule';

/**
 * Spread into both cache decorators of the timer, so that reading and writing cover the same
 * devices.
 */
const onHalvoAndPemraHr = { onlyDevice: [DeviceType.Halvo, DeviceType.Pemra4Hr] };

class IHeartRateProtocolModule extends protocolModule('HeartRateProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvoAndPemraHr })
  getTimer() {
    return this.native().getTimer();
  }

  /**
   * The key names the getter, so a timer that is set lands in the entry `getTimer` reads. Renaming
   * the getter means changing the key as well.
   */
  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getTimer', ignoreSamePut: true, ...onHalvoAndPemraHr })
  setTimer({ isEnable, interval }: HeartRateTimer) {
    return this.native().setTimer(isEnable, interval);
  }

  @log
  getTimerIntervalConfig() {
    return this.native().getTimerIntervalConfig();
  }

  @queue({ mergeSameName: true })
  @log
  getAlert() {
    return this.native().getAlert();
  }

  /**
   * Native takes these by position: the switch, then the lower and the upper limit.
   */
  @queue({ queueSameName: true })
  @log
  setAlert({ isEnable, minRate, maxRate }: HeartRateAlert) {
    return this.native().setAlert(isEnable, minRate, maxRate);
  }

  @log
  getAlertMinConfig() {
    return this.native().getAlertMinConfig();
  }

  @log
  getAlertMaxConfig() {
    return this.native().getAlertMaxConfig();
  }

  /**
   * Answers at once, without a promise, and may throw; actions.ts then assumes true.
   */
  @log
  isSupportHeartRateAlert() {
    return Wearable.deviceSpecify().isSupportHeartRateAlert();
  }

  @log
  enableTimerEvent(on: boolean) {
    return this.native().enableTimerEvent(on);
  }

  @log
  enableAlertEvent(on: boolean) {
    return this.native().enableAlertEvent(on);
  }
}

export const HeartRateProtocol = new IHeartRateProtocolModule();

// Agreed names without a caller here, all that follows.

export const HeartRateTimerEvent = new ProtocolEvent<unknown>({
  module: 'HeartRateProtocolModule',
  eventName: 'HeartRateTimerEvent',
  // The event hands its switch to the module through this function, which looks up
  // `HeartRateProtocol` only when called.
  enableEvent: (on) => HeartRateProtocol.enableTimerEvent(on),
});

export const HeartRateAlertEvent = new ProtocolEvent<unknown>({
  module: 'HeartRateProtocolModule',
  eventName: 'HeartRateAlertEvent',
  enableEvent: (on) => HeartRateProtocol.enableAlertEvent(on),
});
