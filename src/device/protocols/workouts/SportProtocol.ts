import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import type { WorkoutRecord } from '../../contract/activity';
import { deviceModule } from '../../deviceModule';

class ISportProtocolModule {
  displayName(): string {
    return 'ISportProtocolModule';
  }

  native() {
    return deviceModule('SportProtocolModule');
  }

  /** The workouts come as events. */
  @log
  requestData() {
    return this.native().requestData();
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const SportProtocol = new ISportProtocolModule();

export const SportEvent = new ProtocolEvent<WorkoutRecord>({
  module: 'SportProtocolModule',
  eventName: 'SportEvent',
  enableEvent: (on) => SportProtocol.enableEvent(on),
});
