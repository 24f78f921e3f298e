/*
 * Accepts the app's call to initialise and does nothing.
 */
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'FacebookSDK',
  create: () => ({ initialise: () => {} }),
};
