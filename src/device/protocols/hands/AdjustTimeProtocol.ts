import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';

class IAdjustTimeProtocolModule {
  displayName(): string {
    return 'IAdjustTimeProtocolModule';
  }

  native() {
    return deviceModule('AdjustTimeProtocolModule');
  }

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

  @log
  rotateHour(value: number) {
    return this.native().rotateHour(value);
  }

  @log
  startRotateHour(value: number) {
    return this.native().startRotateHour(value);
  }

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

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const AdjustTimeProtocol = new IAdjustTimeProtocolModule();

export const AdjustTimeEvent = new ProtocolEvent<unknown>({
  module: 'AdjustTimeProtocolModule',
  eventName: 'AdjustTimeEvent',
  enableEvent: (on) => AdjustTimeProtocol.enableEvent(on),
});
