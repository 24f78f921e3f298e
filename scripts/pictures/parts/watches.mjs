/*
 * Builds each watch model as a function that takes the drawing helper `art` and, optionally, a
 * face. Two builders, one for round and one for straight cases, stack the same layers from back to
 * front: strap, keys, the shadow of the case on the strap, and the case with its face. A model
 * supplies only measurements, metals and colours, and its `strap` settings override the builder's
 * defaults.
 */
import { metals, roundPath, roundedPath } from '../kit/paint.mjs';
import { group, rect } from '../kit/svg.mjs';
import { castShadow, crown, pusher, roundCase, sideKey, straightCase } from './cases.mjs';
import { track } from './faces/dial.mjs';
import * as faces from './faces/shown.mjs';
import { straps } from './strap.mjs';

/**
 * The makers' watches from the front, around 0, 0 in a space of 320 by 480. `face` replaces what
 * the watch shows.
 */

const round = (art, { r = 112, strap, keys, ...shape }) =>
  group(
    {},
    straps(art, { from: r - 20, to: 222, width: 122, end: 106, ...strap }),
    keys,
    castShadowOnStrap(art, roundPath(0, 2, r), 122),
    roundCase(art, { r, ...shape }),
  );

/**
 * Cuts the case's shadow to 3 inside each strap edge, so none falls on the ground beside it: for
 * width 122 it spans x -58 to 58. The height of 444 matches straps that end at 222 either way.
 */
const castShadowOnStrap = (art, outline, width) =>
  art.clip(rect(-width / 2 + 3, -222, width - 6, 444), castShadow(outline));

/**
 * The strap starts where the rounded corner begins, behind the case: height 214 with corner 50
 * gives 107 - 50 = 57. `strap` must be given, since its width is read for the shadow too, which
 * has to match an overridden strap.
 */
const straight = (art, { width, height, corner, strap, keys, ...shape }) =>
  group(
    {},
    straps(art, {
      from: height / 2 - corner,
      to: 222,
      width: width * 0.78,
      end: width * 0.72,
      ...strap,
    }),
    keys,
    castShadowOnStrap(
      art,
      roundedPath(-width / 2, 2 - height / 2, width, height, corner),
      strap.width ?? width * 0.78,
    ),
    straightCase(art, { width, height, corner, ...shape }),
  );

/**
 * The keys also serve as folder names and as lookups for the device pictures, so a renamed model
 * changes paths there. A default face is built only when the caller passes none, once for each
 * call.
 */
export const watches = {
  // Keeps the default radius of 112, which the crown's x repeats.
  corvik3: (art, face = faces.chronograph(art)) =>
    round(art, {
      metal: metals.graphite,
      bezelMetal: metals.black,
      marks: track(98.5, 60, { length: 5, width: 0.9, colour: '#c9ced6', opacity: 0.8 }),
      strap: { colour: '#1e2024' },
      keys: [
        pusher(art, -33, metals.graphite),
        pusher(art, 33, metals.graphite),
        crown(art, 112, 0, metals.graphite),
      ],
      face,
    }),
  // The radius of 106 is given again to the pusher, which doesn't see the one passed to `round`.
  corvik3Lite: (art, face = faces.activity(art)) =>
    round(art, {
      r: 106,
      metal: metals.black,
      bezel: 'plain',
      bezelMetal: metals.black,
      bezelWidth: 7,
      lugs: 'shoulders',
      reach: 117,
      strap: { colour: '#31465e' },
      keys: pusher(art, -24, metals.graphite, { r: 106, width: 30, depth: 6 }),
      face,
    }),
  // The crown sits above the middle, where the round edge lies further in: at y -38 a radius of
  // 110 reaches only about x 103, hence 106 here instead of 110.
  corvik4Lite: (art, face = faces.modular(art)) =>
    round(art, {
      r: 110,
      metal: metals.steel,
      bezel: 'plain',
      bezelMetal: metals.black,
      bezelWidth: 6,
      lugs: 'shoulders',
      reach: 121,
      strap: { colour: '#5a6349', texture: 'ribbed' },
      keys: [
        crown(art, 106, -38, metals.steel, { height: 24 }),
        pusher(art, 22, metals.steel, { r: 109, width: 32, depth: 5 }),
      ],
      face,
    }),
  halvo: (art, face = faces.hybrid(art)) =>
    round(art, {
      metal: metals.steel,
      bezelWidth: 12,
      strap: { colour: '#6d4126', texture: 'leather', seam: '#d9b48d' },
      keys: [
        pusher(art, -33, metals.steel),
        pusher(art, 33, metals.steel),
        crown(art, 112, 0, metals.steel),
      ],
      face,
    }),
  // The crown's x is half the case width, 186 / 2 = 93; a new width needs a new x. The same holds
  // for the keys of the other straight models.
  dashel2: (art, face = faces.horizon(art)) =>
    straight(art, {
      width: 186,
      height: 214,
      corner: 50,
      metal: metals.steel,
      strap: { colour: '#c9cdd3', edge: '#b3b8c0' },
      keys: crown(art, 93, -36, metals.steel),
      face,
    }),
  // Sets its own strap width of 112, where the default would be 136 * 0.78, about 106.
  tamsa: (art, face = faces.tower(art)) =>
    straight(art, {
      width: 136,
      height: 226,
      corner: 34,
      metal: metals.graphite,
      strap: { colour: '#767c85', texture: 'mesh', width: 112, end: 104 },
      keys: sideKey(art, 68, -28, metals.graphite),
      face,
    }),
  tamsaPlus: (art, face = faces.petals(art)) =>
    straight(art, {
      width: 140,
      height: 230,
      corner: 40,
      metal: metals.rose,
      strap: { colour: '#d9aaa0', texture: 'leather', width: 112, end: 102, seam: '#f4d8d0' },
      keys: crown(art, 70, -28, metals.rose, { height: 24, depth: 7 }),
      face,
    }),
  // The strap is as wide as the case, 96, so that the two read as one band. There are no keys.
  pemra4: (art, face = faces.slim(art, { accent: '#2fd3c0', extra: faces.slimSteps('#2fd3c0') })) =>
    straight(art, {
      width: 96,
      height: 214,
      corner: 30,
      edge: 5,
      metal: metals.black,
      lug: 0,
      strap: { colour: '#24272c', edge: '#1a9c8e', width: 96, end: 82 },
      face,
    }),
  // Differs from `pemra4` only in accent, strap edge and `extra`: here `slimPulse` is handed over
  // as it is, while `slimSteps` is called with the accent first.
  pemra4hr: (art, face = faces.slim(art, { accent: '#ff6b5e', extra: faces.slimPulse })) =>
    straight(art, {
      width: 96,
      height: 214,
      corner: 30,
      edge: 5,
      metal: metals.black,
      lug: 0,
      strap: { colour: '#24272c', edge: '#d13a36', width: 96, end: 82 },
      face,
    }),
  // Strap and case are nearly flush, 106 against 108, and `lug` is 0.
  virell: (art, face = faces.single(art)) =>
    straight(art, {
      width: 108,
      height: 216,
      corner: 52,
      metal: metals.graphite,
      lug: 0,
      strap: { colour: '#3a4d63', texture: 'ribbed', width: 106, end: 90 },
      face,
    }),
  virellPlus: (art, face = faces.dayRing(art)) =>
    straight(art, {
      width: 120,
      height: 222,
      corner: 44,
      metal: metals.gold,
      lug: 0,
      strap: { colour: '#1d4a4f', texture: 'ribbed', width: 116, end: 98 },
      face,
    }),
};
