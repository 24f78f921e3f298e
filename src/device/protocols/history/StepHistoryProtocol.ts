import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { StepData } from '../../contract/activity';
import { deviceModule } from '../../deviceModule';

class IStepHistoryProtocolModule {
  displayName(): string {
    return 'IStepHistoryProtocolModule';
  }

  native() {
    return deviceModule('StepHistoryProtocolModule');
  }

  @log
  @queue({ rejectSameName: true })
  getHistory() {
    return this.native().getHistory();
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const StepHistoryProtocol = new IStepHistoryProtocolModule();

export const StepHistoryEvent = new ProtocolEvent<StepData[]>({
  module: 'StepHistoryProtocolModule',
  eventName: 'StepHistoryEvent',
  enableEvent: (on) => StepHistoryProtocol.enableEvent(on),
});
