import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'Keychain',
  create: ({ disk }) => ({
    read: (name: string) => disk.secrets.get(name) ?? null,
    write: (name: string, text: string) => {
      disk.secrets.set(name, text);
      disk.changed();
    },
    remove: (name: string) => {
      disk.secrets.delete(name);
      disk.changed();
    },
  }),
};
