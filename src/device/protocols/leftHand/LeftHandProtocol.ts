import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue, type Priority } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';

class ILeftHandProtocolModule {
  displayName(): string {
    return 'ILeftHandProtocolModule';
  }

  native() {
    return deviceModule('LeftHandProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  getEnableLeftHand() {
    return this.native().getEnableLeftHand();
  }

  @queue({ queueSameName: true })
  @log
  enableLeftHand(on: boolean, _priority?: Priority) {
    return this.native().enableLeftHand(on);
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const LeftHandProtocol = new ILeftHandProtocolModule();

export const LeftHandEvent = new ProtocolEvent<unknown>({
  module: 'LeftHandProtocolModule',
  eventName: 'LeftHandEvent',
  enableEvent: (on) => LeftHandProtocol.enableEvent(on),
});
