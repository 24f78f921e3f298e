/*
 * Paints landscape layers as SVG shapes whose positions come from sines and remainders, not from
 * random numbers, so the same arguments give the same picture. A caller stacks them from back to
 * front: sky, sun or stars, then ridges, water and trees. `ridges` calls `ridge` for each skyline,
 * which samples `ridgeHeight`.
 */
import { glow, mix } from '../kit/paint.mjs';
import { circle, ellipse, path, rect, short } from '../kit/svg.mjs';

/** Calm views for whole pages, 390 by 844. Texts and wheels lie on them, so nothing stands out. */

const width = 390;
const height = 844;

/**
 * Adds three waves of falling length. The result stays within 0.77 either way for `rough` 0 and
 * within 1.2 for 1, so a skyline can exceed its `swing`.
 */
const ridgeHeight = (x, { seed, rough }) =>
  Math.sin(x / 92 + seed) * 0.5 +
  Math.sin(x / 47 + seed * 2.3) * 0.27 * (1 + rough) +
  Math.sin(x / 21 + seed * 4.1) * 0.16 * rough;

/** A smooth skyline; `rough` turns hills into mountains. */
export const ridge = (y, swing, { seed = 1, rough = 0, fill, to = height, points = 14 }) => {
  const step = width / points;
  const at = (index) => [index * step, y - swing * ridgeHeight(index * step, { seed, rough })];
  let d = `M0 ${short(to, 0)}V${short(at(0)[1], 1)}`;
  for (let index = 0; index < points; index++) {
    const [[x1, y1], [x2, y2]] = [at(index), at(index + 1)];
    // Takes the slope from both neighbours. Adjoining curves share it at their common point, so no
    // kink shows. Asking for points beyond the picture's edges is fine, as the sines are defined
    // there too.
    const slope = (place) => (at(place + 1)[1] - at(place - 1)[1]) / 2;
    d += `C${[
      x1 + step / 3,
      y1 + slope(index) / 3,
      x2 - step / 3,
      y2 - slope(index + 1) / 3,
      x2,
      y2,
    ]
      .map((value) => short(value, 1))
      .join(' ')}`;
  }
  return path(`${d}V${short(to, 0)}z`, { fill });
};

/** A mountain with a lit and a shaded side. */
export const peak = (x, y, span, rise, light, shade) => {
  // Turns shares into coordinates: `dx` counts half widths and `dy` goes up. With x 100, y 500,
  // span 80 and rise 200, `n(-0.5, 0.43)` is 60 414.
  const n = (dx, dy) => `${short(x + dx * span, 1)} ${short(y - dy * rise, 1)}`;
  // The shaded side repeats the right-hand points of the full outline; if they differ, a light rim
  // appears.
  return [
    path(
      `M${n(-1, 0)}L${n(-0.62, 0.4)}L${n(-0.5, 0.43)}L${n(-0.22, 0.8)}L${n(-0.12, 0.84)}L${n(0, 1)}L${n(0.16, 0.78)}L${n(0.28, 0.74)}L${n(0.55, 0.36)}L${n(0.68, 0.34)}L${n(1, 0)}z`,
      { fill: light },
    ),
    path(
      `M${n(0, 1)}L${n(0.16, 0.78)}L${n(0.28, 0.74)}L${n(0.55, 0.36)}L${n(0.68, 0.34)}L${n(1, 0)}H${short(x + span * 0.2, 1)}L${n(0.06, 0.3)}L${n(0.14, 0.52)}L${n(-0.02, 0.74)}z`,
      { fill: shade },
    ),
  ];
};

export const pine = (x, y, tall, fill) => {
  // Half the width of the lowest tier. Each tier starts below the tip of the one before, so no gap
  // opens.
  const w = tall * 0.2;
  const tier = (from, to, share) =>
    `M${short(x - w * share, 1)} ${short(y - tall * from, 1)}L${short(x, 1)} ${short(y - tall * to, 1)}L${short(x + w * share, 1)} ${short(y - tall * from, 1)}z`;
  return path(tier(0.06, 0.55, 1) + tier(0.3, 0.78, 0.76) + tier(0.55, 1, 0.5), { fill });
};

export const sky = (art, colours) => rect(0, 0, width, height, 0, { fill: art.linear(colours) });

export const sun = (art, x, y, r, colour, strength = 0.9) => [
  glow(art, x, y, r * 5, colour, strength * 0.5),
  circle(x, y, r, { fill: colour, 'fill-opacity': strength }),
];

/** Ridges one behind the other, paler with distance. */
export const ridges = (art, { from, to, far, near, count = 4, seed = 1, rough = 0, swing = 34 }) =>
  Array.from({ length: count }, (_, index) => {
    // Goes from 0 for the farthest ridge to 1 for the nearest, so `count` must be at least 2. Far
    // ridges come first and are covered by nearer ones.
    const share = index / (count - 1);
    const colour = mix(far, near, share);
    return ridge(from + (to - from) * share, swing * (1 - share * 0.35), {
      seed: seed + index * 1.7,
      rough: rough * (1 - share),
      fill: art.linear([colour, mix(colour, far, 0.6)]),
    });
  });

/** Light lying on still water. */
export const water = (art, y, colours, gleam, x = 195) => [
  rect(0, y, width, height - y, 0, { fill: art.linear(colours) }),
  [0, 1, 2, 3, 4, 5, 6, 7].map((index) =>
    ellipse(
      x + ((index * 37) % 23) - 11,
      y + 10 + index * (12 + index * 2.4),
      34 + index * 9 - ((index * 29) % 17),
      1.6 + index * 0.35,
      {
        fill: gleam,
        'fill-opacity': 0.5 - index * 0.05,
      },
    ),
  ),
];

/**
 * Star 1 lands at 151.7, 178.6 with radius 0.94 and opacity 0.4. Raising `count` adds stars
 * without moving the others.
 */
export const stars = (count, colour = '#fff', below = 480) =>
  Array.from({ length: count }, (_, index) =>
    circle(
      (index * 151.7) % width,
      (index * 89.3 * (1 + (index % 3))) % below,
      0.5 + ((index * 7) % 5) * 0.22,
      {
        fill: colour,
        'fill-opacity': 0.3 + ((index * 13) % 6) * 0.1,
      },
    ),
  );
