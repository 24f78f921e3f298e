import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';

class IBatteryProtocolModule {
  displayName(): string {
    return 'IBatteryProtocolModule';
  }

  native() {
    return deviceModule('BatteryProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  getBattery() {
    return this.native().getBattery();
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const BatteryProtocol = new IBatteryProtocolModule();

export const BatteryEvent = new ProtocolEvent<number>({
  module: 'BatteryProtocolModule',
  eventName: 'BatteryEvent',
  enableEvent: (on) => BatteryProtocol.enableEvent(on),
});
