import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';

class IUnitProtocolModule {
  displayName(): string {
    return 'IUnitProtocolModule';
  }

  native() {
    return deviceModule('UnitProtocolModule');
  }

  /** True is metric. */
  @queue({ mergeSameName: true })
  @log
  getUnit() {
    return this.native().getUnit();
  }

  @queue({ queueSameName: true })
  @log
  setUnit(metric: boolean) {
    return this.native().setUnit(metric);
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const UnitProtocol = new IUnitProtocolModule();

export const UnitEvent = new ProtocolEvent<boolean>({
  module: 'UnitProtocolModule',
  eventName: 'UnitEvent',
  enableEvent: (on) => UnitProtocol.enableEvent(on),
});
