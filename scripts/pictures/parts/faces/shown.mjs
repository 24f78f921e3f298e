/*
 * Builds watch faces as nested lists of drawn pieces around 0, 0, with y growing downwards. Later
 * pieces cover earlier ones, so a face starts with its ground (a disc of radius 100 from `night`
 * or an upright panel 100 wide from `backdrop`) and ends with what must stay readable. Faces that
 * need gradients take `art`, which makes the fills. Times, dates and counts are fixed texts, so a
 * face looks the same whenever it is drawn. The slim trackers are put together from `slim` and a
 * separate lower part passed as `extra`.
 */
import { battery, sign } from '../../kit/glyphs.mjs';
import { circle, group, line, path, rect } from '../../kit/svg.mjs';
import { centred, text } from '../../kit/type.mjs';
import { bars, hands, rays, ring, subDial, track } from './dial.mjs';

/** The faces that the watches wear in their product pictures. */

const night = (art, inner = '#2a2d33', middle = '#15171b') =>
  circle(0, 0, 100, {
    fill: art.radial([
      [inner, 0],
      [middle, 0.6],
      ['#08090b', 1],
    ]),
  });

/**
 * Centres the panel on 0, 0, so a height of 118 runs from -59 to 59. Items near the foot of a face
 * depend on that half height: lowering it without moving them leaves them off the ground.
 */
const backdrop = (height, fill) => rect(-50, -height / 2, 100, height, 0, { fill });

/**
 * The bars at 3, 6 and 9 are skipped because the sub-dials sit there, 46 from the centre with
 * radius 25, so they reach out to 71. The hands come last so that they pass over the sub-dials and
 * the name.
 */
export const chronograph = (art) => [
  night(art),
  track(95, 60, { length: 4, width: 0.7, opacity: 0.7 }),
  track(94, 12, { length: 6, width: 1.6 }),
  bars(88, { length: 13, width: 4.5, skip: (hour) => [3, 6, 9].includes(hour) }),
  subDial(art, -46, 0, 25, { colour: '#ff8542', ground: '#0d0e11', value: 0.68 }),
  subDial(art, 46, 0, 25, { colour: '#38b6ff', ground: '#0d0e11', value: 0.82 }),
  subDial(art, 0, 46, 25, { colour: '#e5322d', ground: '#0d0e11', value: 0.42 }),
  text('QUILLMOR', 0, -40, 8, { fill: '#fff', weight: 'semi', spacing: 1 }),
  hands({ inlay: '#1a1c20' }),
];

/**
 * The three rings share one centre, and their radii step by ten, from 91 to 71. The time, date and
 * steps have to fit inside the innermost one.
 */
export const activity = (art) => [
  night(art, '#16212e', '#0b1018'),
  ring(0, 0, 91, 0.78, '#e5322d', 7),
  ring(0, 0, 81, 0.62, '#fdbf06', 7),
  ring(0, 0, 71, 0.86, '#12c2a9', 7),
  centred('10:09', 0, -6, 45, { fill: '#fff', weight: 'semi' }),
  text('THU 24', 0, -32, 12, { fill: '#9fb2c8', weight: 'semi', spacing: 1 }),
  sign('steps', -21, 29, 13, '#e5322d'),
  text('7 482', 7, 34, 15, { fill: '#fff' }),
];

/**
 * The hour ends at -4 and the minutes start at 4, so the gap between them stays 8 wide whatever
 * the digits. Below the line, each ring and its sign repeat the same centre and must be moved
 * together.
 */
export const modular = (art) => [
  night(art, '#1d2420', '#0d110f'),
  track(95, 60, { length: 5, width: 1, colour: '#c9d6b2', opacity: 0.55 }),
  track(94, 12, { length: 7, width: 2, colour: '#fff' }),
  text('10', -4, 4, 62, { anchor: 'end', fill: '#fff', weight: 'bold' }),
  text('09', 4, 4, 62, { anchor: 'start', fill: '#b9d66b', weight: 'light' }),
  text('THURSDAY 24', 0, -50, 11, { fill: '#c9d6b2', weight: 'semi', spacing: 1 }),
  line(-62, 16, 62, 16, { stroke: '#c9d6b2', 'stroke-opacity': 0.3, 'stroke-width': 1 }),
  ring(-38, 42, 15, 0.7, '#ff8542', 3.6),
  sign('flame', -38, 42, 15, '#ff8542'),
  ring(0, 52, 15, 0.82, '#b9d66b', 3.6),
  sign('steps', 0, 52, 15, '#b9d66b'),
  ring(38, 42, 15, 0.55, '#4db8ff', 3.6),
  sign('drop', 38, 42, 15, '#4db8ff'),
];

