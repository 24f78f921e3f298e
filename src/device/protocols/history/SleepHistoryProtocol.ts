import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { SleepData } from '../../contract/activity';
import { deviceModule } from '../../deviceModule';

class ISleepHistoryProtocolModule {
  displayName(): string {
    return 'ISleepHistoryProtocolModule';
  }

  native() {
    return deviceModule('SleepHistoryProtocolModule');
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

export const SleepHistoryProtocol = new ISleepHistoryProtocolModule();

/** Some watches send each change of the sleep alone. */
export const SleepHistoryEvent = new ProtocolEvent<SleepData[]>({
  module: 'SleepHistoryProtocolModule',
  eventName: 'SleepHistoryEvent',
  enableEvent: (on) => SleepHistoryProtocol.enableEvent(on),
});
