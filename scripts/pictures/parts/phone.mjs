/*
 * Draws a phone and the Bluetooth pages that can fill its screen. The pages return pieces in the
 * screen's own space, and `phone` scales them by 1.84 and clips them to its glass. `linkRequest`
 * is `linkSettings` under a half-clear dark sheet with a dialog on top, so a change to the
 * settings page shows there too. `press` marks the spot to touch and is drawn last, over the
 * button or switch it belongs to.
 */
import { sign } from '../kit/glyphs.mjs';
import { halo, metals, polished, roundedPath } from '../kit/paint.mjs';
import { at, circle, group, path, placed, rect } from '../kit/svg.mjs';
import { text } from '../kit/type.mjs';

/**
 * A phone from the front, 200 by 410 around 0, 0. Its screen is drawn in a space 100 wide and 212
 * high around 0, 0; the two kinds differ in their camera and their bar at the foot.
 */
export const phone = (art, kind, screen, { ground = '#f4f5f8', metal = metals.graphite } = {}) => {
  // The glass is 184 by 394. A screen of 100 by 212 becomes 184 by about 390, so a strip of
  // `ground` some 2 units high stays visible above and below unless the page draws taller, as the
  // full sheets of 214 do.
  const glass = roundedPath(-92, -197, 184, 394, 27);
  // Anything other than 'ios' gets the second look, with a round camera and both buttons on the
  // right.
  const ios = kind === 'ios';
  // The order matters: the side buttons come before the body, which covers their inner part and
  // leaves 3 of 5 units showing. The gloss is inside the clip so that it ends at the glass, while
  // camera and foot bar lie above it.
  return group(
    {},
    at(0, 5, halo(roundedPath(-98, -202, 196, 406, 34), { spread: 12, steps: 6, opacity: 0.035 })),
    rect(98, -96, 5, 52, 2, { fill: metal.base }),
    ios
      ? rect(-103, -92, 5, 34, 2, { fill: metal.base })
      : rect(98, -26, 5, 30, 2, { fill: metal.base }),
    path(roundedPath(-100, -205, 200, 410, ios ? 36 : 30), { fill: polished(art, metal) }),
    path(roundedPath(-97, -202, 194, 404, ios ? 33 : 27), { fill: '#0a0b0d' }),
    art.clip(
      path(glass),
      path(glass, { fill: ground }),
      placed(0, 0, 1.84, screen),
      path('M-92-197H60C0-60-50 20-92 60z', {
        fill: art.linear(
          [
            ['#fff', 0, 0.22],
            ['#fff', 1, 0],
          ],
          [0, 0, 0.8, 1],
        ),
      }),
    ),
    ios
      ? rect(-27, -190, 54, 15, 7.5, { fill: '#0a0b0d' })
      : circle(0, -184, 5.5, { fill: '#0a0b0d' }),
    ios
      ? rect(-32, 187, 64, 4, 2, { fill: '#0a0b0d', 'fill-opacity': 0.7 })
      : rect(-22, 187, 44, 3.4, 1.7, { fill: '#0a0b0d', 'fill-opacity': 0.45 }),
  );
};

/**
 * Drawn switched on, with x, y as its centre. The knob sits 0.2 of the width to the right and
 * keeps a margin of 0.06 on three sides. At x 27 and width 18 it is centred on 30.6, which is why
 * `linkPanel` presses at 31.
 */
const toggle = (x, y, width, colour = '#43d551') => [
  rect(x - width / 2, y - width * 0.3, width, width * 0.6, width * 0.3, { fill: colour }),
  circle(x + width * 0.2, y, width * 0.24, { fill: '#fff' }),
];

/**
 * Here x is the left end but y the middle, so a bar lines up with signs and circles given the same
 * y.
 */
const bar = (x, y, width, colour = '#c9ced6', height = 3.4) =>
  rect(x, y - height / 2, width, height, height / 2, { fill: colour });

/**
 * The phone's own Bluetooth page: the switch, then the devices. Only the maker's device has its
 * name; all else is bars, so the picture serves every language.
 */
export const linkSettings = ({ device, joined = false, accent = '#0e8edf' }) => {
  // The white card is centred on `y`, but `content` is not moved: its pieces must already use the
  // same `y`.
  const row = (y, content) => [rect(-44, y - 9, 88, 18, 5, { fill: '#fff' }), content];
  return [
    bar(-42, -82, 30, '#20232c', 5),
    row(-62, [
      circle(-34, -62, 5.6, { fill: accent }),
      sign('rune', -34, -62, 9, '#fff', { width: 2.4 }),
      bar(-24, -62, 27, '#6b7482'),
      toggle(34, -62, 13),
    ]),
    bar(-40, -42, 22, '#9aa3b0', 2.6),
    rect(-44, -35, 88, 22, 5, { fill: '#fff', stroke: accent, 'stroke-width': 1.4 }),
    text(device, -38, -21.4, 7.6, { anchor: 'start', fill: '#20232c', weight: 'semi' }),
    joined
      ? [
          circle(35, -24, 5, { fill: '#43d551' }),
          sign('check', 35, -24, 7.6, '#fff', { width: 3.4 }),
        ]
      : sign('chevron', 36, -24, 8, accent, { width: 3 }),
    [0, 1, 2].map((index) => {
      // Centres fall on 0, 20 and 40. Cards are 18 high, which leaves 2 between them, and the
      // first starts at -9, clear of the device's card that ends at -13.
      const y = 0 + index * 20;
      return row(y, [bar(-38, y, [34, 24, 40][index]), circle(36, y, 2.4, { fill: '#dfe3e9' })]);
    }),
  ];
};

/** The phone asks whether to pair with the device. */
export const linkRequest = ({ device, accent = '#0e8edf' }) => [
  linkSettings({ device, accent }),
  rect(-50, -107, 100, 214, 0, { fill: '#0a0d12', 'fill-opacity': 0.45 }),
  rect(-39, -36, 78, 66, 9, { fill: '#fff' }),
  sign('rune', 0, -22, 15, accent, { width: 2.4 }),
  text(device, 0, -3, 9.5, { fill: '#20232c', weight: 'semi' }),
  bar(-24, 4, 48),
  rect(-33, 12, 31, 12, 6, { fill: '#e6e9ee' }),
  sign('cross', -17.5, 18, 8, '#6b7482', { width: 3 }),
  rect(2, 12, 31, 12, 6, { fill: accent }),
  sign('check', 17.5, 18, 8, '#fff', { width: 3.4 }),
  press(26, 22, 5, accent),
];

/** Where a finger presses. */
export const press = (x, y, r, colour = '#0e8edf') => [
  circle(x, y, r * 1.9, { fill: colour, 'fill-opacity': 0.14 }),
  circle(x, y, r * 1.3, { fill: colour, 'fill-opacity': 0.2 }),
  circle(x, y, r * 0.8, { fill: colour, 'fill-opacity': 0.55 }),
];

/** A panel that asks for Bluetooth to be switched on. */
export const linkPanel = (art, { accent = '#0e8edf' } = {}) => [
  rect(-50, -107, 100, 214, 0, { fill: art.linear(['#dfe8f2', '#f4f5f8']) }),
  circle(0, -30, 30, { fill: accent, 'fill-opacity': 0.14 }),
  circle(0, -30, 21, { fill: accent }),
  sign('rune', 0, -30, 27, '#fff'),
  rect(-40, 20, 80, 22, 7, { fill: '#fff' }),
  bar(-33, 31, 30, '#6b7482'),
  toggle(27, 31, 18),
  press(31, 31, 6),
];
