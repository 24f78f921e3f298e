/*
 * Counts the phone as connected in every network state but 'off'.
 */
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'Network',
  create: ({ network }) => ({ isConnected: () => network.state !== 'off' }),
};
