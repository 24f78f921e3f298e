/*
 * Draws a bathroom scale from above together with the readings for its display. Each entry of
 * `scaleScreens` is a function that builds one screen from small helpers: `value` for a number
 * with its unit, `titled` for a heading, `gauge` for a coloured range. `scale` takes the finished
 * pieces, not the function, so a caller passes the result of a call and gets the weight if it
 * passes none. It moves them into the dark window in the upper half.
 */
import { sign } from '../kit/glyphs.mjs';
import { halo, roundedPath } from '../kit/paint.mjs';
import { at, circle, group, line, onCircle, path, rect } from '../kit/svg.mjs';
import { centred, text, textWidth } from '../kit/type.mjs';
import { mark } from './earbuds.mjs';

/** What the scale shows, on a screen of 150 by 100 around 0, 0. */
const value = (amount, unit, y = 18, size = 52, fill = '#fff') => {
  // Number, gap and unit are centred as one block. If the number were 90 wide and the unit 20, the
  // total would be 115: the number runs from -57.5 to 32.5 and the unit from 37.5 to 57.5. The
  // unit's size factor of 0.34 must be the same in measuring and drawing.
  const gap = 5;
  const width = textWidth(amount, size) + gap + textWidth(unit, size * 0.34);
  return [
    text(amount, -width / 2, y, size, { anchor: 'start', fill }),
    text(unit, width / 2, y, size * 0.34, { anchor: 'end', fill: '#aab2bd' }),
  ];
};
const titled = (name, ...content) => [
  text(name, 0, -31, 11, { fill: '#aab2bd', weight: 'semi', spacing: 1 }),
  ...content,
];
/**
 * `share` from 0 to 1 maps to x from -50 to 50. Five colours give steps of 20 with blocks 18 wide;
 * a share of 0.34 puts the pointer at -16, over the second block. The pointer's tip stays 2 above
 * the blocks.
 */
const gauge = (share, colours, y = 34) => {
  const step = 100 / colours.length;
  return [
    colours.map((colour, index) => rect(index * step - 50, y, step - 2, 6, 1.5, { fill: colour })),
    path(`M${share * 100 - 50} ${y - 2}l-4-6h8z`, { fill: '#fff' }),
  ];
};
const bands = ['#3fa9f5', '#43d551', '#fdbf06', '#ff8542', '#e5322d'];

export const scaleScreens = {
  // Has no heading, which leaves room for larger digits than the other readings.
  weight: () => [value('78.2', 'kg', 19, 60)],
  bmi: () => titled('BMI', value('22.4', '', 15, 46), gauge(0.34, bands)),
  fat: () => titled('BODY FAT', value('18.6', '%', 15, 46), gauge(0.4, bands)),
  water: () => [
    titled('BODY WATER', value('57.3', '%', 15, 46)),
    path('M-50 36q8-7 16 0t16 0 16 0 16 0 16 0 16 0', {
      fill: 'none',
      stroke: '#3fa9f5',
      'stroke-width': 4,
      'stroke-linecap': 'round',
    }),
  ],
  bones: () => titled('BONE MASS', value('3.2', 'kg', 15, 46), sign('bone', 0, 36, 20, '#c58bff')),
  // With three colours the steps widen to 33.3, so 0.62 points at x = 12, still in the middle
  // block.
  muscle: () => titled('MUSCLE', value('60.4', 'kg', 15, 46), gauge(0.62, bands.slice(0, 3))),
  hr: () =>
    titled('HEART RATE', value('64', 'bpm', 15, 46), [
      path('M-50 36h26l6-10 9 18 8-14 5 6h46', {
        fill: 'none',
        stroke: '#ff4b45',
        'stroke-width': 2.6,
        'stroke-linejoin': 'round',
        'stroke-linecap': 'round',
      }),
    ]),
  // The white dot marks the last point of the line, 54, 18, and must move with it.
  trend: () =>
    titled('WEIGHT TREND', [
      [0, 1, 2].map((row) =>
        line(-56, row * 18 - 8, 56, row * 18 - 8, { stroke: '#fff', 'stroke-opacity': 0.16 }),
      ),
      path('M-54-8-34 4-16-2 2 12 20 8 38 22 54 18', {
        fill: 'none',
        stroke: '#43d551',
        'stroke-width': 3.4,
        'stroke-linejoin': 'round',
        'stroke-linecap': 'round',
      }),
      circle(54, 18, 4.5, { fill: '#fff' }),
    ]),
  user: () => [
    circle(0, -10, 25, { fill: 'none', stroke: '#12c2a9', 'stroke-width': 3 }),
    centred('AA', 0, -10, 25, { fill: '#fff', weight: 'semi' }),
    text('HELLO', 0, 34, 12, { fill: '#aab2bd', weight: 'semi', spacing: 1.4 }),
  ],
  // The cloud follows the sun so that it covers part of it.
  weather: () => [
    sign('sun', -26, -12, 38, '#fdbf06'),
    sign('cloud', -12, -2, 38, '#dfe6ee'),
    text('21°', 38, 8, 36, { fill: '#fff' }),
    text('GENEVA', 0, 36, 11, { fill: '#aab2bd', weight: 'semi', spacing: 1 }),
  ],
  waiting: () => [
    [0, 45, 90, 135, 180, 225, 270, 315].map((angle, index) => {
      const [x, y] = onCircle(22, angle);
      // Opacity climbs from 0.15 to 0.99 over the eight dots, which reads as a turning wheel. More
      // dots would need a smaller step to stay below 1.
      return circle(x, y, 4, { fill: '#fff', 'fill-opacity': 0.15 + index * 0.12 });
    }),
  ],
  link: (colour = '#3fa9f5') => [
    circle(0, 0, 36, { fill: colour, 'fill-opacity': 0.16 }),
    sign('rune', 0, 0, 48, colour),
  ],
  wifi: (colour = '#3fa9f5') => [
    circle(0, 0, 36, { fill: colour, 'fill-opacity': 0.16 }),
    sign('waves', 0, -2, 48, colour),
  ],
  done: () => [
    circle(0, 0, 30, { fill: 'none', stroke: '#43d551', 'stroke-width': 4 }),
    sign('check', 0, 0, 36, '#43d551', { width: 3 }),
  ],
};

