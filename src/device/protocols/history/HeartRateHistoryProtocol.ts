import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { HeartRateData } from '../../contract/activity';
import { deviceModule } from '../../deviceModule';

class IHeartRateHistoryProtocolModule {
  displayName(): string {
    return 'IHeartRateHistoryProtocolModule';
  }

  native() {
    return deviceModule('HeartRateHistoryProtocolModule');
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

export const HeartRateHistoryProtocol = new IHeartRateHistoryProtocolModule();

export const HeartRateHistoryEvent = new ProtocolEvent<HeartRateData[]>({
  module: 'HeartRateHistoryProtocolModule',
  eventName: 'HeartRateHistoryEvent',
  enableEvent: (on) => HeartRateHistoryProtocol.enableEvent(on),
});
