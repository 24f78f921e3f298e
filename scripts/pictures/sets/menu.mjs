/*
 * Makes the drawer's product pictures: each entry hands onDisc a function that draws its product
 * around 0, 0 at a scale of its own, and onDisc adds size, ground and clipping.
 */
import { at, circle, group, placed } from '../kit/svg.mjs';
import { bottle } from '../parts/bottle.mjs';
import { earbud, mark } from '../parts/earbuds.mjs';
import { scale } from '../parts/scale.mjs';
import { watches } from '../parts/watches.mjs';

/** The products of the drawer, each on the same light disc. */
const onDisc = (draw) => ({
  width: 96,
  height: 96,
  // The product is clipped to the very circle of the ground, so a long watch band or a tilted
  // bottle ends at the disc's edge. The bottle turns about 0, 0, before the move to 48, 48.
  draw: (art) => [
    circle(48, 48, 47, { fill: art.linear(['#f7f8fa', '#dfe3e9'], [0.2, 0, 0.8, 1]) }),
    art.clip(circle(48, 48, 47), at(48, 48, draw(art))),
  ],
});

export const menu = {
  'iotImages/sideSlider/smartwatches': onDisc((art) =>
    placed(0, 0, 0.27, watches.corvik3Lite(art)),
  ),
  'iotImages/sideSlider/earphones': onDisc((art) => [
    placed(-21, 2, 0.33, earbud(art, 'left')),
    placed(21, 2, 0.33, earbud(art, 'right')),
  ]),
  'iotImages/sideSlider/tarvel': onDisc((art) => placed(0, 0, 0.19, scale(art))),
  'iotImages/sideSlider/ebrolt': onDisc((art) =>
    group({ transform: 'rotate(14)' }, placed(0, 0, 0.28, bottle(art))),
  ),
  'iotImages/sideSlider/faleno': onDisc(() => mark(0, 0, 22, '#20232c')),
};
