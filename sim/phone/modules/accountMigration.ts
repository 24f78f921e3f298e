/*
 * Offers a module whose one operation does nothing.
 */
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'AccountMigrationProtocolModule',
  create: () => ({ enableEvent: () => {} }),
};
