import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'App',
  create: (phone) => {
    let opening: string | null = null;
    return {
      exit: () => phone.set({ appState: 'background' }),
      /** It is told to the one start that it was for. */
      startLink: () => {
        const link = opening;
        opening = null;
        return link;
      },

      // For the panel and tests.
      startWith: (link: string) => void (opening = link),
    };
  },
};
