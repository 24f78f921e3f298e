import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'ForegroundServiceModule',
  create: (phone) => ({ startService: () => phone.set({ keepsRunning: true }) }),
};
