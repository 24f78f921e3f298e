import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'App',
  create: (phone) => {
    let opening: string | null = null;
    return {
      exit: () => phone.set({ appState: 'background' }),
      /** An iPhone tells it to the one start that it was for. Android begins every later one alike. */
      startLink: () => {
        const link = opening;
        if (phone.state.os === 'ios') opening = null;
        return link;
      },

      // For the panel and tests. On Android, none is a start from the icon, after the app was swiped away.
      startWith: (link: string | null) => void (opening = link),
    };
  },
};
