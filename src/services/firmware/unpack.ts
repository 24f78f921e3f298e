import { gzipSync, unzipSync } from 'fflate';

const END = 0x06054b50;

const viewOf = (bytes: Uint8Array) => new DataView(bytes.buffer, bytes.byteOffset, bytes.length);

/** A gzip stream ends with the CRC-32 that a ZIP uses too, and the length. */
function checksumOf(file: Uint8Array): number {
  const stream = gzipSync(file, { level: 0 });
  return viewOf(stream).getUint32(stream.length - 8, true);
}

/** What the directory at the end of a ZIP says of its files. */
function listedChecksums(zip: DataView): number[] {
  let end = zip.byteLength - 22;
  while (zip.getUint32(end, true) !== END) end -= 1;
  let at = zip.getUint32(end + 16, true);
  return Array.from({ length: zip.getUint16(end + 10, true) }, () => {
    const checksum = zip.getUint32(at + 16, true);
    // A name, further fields and a comment follow, whose lengths stand there.
    at += [28, 30, 32].reduce((size, field) => size + zip.getUint16(at + field, true), 46);
    return checksum;
  });
}

/** The files of a ZIP with their paths. Fails unless it is whole: unpacking alone doesn't notice a changed byte. */
export function unpack(bytes: Uint8Array): [path: string, file: Uint8Array][] {
  const files = Object.entries(unzipSync(bytes));
  if (files.length === 0) throw new Error('The package is empty');
  const listed = listedChecksums(viewOf(bytes));
  for (const [path, file] of files)
    if (!listed.includes(checksumOf(file))) throw new Error(`${path} is damaged`);
  return files;
}
