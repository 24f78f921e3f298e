import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';

class IWatchFaceProtocolModule {
  displayName(): string {
    return 'IWatchFaceProtocolModule';
  }

  native() {
    return deviceModule('WatchFaceProtocolModule');
  }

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

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const WatchFaceProtocol = new IWatchFaceProtocolModule();

export const WatchFaceEvent = new ProtocolEvent<unknown>({
  module: 'WatchFaceProtocolModule',
  eventName: 'WatchFaceEvent',
  enableEvent: (on) => WatchFaceProtocol.enableEvent(on),
});