/** The scale from above, 300 by 300 around 0, 0. */
export const scale = (art, screen = scaleScreens.weight()) => {
  // One outline serves the metal edge, the glass top and the clip for the gloss, so the three
  // always match.
  const plate = roundedPath(-150, -150, 300, 300, 40);
  // The sign of `side` picks the half: 18 to 122 on the right, -122 to -18 on the left, mirror
  // images about the middle.
  const electrode = (side) =>
    path(roundedPath(side > 0 ? 18 : -122, 4, 104, 112, 14), {
      fill: art.linear(
        [
          ['#8d949e', 0, 0.34],
          ['#dfe2e6', 0.45, 0.16],
          ['#8d949e', 1, 0.3],
        ],
        [0, 0, 1, 1],
      ),
      stroke: '#c9ced6',
      'stroke-opacity': 0.35,
      'stroke-width': 0.8,
    });
  // Layers go from the floor up. The metal plate lies 4 lower than the glass, so only its lower
  // edge shows. The window runs from -134 to -22, which makes -78 its middle and the place for
  // `screen`. The gloss starts in the square corner at -150, -150 and needs the clip to follow the
  // rounded one.
  return group(
    {},
    at(0, 5, halo(roundedPath(-146, -146, 292, 294, 40), { spread: 12, steps: 6, opacity: 0.035 })),
    at(
      0,
      4,
      path(plate, { fill: art.across(['#5b6068', '#dfe2e6', '#8b919b', '#e9ecf0', '#5b6068']) }),
    ),
    path(plate, {
      fill: art.linear(
        [
          ['#33373e', 0],
          ['#17191d', 0.4],
          ['#0a0b0d', 1],
        ],
        [0.1, 0, 0.8, 1],
      ),
    }),
    path(roundedPath(-148.5, -148.5, 297, 297, 38.5), {
      fill: 'none',
      stroke: art.linear(
        [
          ['#fff', 0, 0.55],
          ['#fff', 0.4, 0.08],
          ['#fff', 1, 0.2],
        ],
        [0, 0, 1, 1],
      ),
      'stroke-width': 1.4,
    }),
    electrode(-1),
    electrode(1),
    path(roundedPath(-84, -134, 168, 112, 16), {
      fill: '#020303',
      stroke: '#fff',
      'stroke-opacity': 0.1,
    }),
    at(0, -78, screen),
    mark(0, 132, 7, '#aab2bd'),
    art.clip(
      path(plate),
      path('M-150-150H40C-10-40-80 30-150 70z', {
        fill: art.linear(
          [
            ['#fff', 0, 0.16],
            ['#fff', 1, 0.01],
          ],
          [0, 0, 0.7, 0.9],
        ),
      }),
    ),
  );
};
