/*
 * Keeps the files of watch faces on the phone's disk, under a path made of folder and name.
 * Writing converts or checks the content first, then stores it through one helper; reading goes
 * through `readFile`, so a file marked as damaged comes back cut in half.
 */
import type { FileUtilsModule } from '@/services/faces/repository/FileUtils';
import { fromBase64, fromPng, isOfFormat, toBase64, toBmp } from '../../bitmaps/formats';
import { readFile, write } from '../disk';
import type { PhoneModule } from '../Phone';

/** Where a file of a watch's folder lies. Like a real one, this path goes wherever its parts lead. */
export const facePath = (folder: string, name: string): string => `watchfaces/${folder}/${name}`;

/** The files of the custom faces, a folder for each watch. */
export const module: PhoneModule = {
  name: 'FileUtilsModule',
  create: ({ disk }) => {
    // On a full disk this throws, and the earlier file stays.
    const put = (bytes: Uint8Array, folder: string, name: string) =>
      write(disk, disk.files, facePath(folder, name), bytes);
    return {
      write: (text, folder, name) => put(new TextEncoder().encode(text), folder, name),
      // A missing text file gives null, whereas `readBmp` throws.
      read(folder, name) {
        const file = readFile(disk, facePath(folder, name));
        return file ? new TextDecoder().decode(file) : null;
      },
      // The picture goes from base64 to PNG bytes, to pixels, to BMP bytes.
      writeBmp: (png, folder, name) => put(toBmp(fromPng(fromBase64(png))), folder, name),
      writePng(png, folder, name) {
        const file = fromBase64(png);
        // The check comes before the write, so a wrong format leaves an existing file as it was.
        if (!isOfFormat(file, 'png')) throw new Error('This is no PNG picture');
        put(file, folder, name);
      },
      readBmp(folder, name) {
        const file = readFile(disk, facePath(folder, name));
        if (!file) throw new Error(`There is no file ${name}`);
        return toBase64(file);
      },
      getFilePath: facePath,
      // Deleting a file that does not exist is no error.
      delete(folder, name) {
        disk.files.delete(facePath(folder, name));
        disk.changed();
      },
    } satisfies FileUtilsModule;
  },
};
