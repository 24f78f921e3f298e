import { otherNames } from './otherNames';
import { outlines } from './outlines';
import { solids } from './solids';

export type IconName = keyof typeof outlines | keyof typeof otherNames | keyof typeof solids;

/** The shape of that name, and whether it is filled or drawn with a line. */
export function glyph(name: IconName): { shape: string; solid: boolean } {
  if (name in solids) return { shape: solids[name as keyof typeof solids], solid: true };
  const own = otherNames[name as keyof typeof otherNames] ?? name;
  return { shape: outlines[own as keyof typeof outlines], solid: false };
}
