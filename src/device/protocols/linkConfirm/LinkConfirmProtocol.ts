import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue, type Priority } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';
import { workaround } from './workaround';

class ILinkConfirmProtocolModule {
  displayName(): string {
    return 'ILinkConfirmProtocolModule';
  }

  native() {
    return deviceModule('LinkConfirmProtocolModule');
  }

  /** Asks the wearer; the event brings the answer. */
  @queue({ queueSameName: true })
  @log
  @workaround(() => LinkConfirmEvent)
  sendLinkConfirm(_priority?: Priority) {
    return this.native().sendLinkConfirm();
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const LinkConfirmProtocol = new ILinkConfirmProtocolModule();

export const LinkConfirmEvent = new ProtocolEvent<boolean>({
  module: 'LinkConfirmProtocolModule',
  eventName: 'LinkConfirmEvent',
  enableEvent: (on) => LinkConfirmProtocol.enableEvent(on),
});
