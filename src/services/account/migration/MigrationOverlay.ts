import type { ReactNode } from 'react';
import { OverlayStack, type ShownOverlay } from '@/ui/overlays/OverlayStack';

const open: ShownOverlay[] = [];

/** The layers on which the steps of a move lie over the app, apart from those of anything else. */
export const MigrationOverlay = {
  show(view: ReactNode): void {
    open.push(OverlayStack.show(view));
  },

  /** Takes the newest off. */
  hide: (): void => open.pop()?.hide(),

  /** At the end of a session: a step may show the account's code. */
  hideAll: (): void => open.splice(0).forEach((layer) => layer.hide()),
};
