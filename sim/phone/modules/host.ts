/*
 * Answers the app's questions about the phone from its state at the time of each call, with fixed
 * insets for either system.
 */
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'host',
  create: (phone) => ({
    os: () => phone.state.os,
    info: () => phone.info(),
    insets: () => (phone.state.os === 'ios' ? { top: 47, bottom: 34 } : { top: 24, bottom: 0 }),
    locales: () => phone.state.locales,
    has: (module: string) => phone.has(module),
    settings: () => phone.settings(),
  }),
};
