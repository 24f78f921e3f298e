/*
 * Asks the native battery module for the level, merging calls of the same name in the queue, and
 * offers the event by which levels arrive unasked.
 */
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { switchedModule } from '../protocolModule';

class IBatteryProtocolModule extends switchedModule('BatteryProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  getBattery() {
    return this.native().getBattery();
  }
}

export const BatteryProtocol = new IBatteryProtocolModule();

export const BatteryEvent = BatteryProtocol.event<number>('BatteryEvent');
