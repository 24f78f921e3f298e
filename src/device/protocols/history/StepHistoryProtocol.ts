/*
 * Asks the watch for its step history and declares the event that carries the records as a list.
 */
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { StepData } from '../../contract/activity';
import { switchedModule } from '../protocolModule';

class IStepHistoryProtocolModule extends switchedModule('StepHistoryProtocolModule') {
  /**
   * A repeated request is rejected, not merged, as for the other histories.
   */
  @log
  @queue({ rejectSameName: true })
  getHistory() {
    return this.native().getHistory();
  }
}

export const StepHistoryProtocol = new IStepHistoryProtocolModule();

export const StepHistoryEvent = StepHistoryProtocol.event<StepData[]>('StepHistoryEvent');
