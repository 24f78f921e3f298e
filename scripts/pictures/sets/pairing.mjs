import { at, circle, line, path, placed } from '../kit/svg.mjs';
import { linkPanel, linkSettings, phone } from '../parts/phone.mjs';

const kinds = ['android', 'ios'];
const standing = (draw) => ({ width: 320, height: 480, draw: (art) => at(160, 238, draw(art)) });

/** The button that chooses earbuds or a watch; its label is written over it. */
const choice = (art) => [
  circle(100, 104, 94, { fill: '#7a1210', 'fill-opacity': 0.16 }),
  circle(100, 100, 94, { fill: art.linear(['#f0544c', '#d42625', '#a81817'], [0.2, 0, 0.8, 1]) }),
  circle(100, 100, 86, {
    fill: 'none',
    stroke: '#fff',
    'stroke-opacity': 0.35,
    'stroke-width': 1.5,
  }),
];

const warning = [
  path('M24 6 44 41H4z', {
    fill: '#d42625',
    stroke: '#d42625',
    'stroke-width': 6,
    'stroke-linejoin': 'round',
  }),
  line(24, 17, 24, 28, { stroke: '#fff', 'stroke-width': 4.6, 'stroke-linecap': 'round' }),
  circle(24, 35.5, 2.7, { fill: '#fff' }),
];

export const pairing = {
  ...Object.fromEntries(
    kinds.map((kind) => [
      `Phone/bluetooth-${kind}`,
      standing((art) => placed(0, 0, 1.1, phone(art, kind, linkPanel(art)))),
    ]),
  ),
  'pair/choice-button': { width: 200, height: 200, draw: choice },
  'pair/oryne/oryne_warning': { width: 48, height: 48, draw: () => warning },
  'pair/oryne/settings': {
    width: 375,
    height: 286,
    draw: (art) => placed(187.5, 250, 1.14, phone(art, 'ios', linkSettings({ device: 'Oryne' }))),
  },
};
