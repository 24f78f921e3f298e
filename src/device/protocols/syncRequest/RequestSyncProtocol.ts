import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { deviceModule } from '../../deviceModule';

class IRequestSyncProtocolModule {
  displayName(): string {
    return 'IRequestSyncProtocolModule';
  }

  native() {
    return deviceModule('RequestSyncProtocolModule');
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const RequestSyncProtocol = new IRequestSyncProtocolModule();

/** The watch asks for a sync. */
export const RequestSyncEvent = new ProtocolEvent<unknown>({
  module: 'RequestSyncProtocolModule',
  eventName: 'RequestSyncEvent',
  enableEvent: (on) => RequestSyncProtocol.enableEvent(on),
});
