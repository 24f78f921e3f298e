import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'KeyValue',
  create: ({ disk }) => ({
    getItem: (key: string) => disk.texts.get(key) ?? null,
    setItem: (key: string, text: string) => {
      disk.texts.set(key, text);
      disk.changed();
    },
    removeItem: (key: string) => {
      disk.texts.delete(key);
      disk.changed();
    },
  }),
};
