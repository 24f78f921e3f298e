import type { ShareOptions, ShareResult } from '@/platform/phonePort';
import type { PhoneModule } from '../Phone';

/** The share sheet, with one app to share with. */
export const module: PhoneModule = {
  name: 'Share',
  create: ({ dialogs }) => ({
    open: async ({ url, title = 'Share' }: ShareOptions): Promise<ShareResult> => {
      const message = url.startsWith('data:') ? 'A picture' : url;
      const pressed = await dialogs.show({ title, message, buttons: ['Close', 'Messages'] });
      return { shared: pressed === 1 };
    },
  }),
};
