import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';

class ITakePhotoProtocolModule {
  displayName(): string {
    return 'ITakePhotoProtocolModule';
  }

  native() {
    return deviceModule('TakePhotoProtocolModule');
  }

  @queue({ queueSameName: true })
  @log
  responseTakePhoto(done: boolean) {
    return this.native().responseTakePhoto(done);
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const TakePhotoProtocol = new ITakePhotoProtocolModule();

/** The watch's shutter was pressed. */
export const TakePhotoEvent = new ProtocolEvent<unknown>({
  module: 'TakePhotoProtocolModule',
  eventName: 'TakePhotoEvent',
  enableEvent: (on) => TakePhotoProtocol.enableEvent(on),
});
