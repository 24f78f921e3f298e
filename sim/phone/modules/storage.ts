/*
 * Keeps the app's texts by key on the phone's disk; a missing key reads as null.
 */
import { write } from '../disk';
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'KeyValue',
  create: ({ disk }) => ({
    getItem: (key: string) => disk.texts.get(key) ?? null,
    setItem: (key: string, text: string) => write(disk, disk.texts, key, text),
    removeItem: (key: string) => {
      disk.texts.delete(key);
      disk.changed();
    },
  }),
};
