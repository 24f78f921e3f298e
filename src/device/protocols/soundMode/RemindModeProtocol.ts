import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { RemindModeConfig } from '../../contract/settings';
import { deviceModule } from '../../deviceModule';

class IRemindModeProtocolModule {
  displayName(): string {
    return 'IRemindModeProtocolModule';
  }

  native() {
    return deviceModule('RemindModeProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  getRemindMode() {
    return this.native().getRemindMode();
  }

  @queue({ queueSameName: true })
  @log
  setRemindMode(config: RemindModeConfig) {
    return this.native().setRemindMode(config);
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const RemindModeProtocol = new IRemindModeProtocolModule();

export const RemindModeEvent = new ProtocolEvent<unknown>({
  module: 'RemindModeProtocolModule',
  eventName: 'RemindModeEvent',
  enableEvent: (on) => RemindModeProtocol.enableEvent(on),
});
