/** Widths of the face's letters lie about here, in parts of the type size. */
const letter = 0.56;
const smallest = 0.6;

/** Chinese, Japanese and Korean letters are square. Accents, and the marks of Thai and Hebrew, take no room. */
const square = /[\u1100-\u11ff\u2e80-\u9fff\uac00-\ud7af\uff00-\uff60]/g;
const marks = /[\u0300-\u036f\u0591-\u05bd\u0e31\u0e34-\u0e3a\u0e47-\u0e4e]/g;
/** Greek and Cyrillic capitals come from the system's face, which is wider than ours by this much. */
const capitals = /[\u0391-\u03ab\u0400-\u042f]/g;
const wider = 0.1;

/** About how wide a text is, in parts of the type size. */
export function textWidth(text: string): number {
  const squares = text.match(square)?.length ?? 0;
  const others = text.replace(marks, '').length - squares;
  return squares + others * letter + (text.match(capitals)?.length ?? 0) * wider;
}

/** A long name on one line is set smaller before it is cut. A width of 0 is not known yet. */
export const fittingSize = (text: string, size: number, width: number): number =>
  width > 0 ? size * Math.max(smallest, Math.min(1, width / (textWidth(text) * size))) : size;
