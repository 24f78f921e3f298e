import { write } from '../disk';
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'Keychain',
  create: ({ disk }) => ({
    read: (name: string) => disk.secrets.get(name) ?? null,
    write: (name: string, text: string) => write(disk, disk.secrets, name, text),
    /** Phones remove on another thread, after whatever the app writes in the same turn. */
    remove: async (name: string) => {
      await Promise.resolve();
      disk.secrets.delete(name);
      disk.changed();
    },
  }),
};
