import { glow } from '../kit/paint.mjs';
import { arc, at, circle, path, placed, rect, turned } from '../kit/svg.mjs';
import { text } from '../kit/type.mjs';
import { mark } from '../parts/earbuds.mjs';
import { track } from '../parts/faces/dial.mjs';
import { linkPanel, phone } from '../parts/phone.mjs';

const page = (draw) => ({ width: 390, height: 844, draw });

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

const avatar = (art) => [
  rect(0, 0, 240, 240, 0, { fill: art.linear(['#dfe6ee', '#a9b7c7'], [0.2, 0, 0.8, 1]) }),
  glow(art, 70, 40, 150, '#ffffff', 0.7),
  path('M24 240C28 190 62 166 120 166S212 190 216 240z', {
    fill: art.linear(['#5d7189', '#33465c'], [0.2, 0, 0.8, 1]),
  }),
  path('M101 138h38v30c-4 14-34 14-38 0z', { fill: '#7d90a6' }),
  path('M120 48C146 48 160 68 159 96 158 126 142 150 120 150S82 126 81 96C80 68 94 48 120 48z', {
    fill: art.linear(['#b4c2d2', '#8fa1b6'], [0.1, 0, 0.9, 1]),
  }),
  path(
    'M78 102C68 62 90 36 122 36 156 36 172 64 162 102 158 84 148 74 134 72 114 80 92 78 84 84 80 88 79 94 78 102z',
    {
      fill: art.linear(['#4a5f78', '#2a3b4f'], [0.1, 0, 0.9, 1]),
    },
  ),
];

const logo = () => [
  mark(120, 52, 36, '#20232c'),
  text('QUILLMOR', 120, 122, 23, { fill: '#20232c', weight: 'medium', spacing: 7 }),
];

/** The upper half of a phone on which Bluetooth is being switched on. */
const switchedOn = (kind) => ({
  width: 375,
  height: 270,
  draw: (art) => placed(187.5, 216, 1, phone(art, kind, at(0, -19, linkPanel(art)))),
});

export const login = {
  'login/logo': { width: 240, height: 136, draw: logo },
  'login/enable-ble-android': switchedOn('android'),
  'login/enable-ble-ios': switchedOn('ios'),
  'login/launch': page(launch),
  'login/avatar-sample': { width: 240, height: 240, draw: avatar },
};
