/*
 * Sends the wearer the question whether to accept the link; the call only asks, and the yes or no
 * arrives as an event.
 */
import { log } from '@/app/calls/log';
import { queue, type Priority } from '@/app/calls/queue';
import { workaround } from './workaround';
import { switchedModule } from '../protocolModule';

/**
 * The workaround gets the event through a function because the event is made from the instance
 * below, after the class is set up.
 */
class ILinkConfirmProtocolModule extends switchedModule('LinkConfirmProtocolModule') {
  /** Asks the wearer; the event brings the answer. */
  @queue({ queueSameName: true })
  @log
  @workaround(() => LinkConfirmEvent)
  sendLinkConfirm(_priority?: Priority) {
    return this.native().sendLinkConfirm();
  }
}

export const LinkConfirmProtocol = new ILinkConfirmProtocolModule();

export const LinkConfirmEvent = LinkConfirmProtocol.event<boolean>('LinkConfirmEvent');
