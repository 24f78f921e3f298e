import type { Point } from '@/app/store/types/watchface';

/** The points of a circle at the angles, in degrees: 0 is to the right, 90 below. */
export const caculatePoint = (angles: number[], { x, y }: Point, radius: number): Point[] =>
  angles.map((angle) => ({
    x: x + radius * Math.cos((angle * Math.PI) / 180),
    y: y + radius * Math.sin((angle * Math.PI) / 180),
  }));

const at =
  (...angles: number[]) =>
  (centre: Point, radius: number) =>
    caculatePoint(angles, centre, radius);

export const caculateHexagon = at(300, 360, 60, 120, 180, 240);
export const caculateFourside = at(315, 45, 135, 225);
export const caculateDiamondside = at(270, 0, 90, 180);
export const caculateThreeside = at(270, 30, 150);
export const caculateBothside = at(45, 135);
export const caculateOneside = at(330, 90, 210);

// An agreed name without a caller here.
export const caculateEight = at(270, 315, 0, 45, 90, 135, 180, 225);

interface Struct {
  calcPoints: typeof caculateHexagon;
  /** How far the slots lie from the centre, in parts of the face's width. */
  coeffience: number;
  /** How many slots there are. */
  len?: number;
}

const coeffience = 0.24;

/** The designer offers the first five. */
export const Structs: Struct[] = [
  { calcPoints: caculateHexagon, coeffience, len: 6 },
  { calcPoints: caculateFourside, coeffience, len: 4 },
  { calcPoints: caculateDiamondside, coeffience, len: 4 },
  { calcPoints: caculateThreeside, coeffience, len: 3 },
  { calcPoints: caculateBothside, coeffience, len: 2 },
  { calcPoints: caculateOneside, coeffience },
];

/** The slots that the home time zone takes: by structure, for the upper and for the lower side. */
// prettier-ignore
export const ZONE_RESERVED_SLOTS: number[][][] = [
  [[0, 5], [2, 3]],
  [[0, 3], [1, 2]],
  [[0], [2]],
  [[0], [1, 2]],
  [[], [0, 1]],
];

/** Where a structure's slots lie on a face of that width. */
export function slotPoints(struct: number, width: number): Point[] {
  const found = Structs[struct];
  return found?.calcPoints({ x: width / 2, y: width / 2 }, found.coeffience * width) ?? [];
}
