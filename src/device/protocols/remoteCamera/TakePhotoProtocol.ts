import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { switchedModule } from '../protocolModule';

class ITakePhotoProtocolModule extends switchedModule('TakePhotoProtocolModule') {
  @queue({ queueSameName: true })
  @log
  responseTakePhoto(done: boolean) {
    return this.native().responseTakePhoto(done);
  }
}

export const TakePhotoProtocol = new ITakePhotoProtocolModule();

/** The watch's shutter was pressed. */
export const TakePhotoEvent = TakePhotoProtocol.event('TakePhotoEvent');
