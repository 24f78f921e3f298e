/*
 * Shows what the app shares in a dialog and turns the button into a result: Messages counts as
 * shared, Fail throws, and Close or no button counts as not shared.
 */
import type { ShareOptions, ShareResult } from '@/platform/phonePort';
import type { PhoneModule } from '../Phone';

/** The share sheet, with one app to share with. */
export const module: PhoneModule = {
  name: 'Share',
  create: ({ dialogs }) => ({
    open: async ({ url, title = 'Share' }: ShareOptions): Promise<ShareResult> => {
      const shown = url.startsWith('data:')
        ? { message: 'A picture', picture: url }
        : { message: url };
      const pressed = await dialogs.show({
        title,
        ...shown,
        buttons: ['Close', 'Messages', 'Fail'],
      });
      if (pressed === 2) throw new Error('The other app did not take it');
      return { shared: pressed === 1 };
    },
  }),
};
