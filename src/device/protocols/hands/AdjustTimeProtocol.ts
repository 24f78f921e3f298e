/*
 * Passes the steps of setting a watch's hands to the native module: unlocking, choosing hour or
 * minute, rotating and locking again. Nothing here remembers which step was last, so the order is
 * up to the caller. The mode calls go through the queue, the rotations don't.
 */
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { switchedModule } from '../protocolModule';

class IAdjustTimeProtocolModule extends switchedModule('AdjustTimeProtocolModule') {
  @queue({ queueSameName: true })
  @log
  unlockTime() {
    return this.native().unlockTime();
  }

  @queue({ queueSameName: true })
  @log
  lockTime() {
    return this.native().lockTime();
  }

  @queue({ queueSameName: true })
  @log
  adjustHour() {
    return this.native().adjustHour();
  }

  @queue({ queueSameName: true })
  @log
  adjustMinute() {
    return this.native().adjustMinute();
  }

  /**
   * Without a queue decorator, a rotation isn't held back behind other calls here.
   */
  @log
  rotateHour(value: number) {
    return this.native().rotateHour(value);
  }

  @log
  startRotateHour(value: number) {
    return this.native().startRotateHour(value);
  }

  /**
   * Takes no value, unlike the start, and for the same reason as above can be sent while queued
   * calls still wait.
   */
  @log
  stopRotateHour() {
    return this.native().stopRotateHour();
  }

  @log
  rotateMinute(value: number) {
    return this.native().rotateMinute(value);
  }

  @log
  startRotateMinute(value: number) {
    return this.native().startRotateMinute(value);
  }

  @log
  stopRotateMinute() {
    return this.native().stopRotateMinute();
  }

  @queue({ mergeSameName: true })
  @log
  getAdjustMode() {
    return this.native().getAdjustMode();
  }
}

export const AdjustTimeProtocol = new IAdjustTimeProtocolModule();

// An agreed name without a caller here.
export const AdjustTimeEvent = AdjustTimeProtocol.event('AdjustTimeEvent');
