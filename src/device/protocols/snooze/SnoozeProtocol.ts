import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { Wearable } from '../../link/Wearable';
import { switchedModule } from '../protocolModule';

class ISnoozeProtocolModule extends switchedModule('SnoozeProtocolModule') {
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
  getSnoozeRange() {
    return Wearable.deviceSpecify().getSnoozeRange();
  }
}

export const SnoozeProtocol = new ISnoozeProtocolModule();

// An agreed name without a caller here.
export const SnoozeEvent = SnoozeProtocol.event('SnoozeEvent');
