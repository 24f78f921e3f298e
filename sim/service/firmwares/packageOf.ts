import { createHash } from 'node:crypto';
import { seededRandom } from '../seededRandom';
import type { FirmwarePart } from './newest';
import { zip } from './zip';

const BYTES = 120_000;

/** The file of a part. The same version is the same file. */
export function fileOf(product: string, { item, version }: FirmwarePart) {
  const name = `${item}.bin`;
  const random = seededRandom(
    [...`${product}${item}${version}`].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7),
  );
  return { name, content: Uint8Array.from({ length: BYTES }, () => 256 * random()) };
}

export const md5Of = (content: Uint8Array): string =>
  createHash('md5').update(content).digest('hex');

/** What a watch is sent: the files of all parts. */
export const packageOf = (product: string, parts: readonly FirmwarePart[]): Uint8Array =>
  zip(parts.map((part) => fileOf(product, part)));
