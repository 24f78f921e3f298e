/*
 * Tells whether the box was opened; setBoxOpen can only set it to true.
 */
import { protocolOf, tells } from '../Protocol';

export const protocol = protocolOf('OpenBoxProtocolModule', {
  isBoxOpened: tells('boxOpened'),
  setBoxOpen: ({ memory }) => {
    memory.boxOpened = true;
  },
});
