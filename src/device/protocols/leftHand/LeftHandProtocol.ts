/*
 * Reads and sets through the native module whether the watch is worn on the left hand.
 */
import { log } from '@/app/calls/log';
import { queue, type Priority } from '@/app/calls/queue';
import { switchedModule } from '../protocolModule';

class ILeftHandProtocolModule extends switchedModule('LeftHandProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  getEnableLeftHand() {
    return this.native().getEnableLeftHand();
  }

  /**
   * `_priority` is there for the queue alone: the method doesn't read it, and native gets only the
   * switch.
   */
  @queue({ queueSameName: true })
  @log
  enableLeftHand(on: boolean, _priority?: Priority) {
    return this.native().enableLeftHand(on);
  }
}

export const LeftHandProtocol = new ILeftHandProtocolModule();

// An agreed name without a caller here.
export const LeftHandEvent = LeftHandProtocol.event('LeftHandEvent');
