import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';

class INoDisturbProtocolModule {
  displayName(): string {
    return 'INoDisturbProtocolModule';
  }

  native() {
    return deviceModule('NoDisturbProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  getNoDisturb() {
    return this.native().getNoDisturb();
  }

  @queue({ queueSameName: true })
  @log
  setNoDisturb(isEnabled: boolean, startMin: number, endMin: number) {
    return this.native().setNoDisturb(isEnabled, startMin, endMin);
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const NoDisturbProtocol = new INoDisturbProtocolModule();

export const NoDisturbEvent = new ProtocolEvent<unknown>({
  module: 'NoDisturbProtocolModule',
  eventName: 'NoDisturbEvent',
  enableEvent: (on) => NoDisturbProtocol.enableEvent(on),
});
