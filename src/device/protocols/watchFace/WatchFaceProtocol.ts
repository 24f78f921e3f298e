/*
 * Passes reads and changes of the watch face to the native module. The two queue differently: two
 * writes may carry different numbers, so one can't stand in for the other.
 */
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { switchedModule } from '../protocolModule';

class IWatchFaceProtocolModule extends switchedModule('WatchFaceProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  getWatchFace() {
    return this.native().getWatchFace();
  }

  @queue({ queueSameName: true })
  @log
  setWatchFace(number: number) {
    return this.native().setWatchFace(number);
  }
}

export const WatchFaceProtocol = new IWatchFaceProtocolModule();

// An agreed name without a caller here.
export const WatchFaceEvent = WatchFaceProtocol.event('WatchFaceEvent');
