/** What a thumb hits without care, in points. */
const thumb = 44;

/** How far something of that size has to reach beyond its edges to be pressed with a thumb. */
export const thumbSlop = (size: number): number => Math.max(0, (thumb - size) / 2);
