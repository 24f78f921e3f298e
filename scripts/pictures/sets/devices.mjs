/*
 * Makes the upright product pictures: every watch with its usual face, many of them again with a
 * status on the screen, and the earbuds with their case. The watch map drives the first group, so
 * a new model gets a product picture without any change here, while further states need entries in
 * the two tables below.
 */
import { sign } from '../kit/glyphs.mjs';
import { at, circle, placed } from '../kit/svg.mjs';
import { chargingCase, earbud } from '../parts/earbuds.mjs';
import { status } from '../parts/faces/status.mjs';
import { watches } from '../parts/watches.mjs';

/**
 * What `status` is told about each screen. A model needs an entry as soon as it is listed in `own`
 * or `setUpModels`.
 */
const screens = {
  halvo: { round: true, real: true },
  corvik3: { round: true },
  corvik3Lite: { round: true },
  corvik4Lite: { round: true },
  dashel2: { height: 120 },
  tamsa: { height: 190 },
  tamsaPlus: { height: 190 },
  pemra4: { height: 260 },
  virell: { height: 240 },
};
const touch = ['linkConfirm', 'pairingFailed', 'updating', 'updated', 'updateFailed'];
/**
 * The same states as `touch` without `linkConfirm`, but with `pairing` and `paired`.
 */
const tracker = ['pairing', 'paired', 'pairingFailed', 'updating', 'updated', 'updateFailed'];
/** The states that each model has a picture of its own for. */
const own = {
  halvo: ['faceWithCode', 'pairing', 'updating', 'updated', 'updateFailed'],
  dashel2: ['faceWithCode', 'linkConfirm'],
  corvik3: touch,
  corvik3Lite: touch,
  corvik4Lite: touch,
  tamsa: touch,
  tamsaPlus: touch,
  pemra4: tracker,
  virell: tracker,
};

/**
 * Moves the origin to the middle, 160, 240, which is where the watches are centred.
 */
const standing = (draw) => ({ width: 320, height: 480, draw: (art) => at(160, 240, draw(art)) });

/**
 * A model absent from `own` gets its product picture alone. `dashel2` yields three: product,
 * faceWithCode and linkConfirm. The status takes the place of the face.
 */
const ofWatch = ([model, watch]) => [
  [`devices/${model}/product`, standing((art) => watch(art))],
  ...(own[model] ?? []).map((state) => [
    `devices/${model}/${state}`,
    standing((art) => watch(art, status(art, state, screens[model]))),
  ]),
];

const pair = (art) => [
  placed(-72, -116, 1.08, earbud(art, 'left')),
  placed(72, -116, 1.08, earbud(art, 'right')),
];

/**
 * Each name must exist in both `watches` and `screens`.
 */
const setUpModels = ['corvik3', 'corvik3Lite', 'corvik4Lite', 'tamsa', 'tamsaPlus'];

export const devices = {
  ...Object.fromEntries(Object.entries(watches).flatMap(ofWatch)),
  ...Object.fromEntries(
    setUpModels.map((model) => [
      `pair/${model}/face`,
      standing((art) => watches[model](art, status(art, 'call', screens[model]))),
    ]),
  ),
  'devices/oryne/product': standing((art) => [
    pair(art),
    placed(0, 118, 1.12, chargingCase(art, { left: false, right: false })),
  ]),
  'devices/oryne/paired': standing((art) => [
    pair(art),
    circle(0, 100, 74, { fill: '#43d551', 'fill-opacity': 0.12 }),
    circle(0, 100, 52, { fill: art.linear(['#5fe06c', '#27b53a']) }),
    sign('check', 0, 100, 64, '#fff', { width: 2.6 }),
  ]),
};
