/** Widths of the face's letters lie about here, in parts of the type size. */
const letter = 0.56;
const smallest = 0.6;

/** A long name on one line is set smaller before it is cut. A width of 0 is not known yet. */
export const fittingSize = (text: string, size: number, width: number): number =>
  width > 0 ? size * Math.max(smallest, Math.min(1, width / (text.length * letter * size))) : size;
