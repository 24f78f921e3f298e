import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'App',
  create: (phone) => {
    const opening: string[] = [];
    return {
      exit: () => phone.set({ appState: 'background' }),
      initialLink: () => opening.pop() ?? null,

      // For the panel and tests.
      startWith: (link: string) => void opening.splice(0, 1, link),
    };
  },
};
