/*
 * Draws the pictures for joining a device over Bluetooth: phones showing a settings page or a
 * request, the choice button and the warning sign. A screen goes into phone, and standing sets the
 * result in the middle of a common 320 by 480 picture. In the joining table setup1 shows the
 * device in the settings and setup2 the request.
 */
import { at, circle, line, path, placed } from '../kit/svg.mjs';
import { linkPanel, linkRequest, linkSettings, phone } from '../parts/phone.mjs';

const kinds = ['android', 'ios'];
/**
 * Takes a drawing made around 0, 0; on and the Bluetooth pictures both go through it, which keeps
 * their phones alike in size and place.
 */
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

/**
 * The outline has the colour of the filling and only rounds the corners. Being 6 wide, it adds 3
 * on each side, so the triangle from 4 to 44 covers 1 to 47 of the 48 units.
 */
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

/**
 * The screen is made once, when the table is built, and needs no art. linkPanel does take art, so
 * the Bluetooth pictures call standing themselves.
 */
const on = (kind, screen) => standing((art) => placed(0, 0, 1.1, phone(art, kind, screen)));
const found = (device) => linkSettings({ device });
const asked = (device) => linkRequest({ device });

/** How a watch is joined in the phone's own settings, so that it can take calls. */
const joining = {
  'pair/corvik3/setup1': on('ios', found('Corvik3')),
  'pair/corvik3/setup1-android': on('android', found('Corvik3')),
  'pair/corvik3/setup2': on('ios', asked('Corvik3')),
  'pair/corvik3/setup2-android': on('android', asked('Corvik3')),
  'pair/corvik3Lite/setup1': on('ios', found('Corvik3Lite')),
  'pair/corvik3Lite/setup1-android': on('android', found('Corvik3Lite')),
  'pair/corvik4Lite/setup2': on('ios', asked('Corvik4Lite')),
  'pair/corvik4Lite/setup2-android': on('android', asked('Corvik4Lite')),
  'pair/tamsa/setup1': on('ios', found('Tamsa')),
  'pair/tamsa/setup2': on('ios', asked('Tamsa')),
  'pair/tamsa/setup2-android': on('android', asked('Tamsa')),
  'pair/tamsaPlus/setup1': on('ios', found('Tamsa+')),
  'pair/tamsaPlus/setup2': on('ios', asked('Tamsa+')),
  'pair/tamsaPlus/setup2-android': on('android', asked('Tamsa+')),
};

export const pairing = {
  ...joining,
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
    // With the middle at 250 of 286 and a scale of 1.14, the picture ends about 32 phone units
    // below the middle and shows mainly the upper part.
    draw: (art) => placed(187.5, 250, 1.14, phone(art, 'ios', linkSettings({ device: 'Oryne' }))),
  },
};
