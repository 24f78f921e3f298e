/*
 * Turns pictures between raw pixels and the bytes of PNG and BMP files, and bytes to and from
 * base64. `Bitmap` is the form in the middle: `fromPng` unpacks a file into it, and `toPng` and
 * `toBmp` write one out of it. PNG files are put together from checksummed chunks around a
 * compressed block of lines, whereas BMP is a fixed head followed by plain rows.
 */
import { unzlibSync, zlibSync } from 'fflate';

/** Red, green, blue and opacity of each pixel, row by row from the top. */
export interface Bitmap {
  width: number;
  height: number;
  /**
   * Holds 4 * width * height bytes; the pixel at x, y begins at 4 * (y * width + x).
   */
  pixels: Uint8Array;
}

export const toBase64 = (bytes: Uint8Array): string =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));

export const fromBase64 = (text: string): Uint8Array =>
  Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

/**
 * Passes the offset on because a `subarray` shares its buffer with the whole file. Numbers are
 * big-endian unless told otherwise, as PNG wants them.
 */
const viewOf = (bytes: Uint8Array) => new DataView(bytes.buffer, bytes.byteOffset, bytes.length);
const ascii = (text: string) => Uint8Array.from(text, (letter) => letter.charCodeAt(0));

function joined(parts: Uint8Array[]): Uint8Array<ArrayBuffer> {
  const all = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  parts.reduce((at, part) => (all.set(part, at), at + part.length), 0);
  return all;
}

const beginnings = { png: ascii('\x89PNG\r\n\x1a\n'), bmp: ascii('BM') };

export const isOfFormat = (file: Uint8Array, format: keyof typeof beginnings): boolean =>
  beginnings[format].every((byte, at) => file[at] === byte);

/**
 * Lays out length, name, content and checksum. The checksum covers name and content but not the
 * length, hence the `subarray(4, -4)`. It starts from all ones and is inverted at the end; being a
 * signed number by then, it is written with `setInt32`.
 */
function chunk(name: string, content: Uint8Array): Uint8Array {
  const bytes = joined([new Uint8Array(4), ascii(name), content, new Uint8Array(4)]);
  let crc = -1;
  for (const byte of bytes.subarray(4, -4)) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0);
  }
  viewOf(bytes).setUint32(0, content.length);
  viewOf(bytes).setInt32(bytes.length - 4, ~crc);
  return bytes;
}

export function toPng({ width, height, pixels }: Bitmap): Uint8Array<ArrayBuffer> {
  // After width and height come 8 bits a channel, colour type 6 (with opacity), and zeros for
  // compression, filter method and no interlacing.
  const head = Uint8Array.of(0, 0, 0, 0, 0, 0, 0, 0, 8, 6, 0, 0, 0);
  viewOf(head).setUint32(0, width);
  viewOf(head).setUint32(4, height);
  const line = 4 * width;
  // Each line has one byte more in front for its filter, left at 0 for none: two pixels take 9
  // bytes.
  const lines = new Uint8Array((line + 1) * height);
  for (let y = 0; y < height; y++)
    lines.set(pixels.subarray(y * line, (y + 1) * line), y * (line + 1) + 1);
  return joined([
    beginnings.png,
    chunk('IHDR', head),
    chunk('IDAT', zlibSync(lines, { level: 3 })),
    chunk('IEND', new Uint8Array()),
  ]);
}

/** What a line's filter has taken off a byte, by its neighbours to the left, above, and above to the left. */
function predicted(filter: number | undefined, left: number, above: number, corner: number) {
  // Filters 0 to 3 take nothing, left, above, or the mean of both. Filter 4 takes the neighbour
  // nearest to left + above - corner, ties going to left, then above. With left 10, above 20 and
  // corner 12 the estimate is 18, so above is chosen.
  if (filter !== 4) return [0, left, above, (left + above) >> 1][filter ?? 0] ?? 0;
  const off = (value: number) => Math.abs(left + above - corner - value);
  if (off(left) <= off(above) && off(left) <= off(corner)) return left;
  return off(above) <= off(corner) ? above : corner;
}

/** Reads what a capture gives: eight bits for each colour, with or without opacity, not interlaced. */
export function fromPng(file: Uint8Array): Bitmap {
  const channels = { 2: 3, 6: 4 }[file[25] ?? 0];
  if (!isOfFormat(file, 'png') || file[24] !== 8 || file[28] !== 0 || !channels)
    throw new Error('This is no PNG picture that can be read');
  const view = viewOf(file);
  const [width, height] = [view.getUint32(16), view.getUint32(20)];
  const parts: Uint8Array[] = [];
  // A chunk is its content plus 12 bytes. The IDAT chunks are pieces of one compressed stream, so
  // they are joined before unpacking.
  for (let at = 8; at < file.length; at += 12 + view.getUint32(at))
    if (String.fromCharCode(...file.subarray(at + 4, at + 8)) === 'IDAT')
      parts.push(file.subarray(at + 8, at + 8 + view.getUint32(at)));

  const lines = unzlibSync(joined(parts));
  // Filled with 255 so that a picture without opacity comes out opaque.
  const pixels = new Uint8Array(4 * width * height).fill(255);
  const known = (x: number, y: number, channel: number) =>
    x < 0 || y < 0 ? 0 : (pixels[4 * (y * width + x) + channel] ?? 0);
  // Must go from the top left onwards, since each byte is rebuilt from neighbours already decoded.
  // Sums above 255 wrap round in the `Uint8Array`, as the format expects.
  for (let y = 0, at = 0; y < height; y++) {
    const filter = lines[at++];
    for (let x = 0; x < width; x++)
      for (let c = 0; c < channels; c++)
        pixels[4 * (y * width + x) + c] =
          (lines[at++] ?? 0) +
          predicted(filter, known(x - 1, y, c), known(x, y - 1, c), known(x - 1, y - 1, c));
  }
  return { width, height, pixels };
}

const BMP_HEAD = 54;

/** Three bytes a pixel, blue first, from the bottom row up. */
export function toBmp({ width, height, pixels }: Bitmap): Uint8Array {
  // Rows are padded to a multiple of four bytes: 5 pixels need 15 and take 16.
  const line = 4 * Math.ceil((3 * width) / 4);
  const file = new Uint8Array(BMP_HEAD + line * height);
  file.set(beginnings.bmp);
  const numbers = { 2: file.length, 10: BMP_HEAD, 14: 40, 18: width, 22: height, 26: 1, 28: 24 };
  // Integer keys are visited in ascending order, which matters here: the four bytes written at 26
  // reach over 28, where the 24 bits a pixel are then written.
  for (const [at, value] of Object.entries(numbers)) viewOf(file).setUint32(+at, value, true);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      for (let c = 0; c < 3; c++)
        file[BMP_HEAD + (height - 1 - y) * line + 3 * x + c] =
          pixels[4 * (y * width + x) + 2 - c] ?? 0;
  return file;
}
