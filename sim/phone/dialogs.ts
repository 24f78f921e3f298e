import type { SystemDialog } from '@/platform/phonePort';

/** A dialog of the phone that waits for an answer. */
export interface OpenDialog extends SystemDialog {
  press: (button: string) => void;
  close: () => void;
}

/** The phone's own dialogs. The page draws the first one over the app; tests press its buttons. */
export function createDialogs(changed: () => void) {
  const open: OpenDialog[] = [];
  return {
    open,
    show: (dialog: SystemDialog): Promise<number> =>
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
