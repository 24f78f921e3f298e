/*
 * Draws the screens a watch shows during pairing, updates and calls. `status` looks up a state in
 * `signs`, calls that entry to build its pieces, and lays them over a dark ground with a glow
 * coloured through `glowOf`. Signs share one small space, so a single scale fits them to a round
 * or an upright screen.
 */
import { scanCode } from '../../kit/code.mjs';
import { sign } from '../../kit/glyphs.mjs';
import { arc, at, circle, placed, rect } from '../../kit/svg.mjs';
import { hands } from './dial.mjs';

const blue = '#3fa9f5';
const green = '#43d551';
const red = '#ff4b45';

const disc = (colour, name, size, look) => [
  circle(0, 0, 40, { fill: colour, 'fill-opacity': 0.15 }),
  sign(name, 0, 0, size, colour, look),
];
const button = (x, y, colour, name) => [
  circle(x, y, 17, { fill: colour }),
  sign(name, x, y, 20, '#fff', { width: 3 }),
];
/**
 * `share` runs from 0 to 1 over a faint full ring, so 0.64 ends at 230.4 degrees.
 */
const progress = (share, colour) => [
  circle(0, 0, 40, { fill: 'none', stroke: colour, 'stroke-opacity': 0.22, 'stroke-width': 6 }),
  arc(0, 0, 40, 0, 360 * share, { stroke: colour, 'stroke-width': 6, 'stroke-linecap': 'round' }),
];

/** What a watch shows while it is paired or updated: signs within 45 units around 0, 0. */
const signs = {
  linkConfirm: () => [
    at(0, -24, sign('mobile', 0, 0, 46, '#fff', { width: 1.6 })),
    button(-23, 27, red, 'cross'),
    button(23, 27, green, 'check'),
  ],
  // The ring is about 251.3 long and dash plus gap 12.57, which gives 20 even dots. Round caps
  // turn the tiny dashes into dots; a new radius needs a new gap.
  pairing: () => [
    circle(0, 0, 40, {
      fill: 'none',
      stroke: blue,
      'stroke-width': 5,
      'stroke-dasharray': '.1 12.47',
      'stroke-linecap': 'round',
    }),
    sign('rune', 0, 0, 46, blue),
  ],
  paired: () => disc(green, 'check', 56, { width: 2.6 }),
  // The dark disc has the screen's colour and radius 16, the scaled button 17 * 0.8 = 13.6, so a
  // rim of 2.4 parts the button from the sign.
  pairingFailed: () => [
    disc(red, 'rune', 46),
    circle(27, 27, 16, { fill: '#060708' }),
    placed(27, 27, 0.8, button(0, 0, red, 'cross')),
  ],
  updating: () => [progress(0.64, blue), sign('down', 0, 0, 38, '#fff')],
  // A full turn would start and end at one point, and SVG leaves out such an arc. At 0.999 the
  // round caps close the gap.
  updated: () => [progress(0.999, green), sign('check', 0, 0, 44, green, { width: 2.6 })],
  updateFailed: () => [progress(0.64, red), sign('alert', 0, -3, 40, red)],
  /** A call comes in. */
  call: () => [
    circle(0, -24, 15, { fill: '#dfe6ee', 'fill-opacity': 0.2 }),
    sign('person', 0, -24, 20, '#fff'),
    button(-23, 24, red, 'cross'),
    circle(23, 24, 17, { fill: green }),
    sign('phone', 23, 24, 18, '#fff'),
  ],
  faceWithCode: () => scanCode(0, 0, 74),
};
/**
 * States not listed here glow blue.
 */
const glowOf = { paired: green, updated: green, pairingFailed: red, updateFailed: red };

/**
 * A state on a watch's screen. A round one is 200 across, the others 100 wide; a watch with real
 * hands shows it under them.
 */
export const status = (art, state, { round = false, height = 200, real = false } = {}) => {
  const glow = art.radial([
    [glowOf[state] ?? blue, 0, state === 'faceWithCode' ? 0.12 : 0.26],
    [glowOf[state] ?? blue, 1, 0],
  ]);
  // A round screen ignores `height`.
  const half = round ? 100 : height / 2;
  const scale = round ? 1.35 : 0.92;
  return [
    rect(round ? -100 : -50, -half, round ? 200 : 100, half * 2, 0, { fill: '#060708' }),
    circle(0, 0, half, { fill: glow }),
    real
      ? [
          placed(0, 42, 0.96, signs[state]()),
          hands({ shape: 'dauphine', width: 8, second: false, time: [10, 10, 0] }),
        ]
      : placed(0, 0, scale, signs[state]()),
  ];
};