/** Real hands over a dial with a window of pixels. */
export const hybridDial = (art) => [
  circle(0, 0, 100, {
    fill: art.radial([
      ['#32363d', 0],
      ['#1c1f24', 0.7],
      ['#0d0e11', 1],
    ]),
  }),
  rays(120, '#fff', 0.035),
  track(94, 60, { length: 4, width: 0.8, colour: '#fff', opacity: 0.8 }),
  bars(86, { length: 18, width: 5.5, colour: '#f1f2f4', skip: (hour) => hour === 6 }),
  path('M-40 30h80a4 4 0 0 1 4 4C38 57 20 72 0 72S-38 57-44 34a4 4 0 0 1 4-4z', {
    fill: '#050607',
    stroke: '#5d636c',
    'stroke-width': 0.9,
  }),
  text('7 482', 0, 49, 17, { fill: '#7fe3ff', weight: 'semi' }),
  sign('steps', 0, 59, 11, '#7fe3ff'),
  text('QUILLMOR', 0, -36, 9, { fill: '#fff', weight: 'semi', spacing: 1.4 }),
];
/**
 * The dial is a face of its own, so it can also be drawn without hands. Here the hands follow it,
 * as the dial's full disc would otherwise hide them.
 */
export const hybrid = (art) => [
  hybridDial(art),
  hands({ shape: 'dauphine', width: 8, colour: '#f7f8fa' }),
];

/**
 * The backdrop ends at 59 and both hills run down to 60, so no strip of sky is left below them.
 * The darker hill is drawn second and stands in front; the white figures at the foot rely on that
 * dark ground.
 */
export const horizon = (art) => [
  backdrop(
    118,
    art.linear([
      ['#0c1730', 0],
      ['#23406f', 0.55],
      ['#e08a6b', 1],
    ]),
  ),
  path('M-50 34C-32 22-18 30-4 24S30 8 50 20V60H-50z', { fill: '#14233f' }),
  path('M-50 44C-28 32-12 46 8 38S36 30 50 36V60H-50z', { fill: '#0a1326' }),
  text('10:09', -41, -6, 36, { anchor: 'start', fill: '#fff', weight: 'medium' }),
  text('THU 24 OCT', -40, -39, 9, {
    anchor: 'start',
    fill: '#b9cdf0',
    weight: 'semi',
    spacing: 0.6,
  }),
  sign('steps', -35, 44, 11, '#fff'),
  text('7 482', -27, 48, 11, { anchor: 'start', fill: '#fff' }),
  sign('heart', 14, 44, 10, '#ff6b5e'),
  text('68', 22, 48, 11, { anchor: 'start', fill: '#fff' }),
];

/**
 * Hour and minutes are stacked, with baselines 56 apart for a size of 70. The bar at the foot is
 * two rects with the same left edge: 50 of 68 units are filled, about 74 percent. To show another
 * share, change only the second width.
 */
export const tower = (art) => [
  backdrop(190, art.linear(['#20232a', '#0b0c0f', '#000'], [0, 0, 0.6, 1])),
  text('10', 0, -11, 70, { fill: '#fff', weight: 'bold' }),
  text('09', 0, 45, 70, { fill: '#ff5a4d', weight: 'light' }),
  text('THU 24', 0, -70, 11, { fill: '#a9b0bb', weight: 'semi', spacing: 1 }),
  sign('steps', -28, 60, 14, '#fdbf06'),
  text('7 482', -17, 65, 15, { anchor: 'start', fill: '#fff' }),
  rect(-34, 74, 68, 4, 2, { fill: '#2f333a' }),
  rect(-34, 74, 50, 4, 2, { fill: '#fdbf06' }),
];

