/*
 * Asks the watch for its sleep history and declares the event that carries the records.
 */
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { SleepData } from '../../contract/activity';
import { switchedModule } from '../protocolModule';

class ISleepHistoryProtocolModule extends switchedModule('SleepHistoryProtocolModule') {
  /**
   * Callers have to expect a rejection when they ask again while a request is under way.
   */
  @log
  @queue({ rejectSameName: true })
  getHistory() {
    return this.native().getHistory();
  }
}

export const SleepHistoryProtocol = new ISleepHistoryProtocolModule();

/** Some watches send each change of the sleep alone. */
export const SleepHistoryEvent = SleepHistoryProtocol.event<SleepData[]>('SleepHistoryEvent');
