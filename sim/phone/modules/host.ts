import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'host',
  create: (phone) => ({
    os: () => phone.state.os,
    info: () => phone.info(),
    locales: () => phone.state.locales,
    settings: () => phone.settings(),
  }),
};
