import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';
import { Wearable } from '../../link/Wearable';

class ISnoozeProtocolModule {
  displayName(): string {
    return 'ISnoozeProtocolModule';
  }

  native() {
    return deviceModule('SnoozeProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  getSnoozeTime() {
    return this.native().getSnoozeTime();
  }

  @queue({ queueSameName: true })
  @log
  setSnoozeTime(seconds: number) {
    return this.native().setSnoozeTime(seconds);
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }

  @log
  getSnoozeRange() {
    return Wearable.deviceSpecify().getSnoozeRange();
  }
}

export const SnoozeProtocol = new ISnoozeProtocolModule();

export const SnoozeEvent = new ProtocolEvent<unknown>({
  module: 'SnoozeProtocolModule',
  eventName: 'SnoozeEvent',
  enableEvent: (on) => SnoozeProtocol.enableEvent(on),
});
