import { write } from '../disk';
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'Files',
  create: ({ disk }) => ({
    append: (name: string, text: string) => {
      const before = disk.files.get(name) ?? new Uint8Array();
      const more = new TextEncoder().encode(text);
      const file = new Uint8Array(before.length + more.length);
      file.set(before);
      file.set(more, before.length);
      write(disk, disk.files, name, file);
    },
  }),
};
