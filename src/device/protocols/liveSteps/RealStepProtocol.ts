import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { RealStep } from '../../contract/activity';
import { switchedModule } from '../protocolModule';

class IRealStepProtocolModule extends switchedModule('RealStepProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  getRealStep() {
    return this.native().getRealStep();
  }
}

export const RealStepProtocol = new IRealStepProtocolModule();

export const RealStepEvent = RealStepProtocol.event<RealStep>('RealStepEvent');
