/*
 * Carries out the file package's calls on the simulated phone's disk, where paths lead to bytes. A
 * file object holds little more than its uri, so two objects with the same uri share their
 * contents. Reading and writing go through two helpers that turn uris into paths. Reading a
 * missing file throws.
 */
import { readFile, write } from '../../phone/disk';
import { packedFile } from '../bundle';
import { idle, SharedObject, type StandIn } from '../StandIn';

const pathOf = (uri: string) => decodeURIComponent(uri.replace('file://', ''));
const types: Record<string, string> = { jpg: 'image/jpeg', png: 'image/png' };

/** The app's files lie on the simulated phone's disk under their paths. */
export const standIn: StandIn = (handset) => {
  const { disk, network } = handset.phone;
  const save = (uri: string, bytes: Uint8Array) => write(disk, disk.files, pathOf(uri), bytes);
  const read = (uri: string) => {
    // Files packed with the app come first, then those on the disk.
    const bytes = packedFile(uri) ?? readFile(disk, pathOf(uri));
    if (!bytes) throw handset.failure('ERR_UNEXPECTED', `${uri}: no such file`);
    return Buffer.from(bytes);
  };

  class FileSystemDirectory extends SharedObject {
    /**
     * Directories are not recorded: each one counts as existing, and creating one does nothing.
     */
    exists = true;

    constructor(public uri: string) {
      super();
    }
    validatePath() {}
    create() {}
  }

  class FileSystemFile extends SharedObject {
    constructor(public uri: string) {
      super();
    }
    validatePath() {}
    get exists() {
      return disk.files.has(pathOf(this.uri));
    }
    get size() {
      return disk.files.get(pathOf(this.uri))?.length ?? 0;
    }
    get type() {
      // An extension that is not in the table gives an empty type.
      return types[this.uri.split('.').pop() ?? ''] ?? '';
    }
    create({ overwrite = false } = {}) {
      // An existing file is emptied only when overwriting was asked for.
      if (this.exists && !overwrite) throw handset.failure('ERR_UNABLE_TO_CREATE', 'It exists');
      save(this.uri, new Uint8Array());
    }
    /**
     * Text is taken as UTF-8 unless base64 is named, in which case it is decoded to bytes first.
     */
    write(content: string | Uint8Array, { encoding }: { encoding?: 'utf8' | 'base64' } = {}) {
      save(
        this.uri,
        typeof content === 'string' ? Buffer.from(content, encoding) : Buffer.from(content),
      );
    }
    delete() {
      // Read only for its failure: deleting a missing file throws instead of passing silently.
      read(this.uri);
      disk.files.delete(pathOf(this.uri));
    }
    /**
     * Replaces what follows the last slash. The uri changes last, because reading and deleting
     * still need the old one.
     */
    rename(name: string) {
      const uri = this.uri.replace(/[^/]*$/, name);
      save(uri, read(this.uri));
      this.delete();
      this.uri = uri;
    }
    bytes() {
      // Uses the handset's own Uint8Array, as `instanceof` tells apart arrays from different
      // globals.
      return handset.late(() => handset.global.Uint8Array.from(read(this.uri)))();
    }
    base64() {
      return handset.late(() => read(this.uri).toString('base64'))();
    }
    text() {
      return handset.late(() => read(this.uri).toString())();
    }
    open() {
      const handle = {
        offset: 0,
        size: read(this.uri).length,
        // Keeps the bytes before the offset and puts the new ones after them; with the offset at
        // the end of the file, this appends.
        writeBytes: (bytes: Uint8Array) =>
          save(this.uri, Buffer.concat([read(this.uri).subarray(0, handle.offset), bytes])),
        close() {},
      };
      return handle;
    }
  }

  const downloadFileAsync = handset.late(async (address: string, { uri }: FileSystemFile) => {
    const answer = await network.over(fetch)(address);
    // `fetch` doesn't reject on a status such as 404, so it is checked here, before anything is
    // saved.
    if (!answer.ok)
      throw handset.failure('ERR_UNABLE_TO_DOWNLOAD', `response has status: ${answer.status}`);
    save(uri, new Uint8Array(await answer.arrayBuffer()));
    return uri;
  });

  return {
    expo: {
      FileSystem: {
        cacheDirectory: 'file:///cache/',
        documentDirectory: 'file:///documents/',
        FileSystemDirectory,
        FileSystemFile,
        downloadFileAsync,
        ...idle('cancelDownloadAsync'),
      },
    },
  };
};
