/*
 * Draws small pictures from formulas instead of image files. A motif gives the colour at any
 * place, built up from the ground to the topmost shape by blending one layer over the last.
 * `withHands` wraps a motif to lay clock hands on it, and `painted` samples a motif at each pixel
 * and packs the result as PNG.
 */
import { toPng } from './formats';

type Color = readonly [red: number, green: number, blue: number];

/** The colour at a place; both directions run from -1 to 1, and y grows downwards. */
export type Motif = (x: number, y: number) => Color;

const { sin, cos, abs, hypot, atan2, min, max } = Math;

/**
 * The share is held between 0 and 1, so a place well outside a shape keeps its ground. `over`
 * relies on this: its edge blends half and half at 0 and is complete about 0.0033 to either side.
 */
function mix([r, g, b]: Color, to: Color, part: number): Color {
  const share = min(1, max(0, part));
  return [r + (to[0] - r) * share, g + (to[1] - g) * share, b + (to[2] - b) * share];
}

/** Paints a shape with a soft edge; `inside` is above 0 within it. */
const over = (ground: Color, color: Color, inside: number) =>
  mix(ground, color, inside * 150 + 0.5);

export const motifs = {
  Dunes: (x, y) => {
    const sky = mix([58, 38, 104], [255, 176, 102], y + 0.8);
    const sun = over(sky, [255, 236, 179], 0.24 - hypot(x - 0.3, y + 0.05));
    const far = over(sun, [196, 92, 72], y - 0.2 - 0.12 * sin(3 * x));
    return over(far, [104, 44, 62], y - 0.52 + 0.14 * sin(2.4 * x + 1));
  },
  // Each wave begins 0.3 lower than the one before and covers it from there down, so the order
  // from 0 to 4 matters.
  Tide: (x, y) =>
    [0, 1, 2, 3, 4].reduce<Color>(
      (ground, wave) =>
        over(
          ground,
          mix([96, 205, 214], [6, 42, 92], wave / 4),
          y + 0.55 - 0.3 * wave - 0.07 * sin(6 * x + 2 * wave),
        ),
      [218, 244, 242],
    ),
  Orbit: (x, y) => {
    // The remainder repeats the ring every 0.28 outwards, at radii 0.2, 0.48, 0.76 and so on.
    const rings = over([14, 18, 40], [72, 92, 170], 0.008 - abs((hypot(x, y) % 0.28) - 0.2));
    const star = over(rings, [255, 198, 41], 0.11 - hypot(x, y));
    return over(star, [120, 220, 255], 0.06 - hypot(x - 0.54, y + 0.535));
  },
  Peaks: (x, y) => {
    const far = over(
      mix([150, 200, 245], [250, 240, 230], y + 1),
      [112, 138, 178],
      y + 0.4 - abs(x - 0.35),
    );
    const near = over(far, [48, 68, 104], y + 0.15 - 0.9 * abs(x + 0.4));
    return over(near, [24, 74, 66], y - 0.62 - 0.05 * sin(5 * x));
  },
  Bloom: (x, y) => {
    // Eight petals, since the cosine runs through eight turns around the centre. Half a turn of
    // it, `Math.PI`, sets the inner petals into the gaps of the outer ones.
    const petal = (turn: number) => 0.14 * cos(8 * atan2(y, x) + turn) - hypot(x, y);
    const outer = over([48, 14, 52], [196, 52, 120], 0.72 + petal(0));
    const inner = over(outer, [255, 138, 170], 0.44 + petal(Math.PI));
    return over(inner, [255, 220, 130], 0.15 - hypot(x, y));
  },
  Lanes: (x, y) =>
    over(
      mix([214, 58, 40], [120, 20, 40], (y + 1) / 2),
      [255, 240, 228],
      0.012 - abs((hypot(x + 1.2, y - 1.2) % 0.3) - 0.15),
    ),
} satisfies Record<string, Motif>;

/** The motif under a pair of hands at ten past ten. */
export const withHands =
  (motif: Motif, color: Color): Motif =>
  (x, y) => {
    const hand = (toX: number, toY: number) => {
      // The nearest point on the line from the centre to the tip, held between 0 and 1 so that the
      // hand ends there. What is left of 0.035 after the distance is above 0 within the hand.
      const along = min(1, max(0, (x * toX + y * toY) / (toX ** 2 + toY ** 2)));
      return 0.035 - hypot(x - along * toX, y - along * toY);
    };
    return over(motif(x, y), color, max(hand(-0.42, -0.26), hand(0.66, -0.4)));
  };

/** A square PNG file of the motif. */
export function painted(motif: Motif, size: number): Uint8Array<ArrayBuffer> {
  const pixels = new Uint8Array(4 * size * size).fill(255);
  // Takes the middle of a pixel: with size 4 the places are -0.75, -0.25, 0.25 and 0.75.
  const place = (pixel: number) => (2 * pixel + 1) / size - 1;
  for (let at = 0; at < size * size; at++)
    pixels.set(motif(place(at % size), place(Math.floor(at / size))), 4 * at);
  return toPng({ width: size, height: size, pixels });
}
