/*
 * Supplies the building blocks from which the round and straight faces are assembled: marks,
 * numerals, hands, small dials and progress rings. Angles count clockwise from 12, and marks are
 * drawn once at the top and then turned into place. The functions return markup or nested arrays
 * of it and keep no state, so a face is simply a list of calls in paint order. `hands` turns a
 * time into angles and leaves the drawing to `hand`, which builds both halves from one flank.
 */
import { darker, lighter, mix } from '../../kit/paint.mjs';
import {
  arc,
  at,
  circle,
  el,
  group,
  line,
  onCircle,
  path,
  rect,
  short,
  turned,
} from '../../kit/svg.mjs';
import { centred } from '../../kit/type.mjs';

/** Parts of a dial. All of them are drawn around 0, 0 on a dial with a radius of 100. */

const around = (count, draw, { skip = () => false, from = 0 } = {}) =>
  Array.from({ length: count }, (_, index) =>
    skip(index) ? '' : turned(from + (360 / count) * index, draw(index)),
  );

/** Many equal marks are one dashed circle: short, and as even as it gets. */
export const track = (r, count, { length = 4, width = 0.8, colour = '#fff', opacity } = {}) => {
  // Distance between two marks along the circle. For a radius of 95 and 60 marks it is 9.948, so a
  // mark of 0.7 leaves a gap of 9.248. `width` must stay below the step, as a negative gap makes
  // the dash pattern invalid.
  const step = (2 * Math.PI * r) / count;
  // The stroke width is the length of a mark, centred on `r`: a length of 4 at 95 reaches from 93
  // to 97. Shifting the pattern by half a mark centres the first one on its angle instead of
  // starting it there.
  return circle(0, 0, r, {
    fill: 'none',
    stroke: colour,
    'stroke-opacity': opacity,
    'stroke-width': length,
    'stroke-dasharray': `${width.toFixed(3)} ${(step - width).toFixed(3)}`,
    'stroke-dashoffset': (width / 2).toFixed(3),
  });
};

/** Applied bars with a lit left and a shaded right flank. */
export const bars = (
  r,
  { length = 14, width = 4, colour = '#e9ecf0', count = 12, skip, double = true } = {},
) =>
  around(
    count,
    (index) => {
      // The bar at 12 is nearly twice as wide, 7.6 instead of 4, and the dark slit below makes it
      // read as a pair.
      const wide = double && index === 0 ? width * 1.9 : width;
      // The darker bar fills the whole width and the lit one covers 55 per cent of it from the
      // left, so no gap can open between them.
      return group(
        {},
        rect(-wide / 2, -r, wide, length, 0.6, { fill: darker(colour, 0.35) }),
        rect(-wide / 2, -r, wide * 0.55, length, 0.6, { fill: colour }),
        double &&
          index === 0 &&
          rect(-0.5, -r, 1, length, 0, { fill: '#000', 'fill-opacity': 0.55 }),
      );
    },
    { skip },
  );

/**
 * Every third dot, counted from 12, is larger by a third or so: 4.05 instead of 3.
 */
export const dots = (r, { size = 3, colour = '#fff', count = 12, skip } = {}) =>
  around(count, (index) => circle(0, -r, index % 3 === 0 ? size * 1.35 : size, { fill: colour }), {
    skip,
  });

/**
 * The base lies on `r` and the tip points to the centre, at 75 for a radius of 88 and a length of
 * 13.
 */
export const wedges = (r, { length = 13, width = 8, colour = '#fff', count = 12, skip } = {}) =>
  around(count, () => path(`M${-width / 2} ${-r}h${width}L0 ${-r + length}z`, { fill: colour }), {
    skip,
  });

/**
 * The index is the hour, so 12 comes first. Four is written IIII, as is usual on dials.
 */
const roman = ['XII', 'I', 'II', 'III', 'IIII', 'V', 'VI', 'VII', 'VIII', 'IX', 'X', 'XI'];
export const numerals = (
  r,
  size,
  colour,
  {
    only = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11],
    style = 'arabic',
    weight = 'semi',
    ...more
  } = {},
) =>
  only.map((hour) => {
    // Roman numerals turn with the dial, which puts VI upside down at the foot. Hours must be 0 to
    // 11 here, since they index the list.
    if (style === 'roman') {
      return turned(
        hour * 30,
        centred(roman[hour], 0, -r, size, { weight, fill: colour, ...more }),
      );
    }
    // Arabic numerals are only moved to their point and so stay upright.
    const [x, y] = onCircle(r, hour * 30);
    return centred(hour === 0 ? '12' : hour, x, y, size, { weight, fill: colour, ...more });
  });

/** The right flank of a hand that points to 12; the left one is its mirror. */
const flanks = {
  // Each outline closes along x = 0, where the mirrored half joins it, and runs past the centre as
  // a short tail.
  baton: (length, width) =>
    `M0 ${length * 0.16}V${-length}L${width / 2} ${width - length}V${length * 0.16}z`,
  bar: (length, width) =>
    `M0 ${length * 0.16}V${-length}H${width * 0.3}Q${width / 2} ${-length} ${width / 2} ${width * 0.2 - length}V${length * 0.16}z`,
  sword: (length, width) =>
    `M0 ${length * 0.16}V${-length}L${width * 0.66} ${-length * 0.72}L${width * 0.3} ${-length * 0.16}V${length * 0.16}z`,
  // The control point lies at 1.2 times the width, but the curve swells to half of that, so each
  // flank is 0.6 of the width.
  leaf: (length, width) =>
    `M0 ${length * 0.2}V${-length}Q${width * 1.2} ${-length * 0.42} 0 ${length * 0.2}z`,
  dauphine: (length, width) => `M0 ${length * 0.18}V${-length}L${width * 0.75} ${-length * 0.06}z`,
};

