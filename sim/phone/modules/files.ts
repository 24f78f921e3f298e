/*
 * Appends text to files on the phone's disk and deletes them, telling both the disk's keeper and
 * the panel.
 */
import { write } from '../disk';
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'Files',
  create: (phone) => ({
    append: (name: string, text: string) => {
      const before = phone.disk.files.get(name) ?? new Uint8Array();
      const more = new TextEncoder().encode(text);
      // Existing bytes are copied into a new array: 3 old and 2 new bytes make 5, the new ones
      // from index 3.
      const file = new Uint8Array(before.length + more.length);
      file.set(before);
      file.set(more, before.length);
      write(phone.disk, phone.disk.files, name, file);
      phone.changed();
    },
    delete: (name: string) => {
      if (!phone.disk.files.delete(name)) throw new Error(`${name}: no such file`);
      phone.disk.changed();
      phone.changed();
    },
  }),
};
