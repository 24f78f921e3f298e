import { PRIORITY_HIGH } from '@/app/calls/queue';
import { noop } from '@/app/utils/wrappers/noop';
import { onDisconnected } from '../../link/onDisconnected';
import { isSupportProtocol } from '../../linkState';
import { LinkConfirmEvent, LinkConfirmProtocol } from './LinkConfirmProtocol';

const PATIENCE = 15_000;

const ask = (): Promise<boolean> =>
  new Promise((resolve) => {
    const end = (isConfirmed: boolean) => {
      lost.remove();
      answer.remove();
      clearTimeout(timer);
      resolve(isConfirmed);
    };
    const lost = onDisconnected(() => end(false));
    const answer = LinkConfirmEvent.addListener(end);
    const timer = setTimeout(() => end(false), PATIENCE);
    LinkConfirmProtocol.sendLinkConfirm(PRIORITY_HIGH).catch(noop);
  });

/** Whether the wearer agrees to the link. A watch that can't ask counts as agreed. */
export async function linkConfirm(): Promise<boolean> {
  // The link doesn't count as connected yet.
  return isSupportProtocol('ILinkConfirmProtocol', true) ? ask() : true;
}