/**
 * Shortens the decimals that the products above leave in a path. Whole numbers do not match and
 * stay as they are.
 */
const tidy = (d) => d.replace(/-?\d*\.\d+(e-\d+)?/g, (value) => short(Number(value)));

export const hand = (degrees, length, width, { shape, colour, inlay, shadow }) => {
  const d = tidy(flanks[shape](length, width));
  const mirrored = (look) => path(d, { transform: 'scale(-1 1)', ...look });
  const dark = { fill: '#000', 'fill-opacity': 0.35 };
  // A hand that points to the right half has its left flank on top, one that points to the left
  // its right flank. Swapping the colours keeps the light coming from above at every hour.
  const lit = degrees % 360 < 180;
  const [left, right] = lit ? [colour, darker(colour, 0.2)] : [darker(colour, 0.2), colour];
  // The shadow is moved outside the turn, so it falls to the same side whatever the angle. The
  // thin stroke on the right half closes the seam to the left one.
  return [
    shadow && at(1.2, 1.8, turned(degrees, path(d, dark), mirrored(dark))),
    turned(
      degrees,
      path(d, { fill: right, stroke: right, 'stroke-width': 0.3 }),
      mirrored({ fill: left }),
      inlay &&
        rect(-width * 0.2, -length * 0.84, width * 0.4, length * 0.48, width * 0.2, {
          fill: inlay,
        }),
    ),
  ];
};

/** Hour, minute and second hand; the second hand is left out when it has no colour. */
export const hands = ({
  time = [10, 9, 36],
  shape = 'baton',
  colour = '#f5f6f8',
  inlay,
  second = '#e5322d',
  width = 6.5,
  reach = 1,
  shadow = true,
} = {}) => {
  const [hours, minutes, seconds] = time;
  const look = { shape, colour, inlay, shadow };
  // A function, so the second hand is drawn only when it has a colour.
  const sweep = () => [
    line(0, 20, 0, -80 * reach, { stroke: second, 'stroke-width': 1.5 }),
    line(0, 22, 0, 10, { stroke: second, 'stroke-width': 3.6, 'stroke-linecap': 'round' }),
  ];
  // At 10:09:36 the hands stand at 304.5, 57.6 and 216 degrees. To drop the second hand, pass
  // `false`: `undefined` would bring back the default red. The hub then takes the colour of the
  // other hands.
  return group(
    {},
    hand(hours * 30 + minutes / 2, 48 * reach, width * 1.15, look),
    hand(minutes * 6 + seconds / 10, 74 * reach, width, look),
    second && turned(seconds * 6, sweep()),
    circle(0, 0, 4.6, { fill: second || colour }),
    circle(0, 0, 1.7, { fill: second ? darker(second, 0.5) : darker(colour, 0.5) }),
  );
};

/** A small dial sunk into the large one, with its own hand. */
export const subDial = (
  art,
  x,
  y,
  r,
  { colour, ground = '#000', value = 0.7, marks = 12, label, hand: pointer = '#fff' },
) =>
  at(
    x,
    y,
    circle(0, 0, r, {
      fill: art.radial([
        [darker(ground, 0.07), 0],
        [ground, 0.8],
        [lighter(ground, 0.12), 1],
      ]),
      stroke: mix(ground, '#ffffff', 0.28),
      'stroke-width': 0.7,
    }),
    track(r - 3, marks, { length: 3, width: 0.8, colour, opacity: 0.9 }),
    arc(0, 0, r - 1, 0, Math.min(value, 0.99) * 360, { stroke: colour, 'stroke-width': 1.8 }),
    label && centred(label, 0, r * 0.45, r * 0.34, { fill: colour, weight: 'semi' }),
    turned(
      value * 360,
      line(0, r * 0.2, 0, -r * 0.72, {
        stroke: pointer,
        'stroke-width': 1.6,
        'stroke-linecap': 'round',
      }),
    ),
    circle(0, 0, 2, { fill: pointer }),
  );

/** A ring of progress on its own faint track. */
export const ring = (
  x,
  y,
  r,
  value,
  colour,
  width = 5,
  { from = 0, sweep = 360, rest = 0.22 } = {},
) => [
  sweep === 360
    ? circle(x, y, r, {
        fill: 'none',
        stroke: colour,
        'stroke-opacity': rest,
        'stroke-width': width,
      })
    : arc(x, y, r, from, from + sweep, {
        stroke: colour,
        'stroke-opacity': rest,
        'stroke-width': width,
        'stroke-linecap': 'round',
      }),
  arc(x, y, r, from, from + sweep * Math.min(value, 0.995), {
    stroke: colour,
    'stroke-width': width,
    'stroke-linecap': 'round',
  }),
];

/** A window cut into the dial, for the date. */
export const dateWindow = (
  x,
  y,
  day,
  { ground = '#f4f5f7', colour = '#16181c', size = 11 } = {},
) => [
  rect(x - size * 0.8, y - size * 0.65, size * 1.6, size * 1.3, 1.4, {
    fill: ground,
    stroke: '#000',
    'stroke-opacity': 0.4,
    'stroke-width': 0.6,
  }),
  centred(day, x, y, size, { fill: colour, weight: 'semi' }),
];

/** Fine rays from the centre, as on a sunburst dial. */
export const rays = (count, colour, opacity, r = 100) =>
  el('circle', {
    r: r / 2,
    fill: 'none',
    stroke: colour,
    'stroke-opacity': opacity,
    'stroke-width': r,
    'stroke-dasharray': `${((Math.PI * r) / count / 2).toFixed(3)}`,
  });
