/*
 * Lets the app show a phone dialog and await the pressed button's position, or -1.
 */
import type { SystemDialog } from '@/platform/phonePort';
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'SystemDialog',
  create: ({ dialogs }) => ({ show: (dialog: SystemDialog) => dialogs.show(dialog) }),
};
