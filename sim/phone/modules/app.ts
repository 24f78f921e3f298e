import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'App',
  create: (phone) => ({ exit: () => phone.set({ appState: 'background' }) }),
};