/**
 * One petal is drawn from 0, 0 up to 0, -66 and turned in steps of 45 degrees, then the whole
 * flower moves to 22, 46. Petals run past the panel: the one at 90 degrees ends at x = 88, while
 * the backdrop stops at 50. The small circle comes after them to cover the point where they meet.
 */
export const petals = (art) => [
  backdrop(190, art.linear(['#3c1d2b', '#6b3346', '#c77b76'], [0, 0, 0.5, 1])),
  group(
    { transform: 'translate(22 46)' },
    [0, 45, 90, 135, 180, 225, 270, 315].map((angle) =>
      path('M0 0C-20-18-19-48 0-66 19-48 20-18 0 0z', {
        transform: `rotate(${angle})`,
        fill: art.linear([
          ['#ffd9cf', 0, 0.75],
          ['#f09a92', 1, 0.18],
        ]),
      }),
    ),
    circle(0, 0, 6, { fill: '#ffe9c9' }),
  ),
  text('10:09', 0, -44, 36, { fill: '#fff', weight: 'light' }),
  text('THU 24 OCT', 0, -28, 10, { fill: '#ffd9cf', weight: 'semi', spacing: 0.8 }),
];

/** The slim trackers show their hours above their minutes. */
export const slim = (art, { accent, height = 230, extra }) => [
  backdrop(height, '#050607'),
  text('10', 0, -34, 74, { fill: '#fff', weight: 'semi' }),
  text('09', 0, 26, 74, { fill: accent, weight: 'semi' }),
  text('THU 24', 0, -96, 15, { fill: '#99a1ad', weight: 'semi', spacing: 0.6 }),
  extra,
];
/**
 * Made to be the `extra` of `slim`: it starts below the minutes, whose baseline is 26, and its
 * baseline of 88 stays inside the default half height of 115.
 */
export const slimSteps = (colour) => [
  sign('steps', 0, 55, 22, colour),
  text('7 482', 0, 88, 23, { fill: '#fff' }),
];
/**
 * Also fits `extra`, but is a finished list and not a function. It is built once on loading and
 * shared by its users, so it must not be called or changed in place.
 */
export const slimPulse = [
  sign('heart', 0, 55, 22, '#ff4b45'),
  text('68', 0, 90, 27, { fill: '#fff' }),
];

/** The touch button below a Virell's screen. */
export const touchKey = (y) => rect(-11, y, 22, 3.6, 1.8, { fill: '#fff', 'fill-opacity': 0.55 });

/**
 * Uses plain colours only and so needs no `art`. The touch key is already part of this face, at 93
 * within a half height of 120.
 */
export const single = () => [
  backdrop(240, '#040506'),
  battery(26, -76, 24, '#dfe8f2'),
  sign('rune', -34, -76, 16, '#dfe8f2'),
  text('10:09', 0, 2, 39, { fill: '#eef4fb', weight: 'semi' }),
  text('THU 24', 0, 22, 15, { fill: '#9fb0c2', weight: 'semi', spacing: 0.6 }),
  sign('steps', -26, 58, 17, '#eef4fb'),
  text('7482', 9, 64, 18, { fill: '#eef4fb' }),
  touchKey(93),
];

/**
 * The two centred numbers lie at -37 and -14, about evenly around the ring's centre at -26. In
 * both rows below, the number's baseline is 6 under the centre of its sign, which keeps them
 * level.
 */
export const dayRing = (art) => [
  backdrop(222, art.linear(['#0e2a33', '#081418', '#04080a'])),
  ring(0, -26, 38, 0.74, '#1fd1b8', 7),
  centred('10', 0, -37, 27, { fill: '#fff', weight: 'bold' }),
  centred('09', 0, -14, 27, { fill: '#fff', weight: 'light' }),
  sign('flame', -27, 40, 17, '#ff8542'),
  text('312', -13, 46, 18, { anchor: 'start', fill: '#fff' }),
  sign('heart', -27, 66, 16, '#ff4b45'),
  text('68', -13, 72, 18, { anchor: 'start', fill: '#fff' }),
  touchKey(89),
];
