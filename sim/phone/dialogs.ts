import type { SystemDialog } from '@/platform/phonePort';

/** The phone's own sheets show pictures too. */
interface PhoneDialog extends SystemDialog {
  /** Shown in place of the message. */
  picture?: string;
  /** By the button that they stand on. */
  thumbnails?: Record<string, string>;
}

/** A dialog of the phone that waits for an answer. */
export interface OpenDialog extends PhoneDialog {
  press: (button: string) => void;
  close: () => void;
}

/** The phone's own dialogs. The page draws the first one over the app; tests press its buttons. */
export function createDialogs(changed: () => void) {
  const open: OpenDialog[] = [];
  return {
    open,
    show: (dialog: PhoneDialog): Promise<number> =>
      new Promise((resolve) => {
        const end = (position: number) => {
          open.splice(open.indexOf(entry), 1);
          changed();
          resolve(position);
        };
        const entry: OpenDialog = {
          ...dialog,
          press: (button) => end(dialog.buttons.indexOf(button)),
          close: () => end(-1),
        };
        open.push(entry);
        changed();
      }),
    forget: () => open.splice(0),
  };
}

export type Dialogs = ReturnType<typeof createDialogs>;
