import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { RealStep } from '../../contract/activity';
import { deviceModule } from '../../deviceModule';

class IRealStepProtocolModule {
  displayName(): string {
    return 'IRealStepProtocolModule';
  }

  native() {
    return deviceModule('RealStepProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  getRealStep() {
    return this.native().getRealStep();
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const RealStepProtocol = new IRealStepProtocolModule();

export const RealStepEvent = new ProtocolEvent<RealStep>({
  module: 'RealStepProtocolModule',
  eventName: 'RealStepEvent',
  enableEvent: (on) => RealStepProtocol.enableEvent(on),
});
