/**
 * Packs files into an uncompressed ZIP archive, wholly in memory. For each file, `zip` writes a
 * header and the content, and sets aside a directory entry with the offset at which that header
 * begins. The directory and the end record follow once all files are written, since they need the
 * final offsets and sizes.
 */
export interface PackedFile {
  name: string;
  content: Uint8Array;
}

/**
 * The CRC-32 step for each byte value, worked out beforehand so that `checksum` needs one lookup
 * per byte.
 */
const table = Uint32Array.from({ length: 256 }, (_, byte) => {
  let value = byte;
  for (let bit = 0; bit < 8; bit++) value = value & 1 ? (value >>> 1) ^ 0xedb88320 : value >>> 1;
  return value;
});

function checksum(content: Uint8Array): number {
  let value = 0xffffffff;
  for (const byte of content) value = (value >>> 8) ^ (table[(value ^ byte) & 0xff] ?? 0);
  // `^` gives a signed number, and `writeUIntLE` throws on a negative one; `>>> 0` makes it
  // unsigned.
  return (value ^ 0xffffffff) >>> 0;
}

/** Numbers of two or four bytes, the lowest byte first. */
const numbers = (...values: [value: number, bytes: 2 | 4][]): Buffer =>
  Buffer.concat(
    values.map(([value, bytes]) => {
      const written = Buffer.alloc(bytes);
      written.writeUIntLE(value, 0, bytes);
      return written;
    }),
  );

/** A ZIP file that holds the files as they are. */
export function zip(files: readonly PackedFile[]): Uint8Array {
  const written: Buffer[] = [];
  const listed: Buffer[] = [];
  let at = 0;
  for (const { name, content } of files) {
    const title = Buffer.from(name);
    const size = content.length;
    // Version, flags, method, time and date, then what the file is.
    const common = numbers(
      ...([10, 0, 0, 0, 0x5a21].map((value) => [value, 2]) as [number, 2][]),
      [checksum(content), 4],
      [size, 4],
      [size, 4],
      [title.length, 2],
      [0, 2],
    );
    const head = Buffer.concat([numbers([0x04034b50, 4]), common, title]);
    const place = numbers([0, 2], [0, 2], [0, 2], [0, 4], [at, 4]);
    written.push(head, Buffer.from(content));
    listed.push(Buffer.concat([numbers([0x02014b50, 4], [10, 2]), common, place, title]));
    // With a five-letter name and 100 bytes of content, the header takes 30 + 5 bytes and the next
    // file begins 135 further on.
    at += head.length + size;
  }
  const list = Buffer.concat(listed);
  const count = files.length;
  const end = numbers(
    [0x06054b50, 4],
    [0, 2],
    [0, 2],
    [count, 2],
    [count, 2],
    [list.length, 4],
    [at, 4],
    [0, 2],
  );
  return Buffer.concat([...written, list, end]);
}
