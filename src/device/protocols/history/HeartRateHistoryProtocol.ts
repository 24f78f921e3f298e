/*
 * Asks the watch for its heart rate history and declares the event that carries the records as a
 * list.
 */
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { HeartRateData } from '../../contract/activity';
import { switchedModule } from '../protocolModule';

class IHeartRateHistoryProtocolModule extends switchedModule('HeartRateHistoryProtocolModule') {
  /**
   * Unlike the settings' getters, a second request isn't merged with the first but rejected.
   */
  @log
  @queue({ rejectSameName: true })
  getHistory() {
    return this.native().getHistory();
  }
}

export const HeartRateHistoryProtocol = new IHeartRateHistoryProtocolModule();

export const HeartRateHistoryEvent =
  HeartRateHistoryProtocol.event<HeartRateData[]>('HeartRateHistoryEvent');
