/*
 * Draws the scale with its various displays, alone, on a floor or with feet on it. A screen from
 * scaleScreens is passed to scale, and square gives every picture the same size. The failed states
 * reuse a display in red.
 */
import { at, line, placed, rect } from '../kit/svg.mjs';
import { feet } from '../parts/feet.mjs';
import { scale, scaleScreens } from '../parts/scale.mjs';

const square = (draw) => ({ width: 320, height: 320, draw });
const showing = (screen) => square((art) => at(160, 157, scale(art, screen)));

/** Light floorboards; their joints are shifted from row to row. */
const floor = (art) => [
  rect(0, 0, 320, 320, 24, { fill: art.linear(['#efe6da', '#dccdb9'], [0, 0, 1, 1]) }),
  art.clip(
    rect(0, 0, 320, 320, 24),
    [0, 1, 2, 3, 4, 5].map((row) => [
      rect(0, row * 54, 320, 54, 0, { fill: row % 2 ? '#c9b79e' : '#fff', 'fill-opacity': 0.16 }),
      line(0, row * 54, 320, row * 54, { stroke: '#a8927a', 'stroke-opacity': 0.5 }),
      [0, 1].map((joint) => {
        // Row 1 starts at 113, row 2 at 226 - 170 = 56 and row 3 at 169, so neighbouring joints
        // never line up. The second joint of row 3 falls at 339, outside the floor, where the clip
        // hides it, as it does the last 4 units of the six rows.
        const x = ((row * 113) % 170) + joint * 170;
        return line(x, row * 54, x, row * 54 + 54, { stroke: '#a8927a', 'stroke-opacity': 0.5 });
      }),
    ]),
  ),
];

/**
 * Shapes listed later lie on top, so the feet must follow the scale, and the floor must come
 * before it. The smaller scale of 0.72 leaves the floor visible around it.
 */
export const scalePictures = {
  'iotImages/tarvel/Tarvel-Black-UI-APP-78Kg': showing(scaleScreens.weight()),
  'iotImages/tarvel/bmi': showing(scaleScreens.bmi()),
  'iotImages/tarvel/wifi': showing(scaleScreens.wifi()),
  'iotImages/tarvel/wifi-check': showing(scaleScreens.done()),
  'iotImages/tarvel/wifi-failed': showing(scaleScreens.wifi('#ff3b35')),
  'iotImages/tarvel/bluetooth-failed': showing(scaleScreens.link('#ff3b35')),
  'iotImages/tarvel/setup': square((art) => [
    floor(art),
    placed(160, 160, 0.72, scale(art, scaleScreens.waiting())),
  ]),
  'iotImages/tarvel/feet': square((art) => [
    at(160, 157, scale(art, scaleScreens.weight())),
    at(160, 224, feet(art, 136)),
  ]),
};
