import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { switchedModule } from '../protocolModule';

class IUnitProtocolModule extends switchedModule('UnitProtocolModule') {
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
}

export const UnitProtocol = new IUnitProtocolModule();

export const UnitEvent = UnitProtocol.event<boolean>('UnitEvent');
