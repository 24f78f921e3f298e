/*
 * Draws the pictures around signing in: the launch page, the logo, a neutral avatar, a portrait,
 * and phones for switching Bluetooth on. Each entry pairs a size with a draw function whose
 * coordinates fit that size. Lists are painted in order, so backgrounds come first, and in the
 * portrait the face covers the back hair and neck before the front hair covers the brow.
 */
import { glow } from '../kit/paint.mjs';
import { arc, at, circle, path, placed, rect, turned } from '../kit/svg.mjs';
import { text } from '../kit/type.mjs';
import { mark } from '../parts/earbuds.mjs';
import { track } from '../parts/faces/dial.mjs';
import { linkPanel, phone } from '../parts/phone.mjs';

const page = (draw) => ({ width: 390, height: 844, draw });

/**
 * The rings, the red arc and the mark are drawn around 0, 0 and moved together to 195, 392. The
 * bright dot starts at the top of radius 186 and is turned by 74 degrees, the arc's own end angle,
 * so the two must change together. The arc's gradient fades in from left to right, along its
 * sweep.
 */
const launch = (art) => [
  rect(0, 0, 390, 844, 0, {
    fill: art.linear(['#23272e', '#121418', '#08090b'], [0.2, 0, 0.7, 1]),
  }),
  glow(art, 80, 90, 330, '#8ea3bd', 0.2),
  at(
    195,
    392,
    [
      [172, 60, 16, 0.26],
      [236, 120, 7, 0.14],
      [330, 180, 12, 0.08],
    ].map(([r, count, length, opacity]) =>
      track(r, count, { length, width: 1.2, colour: '#dfe6ee', opacity }),
    ),
    track(171, 12, { length: 20, width: 2.4, colour: '#fff', opacity: 0.55 }),
    arc(0, 0, 186, -52, 74, {
      stroke: art.linearIn(
        [
          ['#d42625', 0, 0],
          ['#d42625', 1, 1],
        ],
        [-160, -60, 190, -60],
      ),
      'stroke-width': 3,
      'stroke-linecap': 'round',
    }),
    turned(74, circle(0, -186, 4.5, { fill: '#ff4b45' })),
    mark(0, -34, 44, '#f4f6f8'),
    text('RIVANTA', 0, 70, 31, { fill: '#fff', weight: 'light', spacing: 9 }),
  ),
  text('QUILLMOR', 195, 780, 11, { fill: '#8b95a3', weight: 'medium', spacing: 4 }),
];

/** Anybody. */
const avatar = (art) => {
  // One gradient, laid out in the picture's own coordinates, serves both head and shoulders, so
  // that the shade runs on from one to the other.
  const figure = { fill: art.linearIn(['#a3b2c4', '#7487a0'], [80, 50, 160, 240]) };
  return [
    rect(0, 0, 240, 240, 0, { fill: art.linear(['#f0f3f7', '#d5dde7'], [0.2, 0, 0.8, 1]) }),
    circle(120, 96, 43, figure),
    path('M34 240C34 186 70 154 120 154S206 186 206 240z', figure),
  ];
};

/** A photo of somebody, for the simulated phone's library. */
const portrait = (art) => [
  rect(0, 0, 240, 240, 0, { fill: art.linear(['#ffe3c2', '#f2a98a'], [0.2, 0, 0.8, 1]) }),
  glow(art, 60, 40, 150, '#ffffff', 0.6),
  path(
    'M68 108C62 60 88 34 120 34S178 60 172 108C172 136 182 152 176 172H64C58 152 68 136 68 108z',
    {
      fill: art.linear(['#6b3f2a', '#3d2218'], [0.1, 0, 0.9, 1]),
    },
  ),
  path('M28 240C32 194 64 172 120 172S208 194 212 240z', {
    fill: art.linear(['#1f8f8a', '#12605f']),
  }),
  path('M104 138h32v34c-4 18-28 18-32 0z', { fill: '#d99c78' }),
  path('M120 54C144 54 157 72 156 100 155 128 140 152 120 152S85 128 84 100C83 72 96 54 120 54z', {
    fill: art.linear(['#f4c4a2', '#e6ad88'], [0.1, 0, 0.9, 1]),
  }),
  path('M80 106C74 64 94 44 120 44S166 64 160 106C154 92 142 84 134 68 122 84 96 90 80 106z', {
    fill: '#57321f',
  }),
  [105, 135].map((x) => circle(x, 108, 3.2, { fill: '#3d2218' })),
  path('M108 129Q120 139 132 129', {
    fill: 'none',
    stroke: '#a8503f',
    'stroke-width': 3,
    'stroke-linecap': 'round',
  }),
];

/**
 * Centred on x = 120 for a picture 240 wide. The colour is a parameter, so that the same logo can
 * be drawn for light or dark grounds.
 */
export const logo = (colour) => [
  mark(120, 52, 36, colour),
  text('QUILLMOR', 120, 122, 23, { fill: colour, weight: 'medium', spacing: 7 }),
];

/** The upper half of a phone on which Bluetooth is being switched on. */
const switchedOn = (kind) => ({
  width: 375,
  height: 270,
  // The phone's middle lies at 216 in a picture 270 high, so whatever is more than 54 units below
  // that middle falls outside. The panel is raised by 19 to show more of it.
  draw: (art) => placed(187.5, 216, 1, phone(art, kind, at(0, -19, linkPanel(art)))),
});

export const login = {
  'login/logo': { width: 240, height: 136, draw: () => logo('#20232c') },
  'login/enable-ble-android': switchedOn('android'),
  'login/enable-ble-ios': switchedOn('ios'),
  'login/launch': page(launch),
  'Phone/portrait': { width: 240, height: 240, draw: portrait },
  'login/avatar-sample': { width: 240, height: 240, draw: avatar },
};
