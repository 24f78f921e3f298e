/*
 * Lets the app start its service on Android, without any effect.
 */
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'ForegroundServiceModule',
  only: 'android',
  create: () => ({ startService: () => {} }),
};
