import { seededRandom } from '../../service/seededRandom';

/** A number from 0 up to 1 that is always the same one for the same words. */
export function chance(...about: (string | number)[]): number {
  let seed = 7;
  for (const letter of about.join(' ')) seed = (Math.imul(seed, 31) + letter.charCodeAt(0)) | 0;
  return seededRandom(seed)();
}
