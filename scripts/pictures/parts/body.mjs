import { ellipse, group, path, rect, short } from '../kit/svg.mjs';

/** The right half of a standing figure, from the neck down to the crotch; 400 high in all. */
const half = [
  [9, -156],
  [12, -136],
  [34, -126],
  [54, -116],
  [62, -96],
  [66, -62],
  [73, -24],
  [80, 16],
  [82, 34],
  [74, 42],
  [68, 20],
  [58, -18],
  [49, -54],
  [42, -84],
  [40, -56],
  [34, -26],
  [38, 2],
  [43, 34],
  [41, 72],
  [34, 106],
  [35, 132],
  [28, 168],
  [26, 188],
  [33, 198],
  [16, 200],
  [14, 184],
  [12, 146],
  [11, 112],
  [8, 72],
  [2, 30],
];

/** A closed line that runs softly through all points. */
const smooth = (points) => {
  const at = (index) => points[(index + points.length) % points.length];
  const steps = points.map((_, index) => {
    const [before, from, to, after] = [-1, 0, 1, 2].map((shift) => at(index + shift));
    const soft = 6.4;
    return [
      from[0] + (to[0] - before[0]) / soft,
      from[1] + (to[1] - before[1]) / soft,
      to[0] - (after[0] - from[0]) / soft,
      to[1] - (after[1] - from[1]) / soft,
      to[0],
      to[1],
    ]
      .map((value) => short(value, 1))
      .join(' ');
  });
  return `M${at(0).join(' ')}C${steps.join(' ')}z`;
};

const outline = smooth([...half, ...half.map(([x, y]) => [-x, y]).reverse()]);

/** A standing figure from the front, 170 by 400 around 0, 0. */
export const body = (look) => [path(outline, look), ellipse(0, -174, 19, 25, look)];

const muscles = [
  'M4-116C18-122 34-120 40-108 40-92 30-84 16-84 8-84 4-88 4-94z',
  'M46-118C56-116 61-104 61-92 54-92 47-100 46-118z',
  'M52-84C60-84 64-70 66-50 58-48 52-62 52-84z',
  'M3-78H16V-64H3zM3-60H16V-46H3zM3-42H15V-26H3z',
  'M22-74C30-78 36-74 36-60 34-42 30-30 26-12 20-26 20-56 22-74z',
  'M10 26C24 12 38 22 39 44 39 66 34 84 28 98 18 92 10 56 10 26z',
  'M17 116C26 110 33 122 31 140 28 156 24 166 20 170 14 154 14 130 17 116z',
];

/** The large muscles of the same figure. */
export const muscleGroups = (fill) =>
  [1, -1].map((side) =>
    group(
      { transform: side < 0 ? 'scale(-1 1)' : undefined },
      path(muscles.join(''), { fill, stroke: fill, 'stroke-width': 2, 'stroke-linejoin': 'round' }),
    ),
  );

/** The figure filled with water up to a share of its height. */
export const filled = (art, share, colours) =>
  art.clip(
    [path(outline), ellipse(0, -174, 19, 25)].join(''),
    rect(-90, 200 - 400 * share, 180, 400 * share, 0, { fill: art.linear(colours) }),
    path(`M-90 ${short(200 - 400 * share)}q15-10 30 0t30 0 30 0 30 0 30 0 30 0v12h-180z`, {
      fill: colours[0],
    }),
  );
