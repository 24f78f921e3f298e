/*
 * Draws the pictures that invite somebody to install the app: a hand holding a phone, the corners
 * of a frame, and two store badges. The hand is built around 0, 0 from newApp, which fills the
 * phone's screen, and is then moved into its picture. The badges share one function and differ in
 * name, height and the camera shape, which the caller passes as a function.
 */
import { sign } from '../kit/glyphs.mjs';
import { at, circle, group, path, placed, rect } from '../kit/svg.mjs';
import { text } from '../kit/type.mjs';
import { mark } from '../parts/earbuds.mjs';
import { phone } from '../parts/phone.mjs';

/** A store's badge: a phone of its kind and the plain name of its system. */
const badge = (system, height, camera) => ({
  width: 240,
  height,
  // Everything hangs on height / 2, so that both badge heights stay centred. At 75 the middle is
  // 37.5 and camera is called with y = 20.5; x = 38.5 is the middle of the phone's outline.
  draw: (art) => [
    rect(1, 1, 238, height - 2, 14, {
      fill: art.linear(['#2c3037', '#0e1013']),
      stroke: '#8b919b',
      'stroke-width': 1.6,
    }),
    rect(24, height / 2 - 25, 29, 50, 6, { fill: 'none', stroke: '#fff', 'stroke-width': 3 }),
    camera(38.5, height / 2 - 17),
    sign('down', 38.5, height / 2 + 4, 19, '#fff', { width: 3 }),
    text(system, 74, height / 2 + 12, 35, { anchor: 'start', fill: '#fff', weight: 'medium' }),
  ],
});

const newApp = (art) => [
  rect(-50, -107, 100, 214, 0, { fill: art.linear(['#f7f8fa', '#dfe5ec']) }),
  rect(-23, -62, 46, 46, 12, { fill: art.linear(['#2c3037', '#0b0c0e']) }),
  mark(-1, -40, 13, '#fff'),
  text('Rivanta', 0, -2, 11, { fill: '#20232c', weight: 'semi' }),
  rect(-26, 12, 52, 17, 8.5, { fill: '#d42625' }),
  sign('down', 0, 20.5, 12, '#fff', { width: 3 }),
  [44, 56, 68].map((y, index) => rect(-34, y, [68, 60, 44][index], 4, 2, { fill: '#c3cad4' })),
];

/**
 * Drawn around 0, 0. The arm ends at y = 226, which the move by 218 takes to 444, past the
 * picture's 440, so the edge cuts it off without a visible end.
 */
const held = (art) => {
  const skin = art.linear(['#f1f5f9', '#a9b9cb'], [0.1, 0, 0.9, 1]);
  // The fingers start at x = -118 and differ in length, so their tips end unevenly over the phone:
  // 36 ends at -82 and 40 at -78.
  const finger = (y, length) => [
    rect(-118, y, length, 27, 13.5, { fill: skin }),
    path(`M-112 ${y + 13}a8 8 0 0 1 8-8h4`, {
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 3,
      'stroke-linecap': 'round',
    }),
  ];
  return [
    // The wrist lies behind the phone, the finger tips and the thumb before it.
    path('M-66 120C-66 176-50 196-44 226H104L96 120z', { fill: skin }),
    placed(0, 0, 0.96, phone(art, 'ios', newApp(art))),
    finger(-24, 36),
    finger(8, 40),
    finger(40, 39),
    finger(71, 34),
    path(
      'M88 8C87-12 108-18 117 2 131 38 141 84 136 128 131 166 112 192 104 226H58C70 204 86 186 91 152 96 116 90 60 88 8z',
      {
        fill: skin,
      },
    ),
    path('M95 12c0-10 12-12 16-2l5 15c-8 6-16 5-20 0z', { fill: '#fff', 'fill-opacity': 0.6 }),
  ];
};

/**
 * The upper left corner only. Turning it about 75, 75, the middle of the 150 square, yields the
 * other three, so a new picture size needs a new centre as well.
 */
const corner = 'M4 40V20A16 16 0 0 1 20 4H40';

export const invitation = {
  'Phone/handWithPhone': { width: 320, height: 440, draw: (art) => at(158, 218, held(art)) },
  'Phone/QRAroundImage': {
    width: 150,
    height: 150,
    draw: () =>
      [0, 90, 180, 270].map((angle) =>
        group(
          { transform: `rotate(${angle} 75 75)` },
          path(corner, {
            fill: 'none',
            stroke: '#d42625',
            'stroke-width': 4,
            'stroke-linecap': 'round',
          }),
        ),
      ),
  },
  'google/GoogleStoreLink': badge('Android', 75, (x, y) => circle(x, y, 2, { fill: '#fff' })),
  'apple/AppStoreLink': badge('iOS', 81, (x, y) =>
    rect(x - 6, y - 2, 12, 3.4, 1.7, { fill: '#fff' }),
  ),
};
