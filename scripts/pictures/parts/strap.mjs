/*
 * Draws the two halves of a watch strap as flat SVG shapes lit to look curved. One shape object
 * carries size, colour and texture through every step: it gives the silhouette, which is filled,
 * then used as the clip for the texture, then filled again with light. Distances count outwards
 * from the middle of the watch, and `side` turns them into y, so one set of numbers serves both
 * halves.
 */
import { darker, lighter } from '../kit/paint.mjs';
import { group, line, path, rect, short } from '../kit/svg.mjs';

/** Half a strap, from the case (`from`) to where it bends out of sight (`to`); side -1 is up. */
const outline = ({ from, to, width, end, side }) => {
  // Only y values pass through here; x is mirrored by hand in the path. With `from` 92 and side -1
  // the strap begins at y -92.
  const n = (value) => short(value * side);
  const r = 8;
  const [start, stop] = [width / 2, end / 2];
  return (
    `M${short(-start)} ${n(from)}C${short(-start)} ${n(from + 36)} ${short(-stop)} ${n(to - 80)} ${short(-stop)} ${n(to - r)}` +
    `Q${short(-stop)} ${n(to)} ${short(r - stop)} ${n(to)}H${short(stop - r)}Q${short(stop)} ${n(to)} ${short(stop)} ${n(to - r)}` +
    `C${short(stop)} ${n(to - 80)} ${short(start)} ${n(from + 36)} ${short(start)} ${n(from)}z`
  );
};

/** The light on a surface that bends away from the viewer. */
const bend = (art, side, colour) => {
  const shade = darker(colour, 0.86);
  const stops = [
    [shade, 0, 0.5],
    [shade, 0.2, 0.06],
    ['#fff', 0.42, side < 0 ? 0.13 : 0.06],
    [shade, 0.7, 0.18],
    [shade, 1, 0.72],
  ];
  // The upper half runs its gradient from bottom to top, so that stop 0 lies at the case and the
  // dark last stop at the far end on both halves.
  return art.linear(stops, side < 0 ? [0, 1, 0, 0] : [0, 0, 0, 1]);
};

const textures = {
  /** Soft silicone with a groove and holes. */
  sport: ({ colour, from, to, side }) => {
    // Holes closer than 12 to the far end are dropped. From 92 to 222 all four stay (152, 170,
    // 188, 206); from 100 the last, at 214, would go.
    const holes = [60, 78, 96, 114].map((y) => from + y).filter((y) => y < to - 12);
    // The light rectangle goes first and reaches 1.2 further down than the dark one, leaving a
    // thin lit rim under each hole on both halves.
    return [
      line(0, side * (from + 6), 0, side * (from + 42), {
        stroke: '#000',
        'stroke-opacity': 0.25,
        'stroke-width': 3,
        'stroke-linecap': 'round',
      }),
      holes.map((y) => [
        rect(-8, side * y - 2.8, 16, 7.4, 3.7, { fill: lighter(colour, 0.24) }),
        rect(-8, side * y - 3.6, 16, 7, 3.5, { fill: darker(colour, 0.72) }),
      ]),
    ];
  },
  /** Cross ribs. */
  ribbed: ({ colour, from, to, side, width }) => [
    ribs(side, from, to, width * 0.68, darker(colour, 0.55), 0, 0.7),
    ribs(side, from, to, width * 0.68, lighter(colour, 0.3), 2, 0.35),
  ],
  /** Smooth leather with a seam along each edge. */
  leather: ({ colour, from, to, side, width, end, seam = lighter(colour, 0.45) }) => {
    // `x` is a share of the width, and the curve bends at the same distances as the outline (36
    // and 80), so the seam follows the taper: -0.425 begins at -51.85 for width 122 and ends at
    // -45.05 for end 106.
    const stitches = (x, y, look) =>
      path(
        `M${short(x * width)} ${short(side * (from - 4))}C${short(x * width)} ${short(side * (from + 36))} ${short(x * end)} ${short(side * (to - 80))} ${short(x * end)} ${short(side * (to + y))}`,
        { fill: 'none', 'stroke-linecap': 'round', ...look },
      );
    return [
      [-0.425, 0.425].map((x) => [
        stitches(x, 0, { stroke: darker(colour, 0.32), 'stroke-width': 2.8 }),
        stitches(x, 0, { stroke: seam, 'stroke-width': 1.7, 'stroke-dasharray': '4.6 4' }),
      ]),
    ];
  },
  /** Fine woven steel. */
  mesh: ({ colour, from, to, side, width }) => [
    ribs(side, from, to, width, darker(colour, 0.42), 0, 0.8, '1.5 2.5'),
    Array.from({ length: Math.floor(width / 4) }, (_, index) =>
      line(4 * index - width / 2 + 2, side * from, 4 * index - width / 2 + 2, side * to, {
        stroke: index % 2 ? lighter(colour, 0.5) : darker(colour, 0.35),
        'stroke-opacity': 0.55,
        'stroke-width': 1.3,
        'stroke-dasharray': '2.5 1.5',
        'stroke-dashoffset': index % 2 ? 2 : undefined,
      }),
    ),
  ],
  /** Links of a metal bracelet. */
  links: ({ colour, from, to, side, width }) =>
    Array.from({ length: Math.ceil((to - from) / 17) }, (_, index) => {
      // The count is rounded up, so the last row may pass `to`; the clip in `strap` cuts it off
      // there and at the tapering sides.
      const y = side * (from + index * 17);
      const edge = { stroke: darker(colour, 0.65), 'stroke-width': 1.4 };
      return [
        line(-width / 2, y, width / 2, y, edge),
        line(-width / 2, y + 1.5, width / 2, y + 1.5, {
          stroke: '#fff',
          'stroke-opacity': 0.5,
          'stroke-width': 0.9,
        }),
        line(-width * 0.22, y, -width * 0.22, y + side * 17, edge),
        line(width * 0.22, y, width * 0.22, y + side * 17, edge),
      ];
    }),
  plain: () => [],
};

/**
 * Draws all ribs as one very wide dashed line: `width` is their length, and the default dashes
 * make them 1.8 thick, one every 8. `shift` is added after `side`, so it moves ribs down on both
 * halves.
 */
const ribs = (side, from, to, width, colour, shift, opacity, dashes = '1.8 6.2') =>
  line(0, side * (from + 6) + shift, 0, side * to, {
    stroke: colour,
    'stroke-opacity': opacity,
    'stroke-width': width,
    'stroke-dasharray': dashes,
  });

export const strap = (art, shape) => {
  // `texture` must be a key of `textures`, since the entry is called without a check.
  const { colour, texture = 'sport', edge = colour } = shape;
  const d = outline(shape);
  const body = art.across([
    [darker(edge, 0.5), 0],
    [lighter(edge, 0.2), 0.035],
    [lighter(colour, 0.08), 0.1],
    [lighter(colour, 0.1), 0.3],
    [colour, 0.6],
    [darker(colour, 0.2), 0.95],
    [darker(edge, 0.55), 1],
  ]);
  // The light comes last so that it shades the texture as well as the body.
  return group(
    {},
    path(d, { fill: body }),
    art.clip(path(d), textures[texture]({ ...shape, art })),
    path(d, { fill: bend(art, shape.side, colour) }),
  );
};

/**
 * `side` stands after the spread so that it wins over one in `shape`.
 */
export const straps = (art, shape) => [
  strap(art, { ...shape, side: -1 }),
  strap(art, { ...shape, side: 1 }),
];
